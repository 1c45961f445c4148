import { atwaterKcal, MAX_KCAL_PER_100G } from '@/lib/catalog/atwater';
import { isBetween, roundTo } from '@/lib/values/numbers';
import { type LabelForm, NUMBER_FIELDS, type NumberField, numberOfField, packSizeOfForm } from './form';

export type LabelError =
  'name' | 'numbers' | 'negative' | 'over100' | 'sugars' | 'satFat' | 'energy' | 'salt' | 'quantity';

export type LabelWarning = 'energyOff' | 'barcodeDiffers';

/** An error blocks sending; a warning only asks for a second look. */
export interface LabelCheck {
  errors: LabelError[];
  warnings: LabelWarning[];
}

interface CheckOptions {
  /** The barcode that was scanned, and the one that shows in the photos. */
  code?: string | null;
  barcodeSeen?: string | null;
  /** For a shelf product, whose name is known. */
  nameOptional?: boolean;
}

/** An empty nutrient counts as 0. */
type Amount = (field: NumberField) => number;

const REQUIRED_FIELDS: readonly NumberField[] = ['kcal', 'protein', 'carbs', 'fat'];

/** A label rounds each value by itself, so parts may come to a little more than their whole. */
const ROUNDING_G = 1;
const LARGEST_PACK = 20_000;
const FIBRE_KCAL_PER_G = 2;
const NEGLIGIBLE_KCAL = 20;
const ENERGY_TOLERANCE = 0.2;

function exceeds(parts: number, whole: number): boolean {
  // A sum of decimals can come out a hair above what it is.
  return roundTo(parts - whole, 6) > ROUNDING_G;
}

const RANGE_RULES: readonly [LabelError, (amount: Amount, form: LabelForm) => boolean][] = [
  ['over100', (amount) => exceeds(amount('protein') + amount('carbs') + amount('fat') + amount('fibre'), 100)],
  ['sugars', (amount) => exceeds(amount('sugars'), amount('carbs'))],
  ['satFat', (amount) => exceeds(amount('satFat'), amount('fat'))],
  ['energy', (amount) => amount('kcal') > MAX_KCAL_PER_100G],
  ['salt', (amount) => amount('salt') > 100],
  ['quantity', (_, form) => !isBetween(packSizeOfForm(form) ?? 1, 1, LARGEST_PACK)],
];

function lacksNumber(form: LabelForm, field: NumberField): boolean {
  const isExpected = REQUIRED_FIELDS.includes(field) || form[field].trim() !== '';
  return isExpected && numberOfField(form[field]) === null;
}

function isEnergyOff(amount: Amount): boolean {
  const macros = { proteinG: amount('protein'), carbG: amount('carbs'), fatG: amount('fat') };
  const estimate = atwaterKcal(macros) + FIBRE_KCAL_PER_G * amount('fibre');
  const larger = Math.max(amount('kcal'), estimate);
  return larger > NEGLIGIBLE_KCAL && Math.abs(amount('kcal') - estimate) / larger > ENERGY_TOLERANCE;
}

export function isSameBarcode(a: string, b: string): boolean {
  return a.replace(/^0+/, '') === b.replace(/^0+/, '');
}

/** The app runs these as the user types, and the service again on what it is sent. */
export function checkLabelForm(form: LabelForm, { code, barcodeSeen, nameOptional }: CheckOptions = {}): LabelCheck {
  const amount: Amount = (field) => numberOfField(form[field]) ?? 0;

  const incomplete: LabelError[] = [];
  if (!nameOptional && !form.name.trim()) incomplete.push('name');
  if (NUMBER_FIELDS.some((field) => lacksNumber(form, field))) incomplete.push('numbers');
  if (NUMBER_FIELDS.some((field) => amount(field) < 0)) incomplete.push('negative');
  if (incomplete.length > 0) return { errors: incomplete, warnings: [] };

  const warnings: LabelWarning[] = [];
  if (isEnergyOff(amount)) warnings.push('energyOff');
  if (code && barcodeSeen && !isSameBarcode(code, barcodeSeen)) warnings.push('barcodeDiffers');
  return { errors: RANGE_RULES.filter(([, breaks]) => breaks(amount, form)).map(([error]) => error), warnings };
}
