/** Only this many units of a word take part, so that a row fits its buffer and a cell fits a byte. */
const COMPARED_LENGTH = 63;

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
    if (fillRow(row, above, a.charCodeAt(index), b, bLength) > max) return max + 1;
    above = row;
  }

  let distance = above[bLength] ?? 0;
  if (!prefixMode) return distance;
  for (let column = aLength; column < bLength; column++) distance = Math.min(distance, above[column] ?? 0);
  return distance;
}

/**
 * For walking a tree of words letter by letter: tells whether a word that has this unit at this index, after the units
 * last given for the lower indexes, can still come within `max` of a beginning of the query.
 */
export function stepwiseDistance(query: string, max: number): (index: number, unit: number) => boolean {
  const length = Math.min(query.length, COMPARED_LENGTH);
  const rows = [Uint8Array.from({ length: length + 1 }, (_, column) => column)];

  function rowAt(index: number): Uint8Array {
    rows[index] ??= new Uint8Array(length + 1);
    return rows[index];
  }

  return (index, unit) => fillRow(rowAt(index + 1), rowAt(index), unit, query, length) <= max;
}

/** Fills the row for one more unit of the other word, and gives its smallest cell. */
function fillRow(row: Uint8Array, above: Uint8Array, unit: number, word: string, length: number): number {
  let diagonal = above[0] ?? 0;
  let left = diagonal + 1;
  let smallest = left;
  row[0] = left;
  for (let column = 1; column <= length; column++) {
    const up = above[column] ?? 0;
    const substitution = unit === word.charCodeAt(column - 1) ? 0 : 1;
    left = Math.min(left + 1, up + 1, diagonal + substitution);
    row[column] = left;
    diagonal = up;
    smallest = Math.min(smallest, left);
  }
  return smallest;
}
