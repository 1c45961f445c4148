import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { sodiumMgOf } from '@/lib/catalog/salt';
import { withoutThousandsMark } from '@/lib/values/numbers';

/** In the order in which a European label lists them. */
export const NUTRIENT_FIELDS = ['kcal', 'fat', 'satFat', 'carbs', 'sugars', 'fibre', 'protein', 'salt'] as const;
export const NUMBER_FIELDS = ['quantity', ...NUTRIENT_FIELDS] as const;
export const TYPED_FIELDS = ['name', 'nameEn', 'brand', ...NUMBER_FIELDS, 'ingredients'] as const;
export const LABEL_UNITS = ['g', 'ml'] as const;

export const NUTRIENT_NAMES = {
  kcal: 'nutrientEnergy',
  fat: 'nutrientFat',
  satFat: 'nutrientSatFat',
  carbs: 'nutrientCarbs',
  sugars: 'nutrientSugars',
  fibre: 'nutrientFibre',
  protein: 'nutrientProtein',
  salt: 'nutrientSalt',
} as const;

export const LONGEST_TEXT = { name: 160, brand: 80, number: 7, ingredients: 4000 } as const;

export type NutrientField = (typeof NUTRIENT_FIELDS)[number];
export type NumberField = (typeof NUMBER_FIELDS)[number];
export type TypedField = (typeof TYPED_FIELDS)[number];
export type LabelUnit = (typeof LABEL_UNITS)[number];

/** Each field as it was typed. The pack's size is in `unit`, and the nutrients are per 100 of it. */
export type LabelForm = Record<TypedField, string> & { unit: LabelUnit };

/** The form as a proposal carries it: still text, with null for an empty field. */
export type LabelBody = Record<TypedField, string | null> & { name: string; unit: LabelUnit };

export const EMPTY_LABEL: LabelForm = {
  name: '',
  nameEn: '',
  brand: '',
  quantity: '',
  unit: 'g',
  kcal: '',
  fat: '',
  satFat: '',
  carbs: '',
  sugars: '',
  fibre: '',
  protein: '',
  salt: '',
  ingredients: '',
};

const DECIMAL = /^[+-]?(\d+(\.\d*)?|\.\d+)$/;

/** Takes a decimal comma. Null for an empty field, and for one that holds no number. */
export function numberOfField(text: string): number | null {
  const decimal = text.trim().replace(',', '.');
  return DECIMAL.test(decimal) && Number.isFinite(Number(decimal)) ? Number(decimal) : null;
}

export function packSizeOfForm({ quantity }: LabelForm): number | null {
  return numberOfField(withoutThousandsMark(quantity.trim()));
}

/** Null when energy or a macronutrient is missing. It checks no ranges. */
export function tableOfForm(form: LabelForm): LabelTable | null {
  const read = (field: NutrientField) => numberOfField(form[field]);
  const main = [read('kcal'), read('protein'), read('carbs'), read('fat')] as const;
  if (main.includes(null)) return null;

  const salt = read('salt');
  return [...main, read('fibre'), read('sugars'), read('satFat'), salt === null ? null : sodiumMgOf(salt)];
}

export function labelBody(form: LabelForm): LabelBody {
  const body: LabelBody = { ...form };
  for (const field of TYPED_FIELDS) {
    if (field === 'name') body.name = form.name.trim();
    else body[field] = form[field].trim() || null;
  }
  return body;
}
