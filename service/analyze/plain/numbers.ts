import type { Token } from './tokens';
import { wordOf } from './words';

export function numberIn(token: Token | undefined): number | undefined {
  return token?.role?.is === 'number' ? token.role.value : undefined;
}

/** Figures side by side are two amounts: "rice 200 2 eggs". */
function spokenIn(token: Token | undefined): number | undefined {
  return token && !/\d/.test(token.word.text) ? numberIn(token) : undefined;
}

/** "Two hundred", "εκατόν πενήντα", "hundred and fifty", "one and a half" */
function joinedValue(first: Token | undefined, second: Token, hasAnd: boolean): number | undefined {
  const whole = numberIn(first);
  if (whole && hasAnd && numberIn(second) === 0.5) return whole + 0.5;

  const [large, small] = [first, second].map(spokenIn);
  if (!large || !small || small < 1) return undefined;
  if (large % 100 === 0 && small < 100) return large + small;
  if (hasAnd) return undefined;
  if (large % 10 === 0 && small < 10) return large + small;
  return large < 10 && small === 100 ? large * small : undefined;
}

/** A number that is said in several words becomes one token, and so does "two percent". */
export function withNumbersJoined(tokens: Token[]): Token[] {
  const result: Token[] = [];
  for (const token of tokens) {
    const and = result.length - (result.at(-1)?.role?.is === 'article' ? 2 : 1);
    const hasAnd = result[and]?.role?.is === 'and';
    const start = (hasAnd ? and : result.length) - 1;
    const value = joinedValue(result[start], token, hasAnd);
    const percent = token.word.text === '%' ? numberIn(result.at(-1)) : undefined;
    if (value) result.splice(start, 3, { ...token, role: { is: 'number', value } });
    else if (percent !== undefined) result.splice(-1, 1, { word: wordOf(`${percent}%`) });
    else result.push(token);
  }
  return result;
}
