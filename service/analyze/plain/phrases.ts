import { findFood, sizedWords } from './findFood';
import { numberIn, withNumbersJoined } from './numbers';
import type { Role, Unit } from './tables/words';
import { type Token, tokensOf } from './tokens';
import { isFormOf, type Word, wordOf } from './words';

const JOINS: readonly Role['is'][] = ['and', 'with', 'without'];
/** Never the cheese, as "φέτα" may be. */
const SLICES = wordOf('φέτες');

export interface Quantity {
  count?: number;
  unit?: Unit;
  unitWord?: Word;
  /** It stands after the food. */
  trails: boolean;
}

/** What is said about one food. */
export interface Phrase {
  /** What joins it to the phrase before. */
  join?: Token;
  /** No word or mark parts it from the phrase before. */
  runsOn?: boolean;
  words: Word[];
  /** Two in "three 500 ml beers". */
  quantities: Quantity[];
}

const NOT_UNDERSTOOD: Phrase = { words: [], quantities: [] };

function isWord(token: Token | undefined): boolean {
  return token !== undefined && !token.role;
}

/**
 * "Φέτα" is a slice in "μια φέτα ψωμί" and "ψωμί μια φέτα", and the cheese in "φέτα 50 γρ", "50 γρ φέτα", "μια φέτα" and
 * "2 αυγά 1 φέτα".
 */
function withFetaToldApart(tokens: Token[]): Token[] {
  return tokens.map((token, place) => {
    if (token.word.sounds[0] !== 'feta') return token;
    const [before, after] = [tokens[place - 1], tokens[place + 1]];
    const isCounted = before?.role?.is !== 'unit' && [before, tokens[place - 2]].some(numberIn);
    const followsFood = isWord(tokens[place - 2]) && !numberIn(tokens[place - 3]);
    return isCounted && (isWord(after) || followsFood) ? { ...token, word: SLICES } : { word: token.word };
  });
}

/** Each run of tokens begins with the one that parts it from the run before. */
function runsOf(tokens: Token[]): Token[][] {
  const runs: Token[][] = [[]];
  for (const token of tokens) {
    if (token.role && [...JOINS, 'break'].includes(token.role.is)) runs.push([]);
    runs.at(-1)?.push(token);
  }
  return runs;
}

function addAmount({ words, quantities }: Phrase, role: Role, word: Word): void {
  const last = quantities.at(-1);
  if (role.is === 'unit') {
    // A second unit says more exactly which: "κουταλιά του γλυκού". But "a 330 ml can" holds both.
    const isSame = last && (!last.unit || (last.unit.is === 'spoon' && role.unit.is === 'spoon'));
    if (isSame) Object.assign(last, { unit: role.unit, unitWord: word });
    else quantities.push({ unit: role.unit, unitWord: word, trails: sizedWords(words).unsized.length > 0 });
  } else if (role.is === 'number') {
    // "Three quarters", "a half", "half a dozen"
    const isShare = last && !last.unit && Math.min(role.value, last.count ?? 1) < 1;
    if (isShare) last.count = (last.count ?? 1) * role.value;
    else quantities.push({ count: role.value, trails: words.length > 0 });
  } else if (role.is === 'article' && !last) quantities.push({ count: 1, trails: false });
}

/** "Banana 2 apple 1", but not "banana 2 apples" */
function isCountedAfter(run: Token[]): boolean {
  const opening = run.find(({ role }) => !role || ['number', 'article', 'unit'].includes(role.is));
  return isWord(opening) && isWord(run.at(-2)) && numberIn(run.at(-1)) !== undefined;
}

/** Without commas, foods are parted by their amounts: "2 eggs 1 banana", or "rice 150 g chicken 100 g". */
function phrasesInRun(run: Token[]): Phrase[] {
  const join = run.find(({ role }) => role && JOINS.includes(role.is));
  let phrase: Phrase = { join, words: [], quantities: [] };
  const phrases = [phrase];
  const begin = () => {
    phrase = { runsOn: true, words: [], quantities: [] };
    phrases.push(phrase);
  };

  const countsFollow = isCountedAfter(run);
  for (const [place, { word, role }] of run.entries()) {
    if (!role) {
      if (phrase.quantities.at(-1)?.trails) begin();
      phrase.words.push(word);
      continue;
    }
    const isNumber = role.is === 'number' && run[place + 1]?.role?.is !== 'unit';
    const isCount = role.is === 'article' || (isNumber && !countsFollow);
    const last = phrase.quantities.at(-1);
    const isClosed = !last?.trails || last.unit?.is === 'weight';
    const leadsNext = last ? isClosed && role.is !== 'unit' : isCount;
    const wordsFollow = run.slice(place).some((later) => !later.role);
    if (phrase.words.length > 0 && wordsFollow && leadsNext && role.is !== 'filler') begin();
    addAmount(phrase, role, word);
  }
  return phrases;
}

/** As in "a banana and a half". */
function isHalfMore({ join, quantities: [half, more] }: Phrase): boolean {
  return join?.role?.is === 'and' && half?.count === 0.5 && !half.unit && !more;
}

function phrasesIn(tokens: Token[]): Phrase[] {
  const phrases: Phrase[] = [];
  for (const phrase of runsOf(tokens).flatMap(phrasesInRun)) {
    const before = phrases.at(-1);
    const last = before?.quantities.at(-1);
    // One that refuses no food takes back what was said: "an apple, no, a pear".
    if (phrase.words.length > 0 || phrase.join?.role?.is === 'without') phrases.push(phrase);
    // "Feta, 50 g"
    else if (before?.quantities.length === 0)
      before.quantities = phrase.quantities.map((quantity) => ({ ...quantity, trails: true }));
    else if (last && last.unit?.is !== 'weight' && isHalfMore(phrase)) last.count = (last.count ?? 1) + 0.5;
    else if (phrase.quantities.length > 0) phrases.push(phrase);
  }
  return phrases;
}

/** "An apple, no, a pear" takes back the apple, but "a coffee, no milk" refuses the milk, and "and sorry" only adds. */
function takesBack(tokens: Token[], place: number): boolean {
  const [before, role, after] = [place - 1, place, place + 1].map((at) => tokens[at]?.role?.is);
  const isAlone = after === 'break' || after === 'correction';
  return before !== 'and' && (role === 'correction' || (role === 'without' && isAlone));
}

/** What was said anew replaces the phrase before it, unless it adds to it: "a coffee, sorry, with milk". */
function corrected(before: Phrase[], [anew, ...rest]: Phrase[]): Phrase[] {
  const wrong = before.at(-1);
  const isMore = anew?.join && (!wrong?.join || anew.join.role?.is === 'and');
  if (!anew || !wrong || isMore) return before.concat(anew ?? [], rest);
  const right = {
    join: anew.join ?? wrong.join,
    words: findFood(anew.words)?.isGuess === false ? anew.words : wrong.words,
    quantities: anew.quantities.length > 0 ? anew.quantities : wrong.quantities,
  };
  // Whoever names another food may take back more than one.
  const isSameFood = anew.words.every((word) => wrong.words.some((other) => isFormOf(word, other)));
  return [...(isSameFood ? [] : [NOT_UNDERSTOOD]), ...before.slice(0, -1), right, ...rest];
}

export function phrasesOf(description: string): Phrase[] {
  const tokens = withFetaToldApart(withNumbersJoined(tokensOf(description)));
  const statements: Token[][] = [[]];
  for (const [place, token] of tokens.entries()) {
    if (takesBack(tokens, place)) statements.push([]);
    else statements.at(-1)?.push(token);
  }
  return statements.map(phrasesIn).reduce(corrected);
}
