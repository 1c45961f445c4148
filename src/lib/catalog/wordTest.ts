const WORD_START = String.raw`(?:^|[^\p{L}\p{N}])`;
const WORD_END = String.raw`(?![\p{L}\p{N}])`;

/**
 * A pattern that ignores case but not accents, in which `<` marks the start of a word and `>` its end.
 * `\b` can't do that: to it, no Greek letter is part of a word.
 * Older Safari has no lookbehind, so `<` takes in the character before the word.
 */
export function wordTest(pattern: string, flags = ''): RegExp {
  return new RegExp(pattern.replaceAll('<', WORD_START).replaceAll('>', WORD_END), `iu${flags}`);
}
