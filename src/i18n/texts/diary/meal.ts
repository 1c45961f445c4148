import { formatServings } from '../../numbers';

const en = {
  servingsCount: (servings: number) => `${formatServings(servings, 'en')} ${servings <= 1 ? 'serving' : 'servings'}`,
  pieceShortOne: 'pc',
  piecesShort: 'pcs',
};

const el: typeof en = {
  servingsCount: (servings) => `${formatServings(servings, 'el')} ${servings <= 1 ? 'μερίδα' : 'μερίδες'}`,
  pieceShortOne: 'τεμ',
  piecesShort: 'τεμ',
};

/** The meal screen, its amounts, its time and its photo. */
export const meal = { en, el };
