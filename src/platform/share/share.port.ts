/** Without a share sheet the text goes to the clipboard. A browser rejects when its sheet is dismissed. */
export type ShareText = (text: string) => Promise<'shared' | 'copied'>;

/** Hands over a JSON document: the phone shares its text, a browser shares or downloads it as a file of that name. */
export type ShareJson = (fileName: string, json: string) => Promise<void>;
