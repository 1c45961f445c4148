import { asLatinLookAlikes, foldSearchText, wordsOf } from '../../search/fold';
import { editDistance } from '../../search/fuzzy/editDistance';
import { type ShelfRow, unitOfRow } from '../records';

const PROMOTIONAL_NOTE = /\([^)]*(?:φθην|€|δ[ώω]ρο|προσφορ|[έε]κπτωσ)[^)]*\)/giu;
/** Some chains write "2% λιπαρά" where others write "2%". */
const IGNORED_WORD = 'λιπαρα';

const MIN_BRAND_LENGTH = 4;
const MAX_BRAND_EDITS = 2;

interface MisspeltBrand {
  brand: string;
  asWritten: string;
  correctedName: string;
}

function canonical(text: string): string {
  return foldSearchText(text)
    .replace(/(\d)(?:γρ|gr)(?!\p{L})/gu, '$1g')
    .replace(/(\d)(?:ltr?|λτ)(?!\p{L})/gu, '$1l');
}

function comparable(text: string): string {
  return asLatinLookAlikes(canonical(text));
}

function isMisspelling(word: string, brand: string): boolean {
  return (
    word !== brand &&
    Math.min(word.length, brand.length) >= MIN_BRAND_LENGTH &&
    Math.abs(word.length - brand.length) <= 1 &&
    editDistance(word, brand, MAX_BRAND_EDITS) <= MAX_BRAND_EDITS
  );
}

/** The brand that the first word of the row's name nearly spells, if it does. */
export function misspeltBrand(row: ShelfRow): MisspeltBrand | null {
  const brand = row.b?.trim();
  const [asWritten, ...rest] = row.n.trim().split(/\s+/);
  if (!brand || !asWritten || brand.includes(' ')) return null;
  if (!isMisspelling(comparable(asWritten), comparable(brand))) return null;
  return { brand, asWritten, correctedName: [brand, ...rest].join(' ') };
}

function withBrandSpelt(row: ShelfRow): string {
  return misspeltBrand(row)?.correctedName ?? row.n;
}

function scriptOf(word: string): 'greek' | 'latin' | 'mixed' {
  if (!/[\u0370-\u03ff]/.test(word)) return 'latin';
  return /[a-z]/i.test(word) ? 'mixed' : 'greek';
}

/** A shown name is corrected only for a plain slip of a letter: a word near the brand may be a word of its own. */
export function shownName(row: ShelfRow): string {
  const misspelt = misspeltBrand(row);
  if (!misspelt) return row.n;

  const { brand, asWritten, correctedName } = misspelt;
  const scripts = [scriptOf(brand), scriptOf(asWritten)];
  const shareScript = scripts[0] === scripts[1] || scripts.includes('mixed');
  return brand === brand.toUpperCase() && asWritten.length === brand.length && shareScript ? correctedName : row.n;
}

/** The same for all the rows that list one product. */
export function listingKey(row: ShelfRow): string {
  const name = canonical(withBrandSpelt(row).replace(PROMOTIONAL_NOTE, ' '));
  const letters = wordsOf(name)
    .filter((word) => word !== IGNORED_WORD)
    .join('');
  return [comparable(row.b ?? ''), row.q ?? '', unitOfRow(row), asLatinLookAlikes(letters)].join('|');
}
