/** Only this many units of a word take part, so that a row fits its buffer and a cell fits a byte. */
export const COMPARED_LENGTH = 63;

// A search asks for thousands of distances, so every call works in these two rows and allocates nothing.
const firstRow = new Uint8Array(COMPARED_LENGTH + 1);
const secondRow = new Uint8Array(COMPARED_LENGTH + 1);

/** How many slips a typed word may hold and still find a word. */
export function editBudget(word: string): number {
  if (word.length < 4) return 0;
  return word.length < 6 ? 1 : 2;
}

/**
 * The Levenshtein distance: exact up to `max`, and some larger number beyond it.
 * In prefix mode `a` is measured against the nearest beginning of `b` that is at least as long as `a`.
 */
export function editDistance(a: string, b: string, max: number, prefixMode = false): number {
  if (a === b) return 0;
  const aLength = Math.min(a.length, COMPARED_LENGTH);
  const bLength = Math.min(b.length, COMPARED_LENGTH);
  if (prefixMode ? bLength < aLength : Math.abs(aLength - bLength) > max) return max + 1;
  if (aLength === 0 || bLength === 0) return Math.max(aLength, bLength);

  let above = firstRow;
  for (let column = 0; column <= bLength; column++) above[column] = column;
  for (let index = 0; index < aLength; index++) {
    const row = above === firstRow ? secondRow : firstRow;
    fillRow(row, above, a.charCodeAt(index), b, bLength);
    if (smallestCell(row, 0, bLength) > max) return max + 1;
    above = row;
  }
  return smallestCell(above, prefixMode ? aLength : bLength, bLength);
}

function fillRow(row: Uint8Array, above: Uint8Array, unit: number, word: string, length: number): void {
  let diagonal = above[0] ?? 0;
  let left = diagonal + 1;
  row[0] = left;
  for (let column = 1; column <= length; column++) {
    const up = above[column] ?? 0;
    const substitution = unit === word.charCodeAt(column - 1) ? 0 : 1;
    left = Math.min(left + 1, up + 1, diagonal + substitution);
    row[column] = left;
    diagonal = up;
  }
}

function smallestCell(row: Uint8Array, first: number, last: number): number {
  let smallest = COMPARED_LENGTH;
  for (let column = first; column <= last; column++) smallest = Math.min(smallest, row[column] ?? smallest);
  return smallest;
}
