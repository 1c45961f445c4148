/** Without a share sheet the text goes to the clipboard. A browser rejects when its sheet is dismissed. */
export type ShareText = (text: string) => Promise<'shared' | 'copied'>;

/** Hands over a JSON document as a file of that name. A browser without a share sheet downloads it. */
export type ShareJson = (fileName: string, json: string) => Promise<void>;
