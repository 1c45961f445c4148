/** Styles the browser page around the app and makes it behave like an app. Only the first call counts. */
export type SetUpPage = (css: string) => void;
