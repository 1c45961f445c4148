/*
 * Words the recipe list and the single recipe page. Functions fill in names, times and amounts;
 * amounts arrive as strings already formatted, while plain counts arrive as numbers. Portion
 * counts go through counted with both word forms, and the category table is held to the same keys
 * in both languages by its type.
 */
import { counted } from '../../grammar';

const en = {
  recipeCategory: {
    breakfast: 'Breakfast',
    salad: 'Salads',
    cooked: 'From the pot',
    quick: 'Quick',
    sweet: 'Sweets',
  },
  recipeHour: 'h',
  recipePortions: (count: number) => counted(count, 'portion', 'portions'),
  recipeShowMore: (count: number) => `Show ${count} more`,
  // Time comes as finished text: '25 min', '410' and '32' give '25 min · 410 kcal · 32 g protein'.
  recipeMeta: (time: string, kcal: string, protein: string) => `${time} · ${kcal} kcal · ${protein} g protein`,
  recipeReasonFamiliar: (ingredient: string) => `With ${ingredient}, which you eat often`,
  recipeReasonFits: 'Fits what is left of today',
  recipeReasonProtein: 'A lot of protein for its calories',

  recipePerPortion: 'kcal a portion',
  // All three are strings, so swapping two arguments still compiles; the order is protein, carbs,
  // fat.
  recipeMacros: (protein: string, carbs: string, fat: string) =>
    `Protein ${protein} g · Carbs ${carbs} g · Fat ${fat} g`,
  recipeIngredients: 'Ingredients',
  recipeFewer: 'Fewer portions',
  recipeMore: 'More portions',
  recipeMethod: 'Method',
  recipeNote: 'The numbers are worked out from the ingredients. Your pot may differ a little.',
  recipeAte: 'I ate a portion',
  recipeMissing: 'This recipe is not in the book.',
};

const el: typeof en = {
  recipeCategory: {
    breakfast: 'Πρωινά',
    salad: 'Σαλάτες',
    cooked: 'Μαγειρευτά',
    quick: 'Γρήγορα',
    sweet: 'Γλυκά',
  },
  recipeHour: 'ώ',
  recipePortions: (count) => counted(count, 'μερίδα', 'μερίδες'),
  recipeShowMore: (count) => `Δες άλλες ${count}`,
  recipeMeta: (time, kcal, protein) => `${time} · ${kcal} kcal · ${protein} g πρωτεΐνη`,
  // The ingredient follows 'Με' unchanged, so the caller must pass a form that fits after that
  // preposition.
  recipeReasonFamiliar: (ingredient) => `Με ${ingredient}, που τρως συχνά`,
  recipeReasonFits: 'Χωράει σε ό,τι μένει για σήμερα',
  recipeReasonProtein: 'Πολλή πρωτεΐνη για τις θερμίδες της',

  recipePerPortion: 'kcal η μερίδα',
  recipeMacros: (protein, carbs, fat) => `Πρωτεΐνη ${protein} g · Υδατάνθρακες ${carbs} g · Λίπος ${fat} g`,
  recipeIngredients: 'Υλικά',
  recipeFewer: 'Λιγότερες μερίδες',
  recipeMore: 'Περισσότερες μερίδες',
  recipeMethod: 'Εκτέλεση',
  recipeNote: 'Οι αριθμοί υπολογίζονται από τα υλικά. Το δικό σου φαγητό μπορεί να διαφέρει λίγο.',
  recipeAte: 'Έφαγα μία μερίδα',
  recipeMissing: 'Αυτή η συνταγή δεν βρέθηκε.',
};

/** Recipes. */
export const recipes = { en, el };
