/*
 * Turns what is known of a proposal into a list of named hints. Two tables pair each name with a
 * predicate over the same Evidence, and checksOf runs them in table order. The predicates hold no
 * state and stay silent when what they compare is missing, except where the absence itself is the
 * hint. The names in the tables also make up the Check type.
 */
import { checkLabelForm, isSameBarcode } from '@/lib/barcode/label/checks';
import { type LabelForm, NUTRIENT_FIELDS, numberOfField, packSizeOfForm } from '@/lib/barcode/label/form';
import type { OffPack } from '@/lib/barcode/lookup/offPack';
import { foldSearchText } from '@/lib/catalog/search/fold';
import type { Product, Products } from '../shelf/products';
import { hasSize, isMeasured } from '../shelf/rowSize';
import { isLiquidRow } from './packs';
import { contradictsName, fitsBrand, haveOtherPercentages, isUnlikelyForAisle } from './plausibility';
import type { Reading } from './readings';

/** What is known of a proposal when it arrives. */
export interface Evidence {
  barcode: string | null;
  photoCount: number;
  reading: Reading | null;
  /** The table as it was sent. A link has none. */
  form?: LabelForm;
  /** The real table that it would replace. */
  replaced?: OffPack;
  /** It would replace something that was approved. */
  replacesApproved: boolean;
  offUnreachable?: boolean;
  products: Products;
  /** The shelf product that it is about, and the one whose barcode the catalog says this is. */
  product?: Product;
  productOfBarcode?: Product;
}

/**
 * With 264 kcal replaced, a change above 66 is big. With 40 replaced, the floor of 20 applies
 * instead of 10.
 */
const BIG_CHANGE_SHARE = 0.25;
const NEGLIGIBLE_KCAL = 20;

/** Null when either barcode is missing. */
function isBarcodeInPhoto({ barcode, reading }: Evidence): boolean | null {
  const seen = reading?.front.barcodeSeen;
  // Null keeps a missing barcode from counting as either barcodeSeen or barcodeDiffers, which test
  // for exactly true and false.
  return barcode && seen ? isSameBarcode(barcode, seen) : null;
}

function isTyped({ form, reading }: Evidence): boolean {
  const table = reading?.table;
  // One field that differs from the reading is enough, and so is a form without any table read for
  // it. A proposal without a form is never typed.
  return Boolean(form && (!table || NUTRIENT_FIELDS.some((field) => numberOfField(form[field]) !== table[field])));
}

function isEdited({ form, reading }: Evidence): boolean {
  if (!form || !reading) return false;
  const { name, quantity } = reading.front;
  // A name or quantity that was not read cannot count as edited.
  return Boolean((name && name !== form.name) || (quantity && quantity !== packSizeOfForm(form)));
}

function isBigChange({ form, replaced }: Evidence): boolean {
  if (!form || !replaced) return false;
  // An empty energy field counts as 0, so against 264 kcal it is a change of 264.
  const change = Math.abs((numberOfField(form.kcal) ?? 0) - replaced.kcal100g);
  return change > Math.max(NEGLIGIBLE_KCAL, BIG_CHANGE_SHARE * replaced.kcal100g);
}

function hasOtherBrand({ product, reading }: Evidence): boolean {
  const brand = reading?.front.brand;
  if (!product?.row.b || !brand) return false;
  const { b, n, e = '' } = product.row;
  const read = foldSearchText(brand);
  // Either text may contain the other: a longer brand on the pack fits if it includes the row's
  // brand, and a shorter one if the row's brand, name or e includes it.
  return !foldSearchText(`${b} ${n} ${e}`).includes(read) && !read.includes(foldSearchText(b));
}

function hasOtherSize({ product, reading }: Evidence): boolean {
  const quantity = reading?.front.quantity;
  // A row that is not measured has no size to contradict, so it raises no doubt.
  return Boolean(product && quantity && isMeasured(product.row) && !hasSize(product.row, quantity));
}

/**
 * The predicates may return any value, as checksOf goes by whether it is truthy. This lets them
 * end in undefined, null or an object.
 */
type CheckRow = [check: string, holds: (evidence: Evidence) => unknown];

/**
 * The const assertion keeps each name as a literal type, which Check is built from. Typing the
 * table as CheckRow[] would widen the names to string.
 */
const REASSURANCES = [
  ['barcodeSeen', (evidence) => isBarcodeInPhoto(evidence) === true],
  ['barcodeLinked', ({ product, productOfBarcode }) => product && productOfBarcode === product],
  [
    'prefixMatches',
    ({ products, product, barcode, productOfBarcode }) =>
      product && barcode && !productOfBarcode && fitsBrand(products, product, barcode),
  ],
] as const satisfies CheckRow[];

const DOUBTS = [
  ['barcodeDiffers', (evidence) => isBarcodeInPhoto(evidence) === false],
  ['barcodeNotLinked', ({ product, productOfBarcode }) => product && productOfBarcode && productOfBarcode !== product],
  ['brandDiffers', hasOtherBrand],
  ['sizeDiffers', hasOtherSize],
  ['variantDiffers', ({ product, reading }) => haveOtherPercentages(product?.row.n ?? '', reading?.front.name ?? '')],
  ['unitDiffers', ({ form, product }) => form && product && isLiquidRow(product.row) !== (form.unit === 'ml')],
  ['energyOff', ({ form }) => form && checkLabelForm(form, { nameOptional: true }).warnings.includes('energyOff')],
  ['aisleOff', ({ products, product, form }) => form && product && isUnlikelyForAisle(products, product, form)],
  ['claimDiffers', ({ product, form }) => form && contradictsName(product?.row.n ?? form.name, form)],
  ['bigChange', isBigChange],
  ['noPhoto', ({ photoCount }) => photoCount === 0],
  ['typed', isTyped],
  ['perServing', ({ reading }) => reading?.perServing],
  ['edited', isEdited],
  ['barcodeNotSeen', ({ barcode, reading }) => barcode && reading && !reading.front.barcodeSeen],
  ['nameNotRead', ({ reading }) => reading && !reading.front.name && !reading.front.nameEn],
  ['brandNotRead', ({ reading }) => reading && !reading.front.brand],
  ['checkedSource', ({ replacesApproved }) => replacesApproved],
  ['offUnchecked', ({ offUnreachable }) => offUnreachable],
] as const satisfies CheckRow[];

type ListedCheck = (typeof REASSURANCES | typeof DOUBTS)[number];

export type Check = ListedCheck[0] | 'photosAgree';

/** Hints for the operator who decides, the good ones first. None of them refuses a proposal. */
export function checksOf(evidence: Evidence): Check[] {
  // Filtering keeps the order of the rows, so moving a row changes the order of the hints.
  const holding = (rows: readonly ListedCheck[]) => rows.filter(([, holds]) => holds(evidence)).map(([check]) => check);
  const [reassurances, doubts] = [holding(REASSURANCES), holding(DOUBTS)];
  // A single doubt is enough to withhold photosAgree, even one that is not about the photos, such
  // as offUnchecked.
  const allAgree = reassurances.includes('barcodeSeen') && doubts.length === 0;
  return allAgree ? [...reassurances, 'photosAgree'] : [...reassurances, ...doubts];
}
