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
};

/** Recipes. */
export const recipes = { en, el };
