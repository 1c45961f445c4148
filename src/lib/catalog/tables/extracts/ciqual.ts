/*
 * Turns a few rows of a public food table into catalog foods, joining each row to its
 * micronutrients by slug. The slug goes into the food's id and the code into its external id, as
 * in "ciqual:7001" for the baguette, so changing either one changes how the food is identified.
 */
import { extractFoods } from './extract';

const ALIASES = {
  oliveOil: ['huile olive vierge extra', 'evoo', 'olive oil extra virgin'],
};

/**
 * Per 100 g, with the unit at the end of each key. A row whose slug has no entry here doesn't
 * compile. Saturated fat is a part of the row's fat and sugars a part of its carbohydrate: the
 * tomato's 2.6 g of sugars are all of its 2.6 g.
 */
const MICROS = {
  'olive-oil-evoo': { satFatG: 14.5 },
  'tomato-raw': { fiberG: 1.2, sugarsG: 2.6, potassiumMg: 237, vitaminAMcg: 42, vitaminCMg: 14 },
  courgette: { fiberG: 1.1, sugarsG: 1.7, potassiumMg: 261, vitaminCMg: 17, vitaminAMcg: 10 },
  emmental: { satFatG: 18.6, sodiumMg: 350, calciumMg: 970, vitaminAMcg: 270 },
  baguette: { fiberG: 2.8, sugarsG: 2.4, sodiumMg: 680, ironMg: 1.2, potassiumMg: 120 },
};

/** From CIQUAL, the French food composition table; `code` is its food code. */
export const CIQUAL_EXTRACT = extractFoods({ source: 'ciqual', tags: [], dataType: 'ingredient', micros: MICROS }, [
  { slug: 'olive-oil-evoo', code: '16500', nameEn: 'Extra virgin olive oil', nameEl: 'Εξαιρετικό παρθένο ελαιόλαδο', kcal: 899, p: 0, c: 0, f: 99.9, grams: 12, tags: ['mediterranean', 'ingredient'], aliases: ALIASES.oliveOil },
  { slug: 'tomato-raw', code: '20061', nameEn: 'Tomato, raw', nameEl: 'Ντομάτα ωμή', kcal: 18, p: 0.8, c: 2.6, f: 0.3, grams: 120, tags: ['mediterranean', 'ingredient'], aliases: ['tomate crue', 'raw tomato', 'tomato', 'ντομάτα'] },
  { slug: 'courgette', code: '20047', nameEn: 'Zucchini / courgette, raw', nameEl: 'Κολοκύθι', kcal: 16, p: 1.2, c: 1.8, f: 0.3, grams: 100, tags: ['mediterranean', 'ingredient'], aliases: ['courgette crue', 'zucchini'] },
  { slug: 'emmental', code: '12132', nameEn: 'Emmental cheese', nameEl: 'Έμενταλ', kcal: 380, p: 28.2, c: 0.5, f: 29.5, grams: 30, tags: ['europe', 'dairy'], aliases: ['emmental', 'emmentaler'] },
  { slug: 'baguette', code: '7001', nameEn: 'Baguette', nameEl: 'Μπαγκέτα', kcal: 274, p: 9.3, c: 55, f: 1.4, grams: 50, tags: ['europe'], aliases: ['french bread', 'baguette tradition'] },
]);
