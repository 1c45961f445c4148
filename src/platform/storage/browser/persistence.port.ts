/** Asks that the app's data not be cleared when the device runs short of space. True when that was granted. */
export type RequestPersistentStorage = () => Promise<boolean>;
