type Spellings = Readonly<Record<string, string>>;

export const LATIN_LETTERS: Spellings = { α: 'a', β: 'v', γ: 'g', δ: 'd', ε: 'e', ζ: 'z', η: 'i', θ: 'th', ι: 'i', κ: 'k', λ: 'l', μ: 'm', ν: 'n', ξ: 'x', ο: 'o', π: 'p', ρ: 'r', σ: 's', τ: 't', υ: 'y', φ: 'f', χ: 'ch', ψ: 'ps', ω: 'o' };

export const LETTER_SOUNDS: Spellings = { ...LATIN_LETTERS, ξ: 'ks', υ: 'i', χ: 'h' };

// A capital U holds the sound of "ου" while the rules below turn every lone "u" into "i".
export const DIGRAPH_SOUNDS: Spellings = { ου: 'U', αυ: 'av', ευ: 'ev', ηυ: 'iv', αι: 'e', ει: 'i', οι: 'i', υι: 'i', μπ: 'b', ντ: 'd', γκ: 'g', γγ: 'g', γχ: 'nh', τσ: 'ts', τζ: 'tz' };

/** In order: each rule works on what the ones before it left. */
export const LATIN_SOUND_RULES: readonly (readonly [spelling: RegExp, sound: string])[] = [
  [/^y(?=[ie])/, 'g'],
  [/ou|oo|oy/g, 'U'],
  [/a[uy]/g, 'av'],
  [/e[uy]/g, 'ev'],
  [/ai|ae/g, 'e'],
  [/ei|oi|ee|y|u/g, 'i'],
  [/U/g, 'u'],
  [/ph/g, 'f'],
  [/ch|kh|x/g, 'h'],
  [/ck|q/g, 'k'],
  [/c(?=[eiy])/g, 's'],
  [/c/g, 'k'],
  [/w/g, 'o'],
  [/mp/g, 'b'],
  [/nt/g, 'd'],
  [/gk|ng/g, 'g'],
];

/** In order. An "h" that could be part of "th" or "ph" is taken for "η" only where no vowel follows. */
export const LOOK_RULES: readonly (readonly [look: RegExp, sound: string])[] = [
  [/b/g, 'v'],
  [/([^cgkpstw])h/g, '$1i'],
  [/([gkpst])h(?![aeiouwy])/g, '$1i'],
  [/8/g, 'th'],
  [/3/g, 'ks'],
];
