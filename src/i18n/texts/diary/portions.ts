/*
 * Pairs fixed portion and add-on names with a function that hands a fraction and its own
 * language's table to portionText, which returns the wording.
 */
import { portionText } from '../../portionPresets';

const en = {
  // The explicit string return type is needed because en is used inside its own initialiser;
  // without it TypeScript cannot infer the type of en.
  portion: (fraction: number): string => portionText(fraction, en),
  portionAll: 'All of it',
  portionThreeQuarters: 'About ¾',
  portionHalf: 'Half',
  portionThird: 'About ⅓',
  portionQuarter: 'A quarter',
  portionBites: 'A few bites',

  modHam: 'Ham',
  modTurkey: 'Turkey',
  modCheese: 'Cheese',
  modMilk: 'Milk',
  modSugar: 'Sugar',
  modOil: 'Olive oil',
  modHoney: 'Honey',
  modFeta: 'Feta',
  modTzatziki: 'Tzatziki',
  modBread: 'Bread',
  modPita: 'Pita',
};

const el: typeof en = {
  // Passes el, so the wording comes from the Greek table.
  portion: (fraction) => portionText(fraction, el),
  portionAll: 'Όλο',
  portionThreeQuarters: 'Περίπου ¾',
  portionHalf: 'Μισό',
  portionThird: 'Περίπου ⅓',
  portionQuarter: 'Ένα τέταρτο',
  portionBites: 'Λίγες μπουκιές',

  modHam: 'Ζαμπόν',
  modTurkey: 'Γαλοπούλα',
  modCheese: 'Τυρί',
  modMilk: 'Γάλα',
  modSugar: 'Ζάχαρη',
  modOil: 'Ελαιόλαδο',
  modHoney: 'Μέλι',
  modFeta: 'Φέτα',
  modTzatziki: 'Τζατζίκι',
  modBread: 'Ψωμί',
  modPita: 'Πίτα',
};

/** How much of a plate was eaten, and what was added to it. */
export const portions = { en, el };
