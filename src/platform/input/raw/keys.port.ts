/** Reports each key of a browser's keyboard by its name ("Escape", "ArrowLeft"), until the returned function is called. */
export type WatchKeys = (listener: (key: string) => void) => () => void;
