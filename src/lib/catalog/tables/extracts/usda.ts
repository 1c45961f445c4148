/*
 * Turns some basic foods of a public food table into catalog foods, matching rows and
 * micronutrients by slug. The names follow the pattern "Banana, raw", so the plain words people
 * use, such as "banana", "rice" and "egg", have to be written out as aliases. The external ids
 * begin with "usda:", as do the slugs of some everyday foods, so check those before adding a code
 * here.
 */
import { extractFoods } from './extract';

/**
 * Per 100 g of the food in the state its name gives, so cooked rice and not dry. A banana's 358 mg
 * of potassium make about 430 mg in its serving of 120 g. The keys must cover the slugs of the
 * rows, while a nutrient without a figure is simply left out.
 */
const MICROS = {
  'chicken-breast-grilled': { satFatG: 1, sodiumMg: 74, potassiumMg: 256, magnesiumMg: 29, ironMg: 0.5, vitaminDMcg: 0.1 },
  'white-rice-cooked': { fiberG: 0.4, sodiumMg: 1, potassiumMg: 35, magnesiumMg: 12, ironMg: 0.2 },
  banana: { fiberG: 2.6, sugarsG: 12.2, potassiumMg: 358, magnesiumMg: 27, vitaminCMg: 8.7, vitaminAMcg: 3 },
  'egg-whole-cooked': { satFatG: 3.3, sodiumMg: 124, potassiumMg: 126, calciumMg: 50, ironMg: 1.2, vitaminAMcg: 160, vitaminDMcg: 2.2 },
  'vegetable-salad': { fiberG: 1.4, sugarsG: 1.8, potassiumMg: 180, vitaminAMcg: 120, vitaminCMg: 12 },
  almonds: { fiberG: 12.5, sugarsG: 4.4, satFatG: 3.8, sodiumMg: 1, potassiumMg: 733, magnesiumMg: 270, calciumMg: 269, ironMg: 3.7 },
};

/** From the USDA food composition table; `code` is its food number. */
export const USDA_EXTRACT = extractFoods({ source: 'usda', tags: ['global'], dataType: 'ingredient', micros: MICROS }, [
  {
    slug: 'chicken-breast-grilled',
    code: '171077',
    nameEn: 'Chicken breast, grilled',
    nameEl: 'Στήθος κοτόπουλο σχάρας',
    kcal: 165,
    p: 31,
    c: 0,
    f: 3.6,
    grams: 150,
    aliases: ['grilled chicken breast', 'chicken breast cooked', 'chicken fillet', 'φιλέτο κοτόπουλο'],
  },
  {
    slug: 'white-rice-cooked',
    code: '168878',
    nameEn: 'White rice, cooked',
    nameEl: 'Λευκό ρύζι βραστό',
    kcal: 130,
    p: 2.7,
    c: 28,
    f: 0.3,
    grams: 180,
    aliases: ['cooked white rice', 'rice steamed', 'boiled rice', 'rice', 'ρύζι', 'άσπρο ρύζι'],
  },
  { slug: 'banana', code: '173944', nameEn: 'Banana, raw', nameEl: 'Μπανάνα', kcal: 89, p: 1.1, c: 23, f: 0.3, grams: 120, aliases: ['banana'] },
  { slug: 'egg-whole-cooked', code: '173424', nameEn: 'Egg, whole, cooked', nameEl: 'Αυγό βραστό', kcal: 155, p: 13, c: 1.1, f: 11, grams: 50, aliases: ['boiled egg', 'cooked egg', 'egg', 'αυγό'] },
  { slug: 'vegetable-salad', code: '168462', nameEn: 'Mixed vegetable salad', nameEl: 'Σαλάτα λαχανικών', kcal: 20, p: 1.2, c: 3.2, f: 0.2, grams: 150, aliases: ['garden salad', 'vegetable salad', 'green salad'] },
  { slug: 'almonds', code: '170567', nameEn: 'Almonds, raw', nameEl: 'Αμύγδαλα', kcal: 579, p: 21.2, c: 21.6, f: 49.9, grams: 12, aliases: ['almonds', 'almond'] },
]);
