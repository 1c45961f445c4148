const FOREIGN_LETTER = /(?![A-Za-z\u00c0-\u024f\u1e00-\u1eff\u0370-\u03ff\u1f00-\u1fff])\p{L}/u;

/** Whether people in Greece can read the name: it has no letters but Latin and Greek ones. */
export function readableName(text: string): boolean {
  return text.trim() !== '' && !FOREIGN_LETTER.test(text);
}
