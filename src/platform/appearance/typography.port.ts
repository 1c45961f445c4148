export interface Typography {
  /** The `fontFamily` value that selects a family, with a generic one behind it where fonts arrive late. */
  fontFamily(name: string, generic: 'serif' | 'sans-serif'): string;
  /** The reader's text size, where the app has to apply it itself. The phone does that for us, so there it is 1. */
  readWebFontScale(): number;
  /** Reports each change of that scale until the returned function is called. */
  watchWebFontScale(listener: () => void): () => void;
}
