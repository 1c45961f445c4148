/*
 * Builds the seed rows for yogurts, yogurt bowls and some cheeses. The table's default data type
 * is 'ingredient', and the rows for a prepared bowl or a packaged product replace it with their
 * own. Feta, milk and sliced cheese are in the basics table instead, so the 'dairy' tag, not
 * membership here, marks a dairy food.
 */
import { seedFoods } from '../seed';

/**
 * The two lists keep a plain request apart from a qualified one. 'yogurt' or 'greek yogurt'
 * belongs to the 10% row with 131 kcal per 100 g, while wording with 0%, high protein or no added
 * sugar belongs to the row with 57 kcal. Moving a phrase across would more than double or halve
 * the energy reported for it.
 */
const ALIASES = {
  strained: ['yogurt', 'greek yogurt', 'strained yogurt', 'γιαούρτι', 'γιαούρτι στραγγιστό'],
  highProtein: [
    'high protein yogurt',
    'high protein greek yogurt',
    'high protein strained yogurt',
    'strained yogurt 0%',
    'greek yogurt 0%',
    'στραγγιστό 0%',
    'γιαούρτι υψηλής πρωτεΐνης',
    'στραγγιστό γιαούρτι υψηλής πρωτεΐνης',
    'no added sugar yogurt',
    'χωρίς ζάχαρη γιαούρτι',
  ],
};

/**
 * Tags and data type are set independently: the branded row states 'branded' in both, and the
 * honey bowls are dishes tagged only for breakfast on top of the table's 'greek'. The bowls carry
 * figures for the finished mix, so yogurt with honey is 148 × 2.2, about 326 kcal a portion.
 * Nothing recalculates them when the strained yogurt or honey row changes.
 */
export const DAIRY = seedFoods({ tags: ['greek'], dataType: 'ingredient' }, [
  { slug: 'strained-yogurt', nameEn: 'Strained yogurt 10%', nameEl: 'Στραγγιστό γιαούρτι 10%', kcal: 131, p: 6.4, c: 3.8, f: 10, grams: 200, tags: ['dairy', 'breakfast'], aliases: ALIASES.strained },
  { slug: 'strained-yogurt-hp-0', nameEn: 'High-protein strained yogurt 0%', nameEl: 'Στραγγιστό γιαούρτι υψηλής πρωτεΐνης 0%', kcal: 57, p: 10, c: 4, f: 0, grams: 150, tags: ['dairy', 'breakfast'], aliases: ALIASES.highProtein },
  {
    slug: 'delta-vitaline-banana-almond',
    nameEn: 'DELTA Vitaline Go Protein banana & almond',
    nameEl: 'ΔΕΛΤΑ Vitaline Go Protein μπανάνα & αμύγδαλο',
    kcal: 62,
    p: 8.8,
    c: 5.1,
    f: 0.4,
    grams: 170,
    dataType: 'branded',
    tags: ['dairy', 'breakfast', 'branded'],
    aliases: ['vitaline', 'vitaline go protein', 'delta vitaline', 'δέλτα vitaline'],
  },
  { slug: 'yogurt-honey', nameEn: 'Yogurt with honey', nameEl: 'Γιαούρτι με μέλι', kcal: 148, p: 5.8, c: 11, f: 9, grams: 220, dataType: 'dish', tags: ['breakfast'] },
  { slug: 'yogurt-walnut-honey', nameEn: 'Yogurt with honey and walnuts', nameEl: 'Γιαούρτι με μέλι και καρύδια', kcal: 180, p: 6.4, c: 11.2, f: 12.6, grams: 235, dataType: 'dish', tags: ['breakfast'] },
  { slug: 'graviera', nameEn: 'Graviera', nameEl: 'Γραβιέρα', kcal: 396, p: 26, c: 1, f: 32, grams: 40, tags: ['dairy'] },
  { slug: 'manouri', nameEn: 'Manouri', nameEl: 'Μανούρι', kcal: 420, p: 10.5, c: 2, f: 41, grams: 40, tags: ['dairy'] },
  { slug: 'anthotyro', nameEn: 'Anthotyro', nameEl: 'Ανθότυρο', kcal: 194, p: 16, c: 3, f: 13, grams: 50, tags: ['dairy'] },
]);
