import { foldMarks } from '@/lib/values/text/foldMarks';

type Brand = string | null | undefined;

const MOST_CAPITALS_WORDS = 5;

/** After one of these the brand is part of the name, as in "Mars με Καραμέλα". */
const JOINING_WORDS = new Set(
  'και με του της των τον την το τα στο στη στην απο για of the and with by de di'.split(' '),
);

function tokensOf(text: Brand): string[] {
  return text?.split(/\s+/).filter(Boolean) ?? [];
}

/** Not a size, a share or a lone letter. */
export function isWord(token: string): boolean {
  return !/[\d%]/.test(token) && /\p{L}.*\p{L}/u.test(token);
}

function isCapitalsWord(token: string): boolean {
  return isWord(token) && token === token.toUpperCase() && token !== token.toLowerCase();
}

function opensWith(name: readonly string[], brand: readonly string[]): boolean {
  return foldMarks(...name.slice(0, brand.length)) === foldMarks(...brand);
}

function splitAfter(name: readonly string[], count: number): { brand: string; rest: string[] } {
  return { brand: name.slice(0, count).join(' '), rest: name.slice(count) };
}

function leadingCapitals(name: readonly string[]): number {
  const firstOther = name.findIndex((token) => !isCapitalsWord(token));
  return Math.min(firstOther < 0 ? name.length : firstOther, MOST_CAPITALS_WORDS);
}

/** Shops write the brand in capitals at the start of a name, which is more to be trusted than the brand they give. */
export function brandOf(productName: string, givenBrand: Brand): { brand: string; rest: string[] } {
  const name = tokensOf(productName);
  const capitals = leadingCapitals(name);
  if (capitals > 0 && capitals < name.length) return splitAfter(name, capitals);

  const brand = tokensOf(givenBrand);
  return opensWith(name, brand) ? splitAfter(name, brand.length) : { brand: brand.join(' '), rest: name };
}

/** The brand as the product's name spells it, where the name begins with it. */
export function shownBrand(productName: string, givenBrand: Brand): string | null {
  const name = tokensOf(productName);
  const brand = tokensOf(givenBrand);
  return (opensWith(name, brand) ? name.slice(0, brand.length) : brand).join(' ') || null;
}

function readsAsName(words: readonly string[]): boolean {
  const [first = ''] = words;
  const continuesBrand = !/^\p{L}/u.test(first) || isCapitalsWord(first) || JOINING_WORDS.has(foldMarks(first));
  return !continuesBrand && words.some((word) => /\p{L}{3}/u.test(word));
}

/** A title in two lines. The brand gets a line of its own only where it would not be shown twice. */
export function brandAndName(title: string, givenBrand: Brand): { brand: string | null; name: string } {
  const whole = { brand: null, name: title };
  if (!givenBrand || /[[\]]/.test(givenBrand)) return whole;

  const name = tokensOf(title);
  const brand = tokensOf(givenBrand);
  if (opensWith(name, brand)) {
    const rest = name.slice(brand.length);
    return brand.length > 0 && readsAsName(rest) ? { brand: givenBrand, name: rest.join(' ') } : whole;
  }
  const standsInside = ` ${foldMarks(...name)} `.includes(` ${foldMarks(...brand)} `);
  return standsInside ? whole : { brand: givenBrand, name: title };
}
