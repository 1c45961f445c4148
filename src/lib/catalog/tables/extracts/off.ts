/*
 * Turns a handful of packaged products into catalog foods through `extractFoods`, with the
 * micronutrients joined on by slug. The barcode becomes the external id behind the prefix "off:",
 * while the id is made from the source and the slug, so correcting a barcode leaves the id as it
 * was. The oil and the biscuits have no tags of their own and rely on those of the table.
 */
import { extractFoods } from './extract';

/**
 * `extractFoods` copies these lists into the foods, so a change to a food's aliases doesn't reach
 * them. The 0% yogurt's names include its percentage, since the brand's bare name is an alias of
 * the 5% one.
 */
const ALIASES = {
  olympos: ['olympos yogurt', 'όλυμπος γιαούρτι', 'olympos strained'],
  fageTotal0: ['fage total 0%', 'φάγε total 0%', 'fage 0%', 'fage high protein', 'fage total 0'],
};

/**
 * Per 100 g like the rows, and not per pot: the 5% yogurt's 110 mg of calcium make 187 mg in its
 * serving of 170 g. Nutrients may be left out, but a product needs an entry, or its row doesn't
 * compile.
 */
const MICROS = {
  'olympos-yogurt-10': { sugarsG: 4.2, satFatG: 6.8, sodiumMg: 48, calciumMg: 120 },
  'fage-total-0': { sugarsG: 3, satFatG: 0, sodiumMg: 39, calciumMg: 120 },
  'delta-vitaline-banana-almond': { sugarsG: 4.1, satFatG: 0.1, sodiumMg: 36, calciumMg: 120 },
  'fage-total-5': { sugarsG: 3.3, satFatG: 3.6, sodiumMg: 36, calciumMg: 110 },
  'minerva-olive-oil': { satFatG: 13.2 },
  'papadopoulos-biscuits': { fiberG: 6.4, sugarsG: 16, satFatG: 8.2, sodiumMg: 380 },
  'dodoni-feta': { satFatG: 14, sodiumMg: 1080, calciumMg: 360 },
};

/** Well-known Greek products from the open food database; `code` is the barcode. */
export const OFF_EXTRACT = extractFoods({ source: 'off', tags: ['greek', 'branded'], dataType: 'branded', micros: MICROS }, [
  { slug: 'olympos-yogurt-10', code: '5201360501234', nameEn: 'Olympos strained yogurt 10%', nameEl: 'Όλυμπος στραγγιστό 10%', kcal: 128, p: 8.6, c: 4.2, f: 10, grams: 200, tags: ['dairy'], aliases: ALIASES.olympos },
  { slug: 'fage-total-0', code: '5201054016305', nameEn: 'FAGE Total 0%', nameEl: 'ΦΑΓΕ Total 0%', kcal: 54, p: 10.3, c: 3, f: 0, grams: 150, tags: ['dairy'], aliases: ALIASES.fageTotal0 },
  {
    slug: 'delta-vitaline-banana-almond',
    code: '5201037712033',
    nameEn: 'DELTA Vitaline Go Protein banana & almond',
    nameEl: 'ΔΕΛΤΑ Vitaline Go Protein μπανάνα & αμύγδαλο',
    kcal: 62,
    p: 8.8,
    c: 5.1,
    f: 0.4,
    grams: 170,
    tags: ['dairy'],
    aliases: ['vitaline', 'vitaline go protein', 'delta vitaline', 'δέλτα vitaline', 'δελτα vitaline', 'vitaline banana', 'vitaline banana almond', 'vitaline go protein banana', 'vitaline μπανάνα', 'δέλτα vitaline go protein'],
  },
  { slug: 'fage-total-5', code: '5201054010011', nameEn: 'FAGE Total 5%', nameEl: 'ΦΑΓΕ Total 5%', kcal: 96, p: 9, c: 3.3, f: 5, grams: 170, tags: ['dairy'], aliases: ['fage total', 'φάγε'] },
  { slug: 'minerva-olive-oil', code: '5202328000015', nameEn: 'Minerva extra virgin olive oil', nameEl: 'Μινέρβα εξαιρετικό παρθένο', kcal: 824, p: 0, c: 0, f: 91.6, grams: 12, aliases: ['minerva olive oil', 'μινέρβα'] },
  { slug: 'papadopoulos-biscuits', code: '5201004012349', nameEn: 'Papadopoulos digestive biscuits', nameEl: 'Παπαδοπούλου μπισκότα', kcal: 472, p: 7.2, c: 66, f: 19, grams: 28, aliases: ['papadopoulos biscuits', 'παπαδοπούλου'] },
  { slug: 'dodoni-feta', code: '5201399800114', nameEn: 'Dodoni feta PDO', nameEl: 'Δωδώνη φέτα ΠΟΠ', kcal: 257, p: 16.5, c: 1.5, f: 21, grams: 70, tags: ['dairy'], aliases: ['dodoni feta', 'δωδώνη'] },
]);
