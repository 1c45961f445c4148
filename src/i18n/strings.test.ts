/*
 * Holds the English and Greek tables to the same shape and each to its own typography. Nested
 * texts are flattened to pairs of path and text, which the checks of entries and typography share.
 * Functions yield no pair there, so a separate test compares their parameter counts.
 */
import { expect, test } from 'vitest';
import { isRecord } from '@/lib/values/json';
import { EL, EN, stringsFor } from './strings';
import { FAMILIES } from './texts/families';

/** Every fixed text of a table by its path. */
function textsOf(entry: unknown, path = ''): [path: string, text: string][] {
  // For example, `{ a: { b: 'x' } }` gives one pair, ".a.b" and "x".
  if (typeof entry === 'string') return [[path, entry]];
  const members = Array.isArray(entry) || isRecord(entry) ? Object.entries(entry) : [];
  return members.flatMap(([key, member]) => textsOf(member, `${path}.${key}`));
}

function pathsMatching(table: object, pattern: RegExp): string[] {
  return textsOf(table).flatMap(([path, text]) => (pattern.test(text) ? [path] : []));
}

// The tables are merged with `Object.assign`, so the later of two equal keys would silently
// replace the earlier.
test('no key is defined in two families', () => {
  const keys = FAMILIES.flatMap((family) => Object.keys(family.en));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test('both languages have the same entries, with the members of a map in the same order', () => {
  const paths = (entry: unknown) => textsOf(entry).map(([path]) => path);
  const greek: Record<string, unknown> = EL;
  for (const [key, entry] of Object.entries(EN)) expect(paths(greek[key]), key).toEqual(paths(entry));
});

// The type checker accepts a function with fewer parameters than its type, so a Greek text that
// drops an argument would still compile.
test('a Greek function takes every argument of its English twin', () => {
  const arities = (table: object) =>
    Object.fromEntries(
      Object.entries(table).flatMap(([key, entry]) => (typeof entry === 'function' ? [[key, entry.length]] : [])),
    );
  expect(arities(EL)).toEqual(arities(EN));
});

test('texts keep to the typography of their language', () => {
  expect(pathsMatching(EN, /\.\.\.|[«»]/)).toEqual([]);
  // A "σ" must be followed by a letter, an apostrophe or a full stop, and a "ς" never by a letter.
  expect(pathsMatching(EL, /\.\.\.|[?"“”]|σ(?![\p{L}’'.])|ς\p{L}/u)).toEqual([]);
});

test('only "el" gives the Greek table', () => {
  expect(stringsFor('el').today).toBe('Σήμερα');
  for (const other of ['en', 'EL', 'gr', undefined]) expect(stringsFor(other)).toBe(EN);
});
