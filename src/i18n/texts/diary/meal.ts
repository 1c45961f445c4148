import { formatServings } from '../../numbers';

const en = {
  servingsCount: (servings: number) => `${formatServings(servings, 'en')} ${servings <= 1 ? 'serving' : 'servings'}`,
  pieceShortOne: 'pc',
  piecesShort: 'pcs',
  portionSliderA11y: 'How much you ate',
  editAmount: 'Change amount',
  customShareA11y: 'Custom amount',
  amountInOther: 'Type it in the other unit',
};

const el: typeof en = {
  servingsCount: (servings) => `${formatServings(servings, 'el')} ${servings <= 1 ? 'μερίδα' : 'μερίδες'}`,
  pieceShortOne: 'τεμ',
  piecesShort: 'τεμ',
  portionSliderA11y: 'Πόσο έφαγες',
  editAmount: 'Αλλαγή ποσότητας',
  customShareA11y: 'Άλλη ποσότητα',
  amountInOther: 'Γράψ’ το στην άλλη μονάδα',
};

/** The meal screen, its amounts, its time and its photo. */
export const meal = { en, el };
