/*
 * Words the meal screen: amounts and pieces, the plate's foods, the time of the meal and the
 * failures along the way. Serving counts are formatted here with the language named outright,
 * while protein figures and food names arrive as finished text. The short forms for one piece and
 * for several are separate keys, although Greek writes both the same, because English needs two.
 */
import { formatServings } from '../../numbers';

const en = {
  // One or less takes the singular, so a half reads "½ serving" and 1.25 reads "1.3 servings". The
  // choice uses the number before it is rounded for display.
  servingsCount: (servings: number) => `${formatServings(servings, 'en')} ${servings <= 1 ? 'serving' : 'servings'}`,
  pieceShortOne: 'pc',
  piecesShort: 'pcs',
  portionSliderA11y: 'How much you ate',
  editAmount: 'Change amount',
  customShareA11y: 'Custom amount',
  amountInOther: 'Type it in the other unit',

  mealNotFoundTitle: 'Meal not found',
  mealNotFoundBody: 'It may have been undone or deleted.',
  backToToday: 'Back to Today',
  viewPhoto: 'View photo',
  noFoodsTitle: 'No foods on this plate',
  noFoodsBody: 'Nothing was identified. Add a food from the catalog, or delete the meal.',
  addIngredient: 'Add ingredient',
  productDetails: (food: string) => `Details for ${food}`,
  deleteFoodA11y: 'Delete food',
  foodRemoved: (label: string) => `${label} removed`,
  // Expects formatted figures without a unit, the usable part first: '12' and '18' read "the body
  // uses about 12 of its 18 g."
  usableProteinIncomplete: (usable: string, listed: string) =>
    `Plant protein: the body uses about ${usable} of its ${listed} g.`,

  mealWhenTitle: 'Which meal, and when',
  mealWhenTime: 'Time',
  mealWhenBadTime: 'Write the time like 13:30.',
  mealWhenNoPhoto: 'Its photo is not on this device. Connect to the internet to move it to another month.',
  mealWhenFailed: 'That did not save. Try again.',
};

const el: typeof en = {
  // Must pass 'el', as the formatter's language decides the decimal mark: 1.25 gives "1,3
  // μερίδες". A copied 'en' would compile and show a point.
  servingsCount: (servings) => `${formatServings(servings, 'el')} ${servings <= 1 ? 'μερίδα' : 'μερίδες'}`,
  pieceShortOne: 'τεμ',
  piecesShort: 'τεμ',
  portionSliderA11y: 'Πόσο έφαγες',
  editAmount: 'Αλλαγή ποσότητας',
  customShareA11y: 'Άλλη ποσότητα',
  amountInOther: 'Γράψ’ το στην άλλη μονάδα',

  mealNotFoundTitle: 'Το γεύμα δεν βρέθηκε',
  mealNotFoundBody: 'Ίσως αναιρέθηκε ή διαγράφηκε.',
  backToToday: 'Πίσω στο «Σήμερα»',
  viewPhoto: 'Δες τη φωτογραφία',
  noFoodsTitle: 'Καμία τροφή σε αυτό το πιάτο',
  noFoodsBody: 'Δεν έχει αναγνωριστεί κάτι. Πρόσθεσε μια τροφή από τον κατάλογο ή διάγραψε το γεύμα.',
  addIngredient: 'Προσθήκη υλικού',
  productDetails: (food) => `Λεπτομέρειες: ${food}`,
  deleteFoodA11y: 'Διαγραφή τροφής',
  // Puts the verb first and the name after a colon, so "removed" need not agree with the gender of
  // the food.
  foodRemoved: (label) => `Αφαιρέθηκε: ${label}`,
  usableProteinIncomplete: (usable, listed) => `Φυτική πρωτεΐνη: αξιοποιούνται περίπου ${usable} από τα ${listed} g.`,

  mealWhenTitle: 'Ποιο γεύμα και πότε',
  mealWhenTime: 'Ώρα',
  mealWhenBadTime: 'Γράψε την ώρα έτσι: 13:30.',
  mealWhenNoPhoto:
    'Η φωτογραφία του δεν είναι σε αυτή τη συσκευή. Συνδέσου στο internet για να το μεταφέρεις σε άλλον μήνα.',
  mealWhenFailed: 'Δεν αποθηκεύτηκε. Δοκίμασε ξανά.',
};

/** The meal screen, its amounts, its time and its photo. */
export const meal = { en, el };
