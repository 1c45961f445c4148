/*
 * Builds the seed rows for cooking staples, breads, deli slices and plain drinks. The figures
 * kcal, p, c and f are per 100 g, while grams is the usual portion, so olive oil at 884 kcal and
 * 12 g comes to about 106 kcal. No row sets its own dataType, so even the drinks are ingredients;
 * the 'ingredient' tag is separate, and toast bread, for one, goes without it. House wine has 83
 * kcal although its macros explain only about 11, because alcohol has no field here.
 * greekCatalog.ts spreads this table last, but its slug list decides the final order.
 */
import { seedFoods } from '../seed';

/**
 * The plain words 'bread' and 'black coffee' are claimed here, by village bread and Greek coffee.
 * Pita bread and toast bread do not list 'bread' alone, so adding it to them would make the foods
 * compete, and the catalog order would then settle equal matches. Spellings with and without the
 * Greek accent stand side by side, as do Latin transliterations. The keys are only local names: a
 * list takes effect through the row that refers to it.
 */
const ALIASES = {
  villageBread: ['ψωμί', 'psomi', 'bread', 'χωριάτικο', 'horiatiko', 'village loaf', 'horiatiko psomi'],
  greekCoffee: ['black coffee', 'καφές μαύρος', 'καφες', 'ellinikos', 'ελληνικός', 'greek coffee', 'sketos'],
};

/** What goes on or into other foods, and the everyday drinks. */
export const BASICS = seedFoods({ tags: ['greek'], dataType: 'ingredient' }, [
  { slug: 'olive-oil', nameEn: 'Olive oil', nameEl: 'Ελαιόλαδο', kcal: 884, p: 0, c: 0, f: 100, grams: 12, tags: ['ingredient'], aliases: ['λάδι', 'ladi'] },
  { slug: 'feta', nameEn: 'Feta', nameEl: 'Φέτα', kcal: 264, p: 14.2, c: 4.1, f: 21.3, grams: 70, tags: ['dairy', 'ingredient'], aliases: ['feta cheese'] },
  { slug: 'honey', nameEn: 'Honey', nameEl: 'Μέλι', kcal: 304, p: 0.3, c: 82, f: 0, grams: 20, tags: ['ingredient'] },
  { slug: 'sugar', nameEn: 'Sugar', nameEl: 'Ζάχαρη', kcal: 387, p: 0, c: 100, f: 0, grams: 5, tags: ['ingredient'], aliases: ['ζάχαρη', 'zahari', 'white sugar'] },
  { slug: 'village-bread', nameEn: 'Village bread', nameEl: 'Χωριάτικο ψωμί', kcal: 262, p: 8.8, c: 49, f: 3.2, grams: 40, tags: ['ingredient', 'bread'], aliases: ALIASES.villageBread },
  { slug: 'pita-bread', nameEn: 'Pita bread', nameEl: 'Πίτα', kcal: 266, p: 8.4, c: 52, f: 2.4, grams: 70, tags: ['ingredient'] },
  { slug: 'toast-bread', nameEn: 'Toast bread', nameEl: 'Ψωμί τοστ', kcal: 270, p: 8.5, c: 50, f: 3.5, grams: 56, tags: ['bread'], aliases: ['sandwich bread'] },
  { slug: 'cooked-ham', nameEn: 'Cooked ham', nameEl: 'Ζαμπόν', kcal: 120, p: 18, c: 1.5, f: 4.5, grams: 30, tags: ['deli'], aliases: ['ham', 'zampon'] },
  { slug: 'sliced-turkey', nameEn: 'Sliced turkey', nameEl: 'Γαλοπούλα σε φέτες', kcal: 105, p: 18, c: 2, f: 2.5, grams: 30, tags: ['deli'], aliases: ['turkey slices', 'turkey ham', 'ζαμπόν γαλοπούλα', 'γαλοπούλα'] },
  { slug: 'sliced-cheese', nameEn: 'Sliced cheese', nameEl: 'Τυρί σε φέτες', kcal: 330, p: 22, c: 1.5, f: 26, grams: 40, tags: ['dairy'], aliases: ['cheese slices'] },
  { slug: 'milk', nameEn: 'Whole milk', nameEl: 'Γάλα', kcal: 61, p: 3.2, c: 4.7, f: 3.3, grams: 250, tags: ['drink', 'ingredient', 'dairy'], aliases: ['milk', 'γάλα', 'gala', 'cow milk', 'full fat milk', 'γάλα πλήρες'] },
  { slug: 'ellinikos-kafe', nameEn: 'Greek coffee', nameEl: 'Ελληνικός καφές', kcal: 8, p: 0.4, c: 1.2, f: 0.1, grams: 60, tags: ['drink', 'coffee'], aliases: ALIASES.greekCoffee },
  { slug: 'house-wine', nameEn: 'House wine', nameEl: 'Κρασί χύμα', kcal: 83, p: 0.1, c: 2.6, f: 0, grams: 150, tags: ['drink'], aliases: ['wine', 'κρασί'] },
]);
