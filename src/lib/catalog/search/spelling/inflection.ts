import { hasGreekLetter } from '../fold';

// The Greek endings as they sound. English words end so too, so only a long stem is trusted.
const SOUNDED_ENDING = /(?:[aeo]s|ia|on|[aeiou])$/;
const SHORTEST_SOUNDED_STEM = 5;
const SHORTEST_SINGULAR = 3;
const DIMINUTIVE = /^(.{3,}?)(?:(?:ed|ul)?akia?|(?:its|ul)(?:a|es))$/;

/** The stem of a Greek word written in Latin letters, from its sound: "domates" meets "domata". */
export function soundedStem(sound: string): string | null {
  const stem = sound.replace(SOUNDED_ENDING, '');
  return stem !== sound && stem.length >= SHORTEST_SOUNDED_STEM ? stem : null;
}

/** The stem of the word that a Greek diminutive is made from, by its sound: "biritsa" meets "bira". */
export function stemOfDiminutive(sound: string): string | null {
  return DIMINUTIVE.exec(sound)?.[1] ?? null;
}

/**
 * What an English word may be in the other number, or a Greek one such as «χαλβάς», which grows by a syllable: «χαλβάδες».
 * A wrong guess is no word, and so finds nothing.
 */
export function otherNumberOf(word: string): string[] {
  if (hasGreekLetter(word)) return [word.replace(/([αε])σ$/, '$1δεσ'), word.replace(/([αε])δ(?:εσ|ων)$/, '$1σ')];
  if (word.length < SHORTEST_SINGULAR) return [];
  if (!word.endsWith('s')) return [`${word}s`, `${word}es`, word.replace(/y$/, 'ies')];
  const singulars = [word.slice(0, -1), word.replace(/(o|ch|sh)es$/, '$1'), word.replace(/ies$/, 'y')];
  return singulars.filter((singular) => singular.length >= SHORTEST_SINGULAR);
}

/** A folded English word without a plural's ending. "Cookie" and "berry" end as their plurals then do. */
export function englishStem(word: string): string {
  return word.length > SHORTEST_SINGULAR
    ? word.replace(/(..)(?:ies?|y)$/, '$1i').replace(/(o|ch|sh|ss)es$|([^s])s$/, '$1$2')
    : word;
}
