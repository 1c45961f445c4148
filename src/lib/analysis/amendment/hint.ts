// A hint goes with the photo to a new reading; a note amends the items. The same rules hold for both.

export const HINT_MIN = 2;
export const HINT_MAX = 500;

export function normalizeHint(text: string | null | undefined): string {
  return (text ?? '').replace(/\s+/g, ' ').trim().slice(0, HINT_MAX);
}

export function isUsableHint(text: string | null | undefined): boolean {
  return normalizeHint(text).length >= HINT_MIN;
}

/** Without a hint the photo is simply read again. */
export function isCorrectionHint(text: string | null | undefined): boolean {
  return normalizeHint(text) !== '';
}
