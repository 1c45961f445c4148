/** Opens a web address outside the app: in the phone's browser, or in a new tab. */
export type OpenOutside = (address: string) => void;
