import { EMPTY_LABEL, type LabelForm } from '../label/form';

/** A tub of feta that passes every check, unless the fields say otherwise. */
export function aLabelForm(fields: Partial<LabelForm> = {}): LabelForm {
  const table = { kcal: '264', fat: '21', satFat: '14', carbs: '1,5', sugars: '0', protein: '17', salt: '2,5' };
  return { ...EMPTY_LABEL, name: 'Φέτα', brand: 'Πίνδος', quantity: '400', ...table, ...fields };
}
