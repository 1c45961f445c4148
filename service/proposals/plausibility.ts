import { type LabelForm, numberOfField } from '@/lib/barcode/label/form';
import { PROTEIN_KCAL_PER_G } from '@/lib/catalog/atwater';
import { foldSearchText, wordsOf } from '@/lib/catalog/search/fold';
import type { Product, Products } from '../shelf/products';

/** A country's digits and the shortest number that a company is given. */
const COMPANY_PREFIX_LENGTH = 7;
const AISLE_MARGIN = { share: 0.5, kcal: 20 };
const PERCENTAGE = /(\d+(?:[.,]\d+)?)\s*%/;
const FAT_PERCENTAGE = /(\d+(?:[.,]\d+)?)\s*%\s*(?:λιπ|fat)/i;
const FAT_TOLERANCE_G = 1.5;
// The European limits for "low sugars" and for "source of protein".
const LOW_SUGARS_G = 5;
const LEAST_PROTEIN_SHARE = 0.12;

function figureIn(name: string, pattern: RegExp): number | null {
  return numberOfField(pattern.exec(name)?.[1] ?? '');
}

/** Another product of the brand has a barcode of the same company. */
export function fitsBrand({ byId }: Products, product: Product, barcode: string): boolean {
  const prefix = barcode.slice(0, COMPANY_PREFIX_LENGTH);
  const brand = product.row.b;
  return (
    Boolean(brand) && [...byId.values()].some((other) => other.row.b === brand && other.barcode?.startsWith(prefix))
  );
}

/** Its energy is far from that of everything on the product's shelf. */
export function isUnlikelyForAisle({ byId }: Products, { row }: Product, form: LabelForm): boolean {
  const kcal = numberOfField(form.kcal) ?? 0;
  const isNear = (other: number) => Math.abs(kcal - other) <= Math.max(AISLE_MARGIN.kcal, AISLE_MARGIN.share * other);
  return Boolean(row.c) && ![...byId.values()].some((other) => other.row.c === row.c && isNear(other.row.t[0] ?? 0));
}

/** "2%" against "10%". */
export function haveOtherPercentages(name: string, otherName: string): boolean {
  const [one, other] = [figureIn(name, PERCENTAGE), figureIn(otherName, PERCENTAGE)];
  return one !== null && other !== null && one !== other;
}

export function contradictsName(name: string, form: LabelForm): boolean {
  const amount = (field: 'kcal' | 'fat' | 'sugars' | 'protein') => numberOfField(form[field]) ?? 0;
  const words = wordsOf(foldSearchText(name));
  const namedFat = figureIn(name, FAT_PERCENTAGE);
  return (
    (namedFat !== null && Math.abs(namedFat - amount('fat')) > FAT_TOLERANCE_G) ||
    (words.includes('zero') && amount('sugars') > LOW_SUGARS_G) ||
    (words.includes('protein') && amount('protein') * PROTEIN_KCAL_PER_G < LEAST_PROTEIN_SHARE * amount('kcal'))
  );
}
