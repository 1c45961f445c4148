import type { Food } from '@/lib/catalog/food';
import { saltGramsOf } from '@/lib/catalog/salt';
import { isFiniteNumber, roundTo } from '@/lib/values/numbers';
import { caps } from '@/lib/values/text/caps';
import { LIQUID_TAG, offBrandTag } from '../lookup/packFood';
import { packName } from '../packName';
import { EMPTY_LABEL, type LabelForm, TYPED_FIELDS } from './form';
import type { LabelReading } from './readings';

const VOLUME = /\d\s*(ml|lt?|cl|λτ|λ[ιί]τρ\p{L}*)(?![\p{L}\d])/iu;

/** Fine enough that a value which the user leaves alone is sent back as it was. */
function fieldOf(amount: number | null, decimals = 2): string {
  return isFiniteNumber(amount) ? String(roundTo(amount, decimals)) : '';
}

/** What was read, laid over the form that is held: a field that was not read stays as it is. */
export function formOfReading({ label }: LabelReading, held = EMPTY_LABEL): LabelForm {
  const form = { ...held, unit: label?.unit ?? held.unit };
  for (const field of TYPED_FIELDS) form[field] = String(label?.[field] ?? '') || held[field];
  return form;
}

export function formOfFood(food: Food): LabelForm {
  const { micros } = food;
  return {
    name: packName(food),
    nameEn: food.nameEl ? food.nameEn : '',
    brand: caps(offBrandTag(food) ?? ''),
    quantity: fieldOf(food.typicalPlatedGrams),
    unit: food.cuisineTags.includes(LIQUID_TAG) ? 'ml' : 'g',
    kcal: fieldOf(food.kcal100g),
    fat: fieldOf(food.fat100g),
    satFat: fieldOf(micros.satFatG),
    carbs: fieldOf(food.carb100g),
    sugars: fieldOf(micros.sugarsG),
    fibre: fieldOf(micros.fiberG),
    protein: fieldOf(food.protein100g),
    salt: isFiniteNumber(micros.sodiumMg) ? fieldOf(saltGramsOf(micros.sodiumMg), 3) : '',
    ingredients: '',
  };
}

/** Only the table: a shelf product's name and size are not the user's to change. */
export function formOfShelfFood(food: Food): LabelForm {
  const form = formOfFood(food);
  const unit = VOLUME.test(`${food.nameEl ?? ''} ${food.nameEn}`) ? 'ml' : form.unit;
  return { ...form, name: '', nameEn: '', brand: '', quantity: '', unit };
}
