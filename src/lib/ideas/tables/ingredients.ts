/*
 * Gives every recipe ingredient its names, its nutrients and, for many, the stems that find it in
 * a logged meal. Some rows are written out here, while others are copied from the catalog by slug
 * when the module loads. The keys of the table then become a type, so a misspelt key fails to
 * compile where that type is used. The same rows are exported under a wider type, through which
 * the optional fields can be read for any key.
 */
import { WHOLEFOODS } from '@/lib/catalog/tables/wholefoods';

/** Nutrients are per 100 g, as bought: pulses and grains dry, meat and fish raw. */
export interface Ingredient {
  /**
   * Written with a capital, as a name that stands alone. Inside a sentence the reader of this
   * field must lower it, as the text for a familiar ingredient does.
   */
  el: string;
  en: string;
  /**
   * Stored, not worked out from the three macros, because they do not explain all the energy. Red
   * wine has 85 kcal, yet its 0.1 g of protein and 2.6 g of carbohydrate give only about 11; the
   * rest is alcohol.
   */
  kcal: number;
  /**
   * Grams, like the two fields below. The names differ from those of `Macros`, which has
   * `proteinG`, `carbG` and `fatG`, so an ingredient cannot be passed where macros are expected
   * without mapping it.
   */
  protein: number;
  carb: number;
  fat: number;
  /** Stems that find it in a logged meal, in lower case and without accents. */
  match?: readonly string[];
  /** The Greek name as it reads after «με», where that is not just `el`. */
  withEl?: string;
}

/** Taken from the catalog, so that an apple counts the same in a recipe as on its own. */
function staple(slug: string): Ingredient {
  // The slug must match exactly, as in `carrot-raw`, and the first row that has it wins.
  const row = WHOLEFOODS.find((food) => food.slug === slug);
  // This runs while `ROWS` is being built, so a slug that was renamed or dropped in the catalog
  // stops the module from loading. Without the check the failure would be a vague one about
  // reading a field of undefined.
  if (!row) throw new Error(`No staple ${slug}`);
  // Only these six fields are copied, so nothing else of the catalog row reaches a recipe. The
  // result has no stems; a row that needs them spreads it and adds `match` after, as `spinach`
  // does.
  return { el: row.nameEl, en: row.nameEn, kcal: row.kcal, protein: row.protein, carb: row.carb, fat: row.fat };
}

/**
 * `satisfies` checks each row yet keeps the exact keys, which an annotation of `Record<string,
 * Ingredient>` would widen to any string. Stems are cut short to cover several endings, but kept
 * long enough to tell foods apart: `φασολακ` is for green beans, `φασολια` and `φασολαδ` for white
 * beans. Two rows may share stems, as chicken breast and thigh do. `withEl` is set where the name
 * changes after «με», as `Σολομός` becomes `σολομό`, or is too long for a sentence, as `Τόνος σε
 * νερό` becomes `τόνο`. A name such as `Ρύζι` needs none, since only its capital changes.
 */
const ROWS = {
  oliveOil: { el: 'Ελαιόλαδο', en: 'Olive oil', kcal: 884, protein: 0, carb: 0, fat: 100 },
  butter: { el: 'Βούτυρο', en: 'Butter', kcal: 717, protein: 0.9, carb: 0.1, fat: 81 },
  onion: { el: 'Κρεμμύδι', en: 'Onion', kcal: 40, protein: 1.1, carb: 9.3, fat: 0.1 },
  garlic: { el: 'Σκόρδο', en: 'Garlic', kcal: 149, protein: 6.4, carb: 33, fat: 0.5 },
  tomatoPaste: { el: 'Πελτές ντομάτας', en: 'Tomato paste', kcal: 82, protein: 4.3, carb: 19, fat: 0.5 },
  choppedTomato: { el: 'Ντομάτα κονκασέ', en: 'Chopped tomatoes', kcal: 24, protein: 1.2, carb: 4, fat: 0.2 },
  lemonJuice: { el: 'Χυμός λεμονιού', en: 'Lemon juice', kcal: 22, protein: 0.4, carb: 6.9, fat: 0.2 },
  herbs: { el: 'Μαϊντανός ή άνηθος', en: 'Parsley or dill', kcal: 36, protein: 3, carb: 6, fat: 0.8 },
  redWine: { el: 'Κόκκινο κρασί', en: 'Red wine', kcal: 85, protein: 0.1, carb: 2.6, fat: 0 },
  tomato: { el: 'Ντομάτα', en: 'Tomato', kcal: 18, protein: 0.9, carb: 3.9, fat: 0.2 },
  carrot: staple('carrot-raw'),
  cucumber: staple('cucumber-raw'),
  lettuce: staple('lettuce-raw'),
  spinach: { ...staple('spinach-raw'), match: ['σπανακ', 'spinach'] },
  cabbage: staple('cabbage-raw'),
  potato: { el: 'Πατάτα', en: 'Potato', kcal: 77, protein: 2, carb: 17, fat: 0.1, match: ['πατατ', 'potato'] },
  zucchini: { el: 'Κολοκύθι', en: 'Zucchini', kcal: 17, protein: 1.2, carb: 3.1, fat: 0.3, match: ['κολοκυθ', 'zucchini', 'courgette'] },
  eggplant: { el: 'Μελιτζάνα', en: 'Aubergine', kcal: 25, protein: 1, carb: 6, fat: 0.2, match: ['μελιτζαν', 'aubergine', 'eggplant'] },
  pepper: { el: 'Πιπεριά', en: 'Bell pepper', kcal: 26, protein: 1, carb: 6, fat: 0.3 },
  greenBeans: { el: 'Φασολάκια', en: 'Green beans', kcal: 31, protein: 1.8, carb: 7, fat: 0.2, match: ['φασολακ', 'green bean'] },
  broccoli: { el: 'Μπρόκολο', en: 'Broccoli', kcal: 34, protein: 2.8, carb: 7, fat: 0.4, match: ['μπροκολ', 'broccoli'] },
  mushrooms: { el: 'Μανιτάρια', en: 'Mushrooms', kcal: 22, protein: 3.1, carb: 3.3, fat: 0.3, match: ['μανιταρ', 'mushroom'] },
  peas: { el: 'Αρακάς', en: 'Peas', kcal: 77, protein: 5.2, carb: 13.6, fat: 0.4, match: ['αρακα', 'peas'] },
  leek: { el: 'Πράσο', en: 'Leek', kcal: 61, protein: 1.5, carb: 14, fat: 0.3 },
  celery: { el: 'Σέλινο', en: 'Celery', kcal: 16, protein: 0.7, carb: 3, fat: 0.2 },
  olives: { el: 'Ελιές', en: 'Olives', kcal: 178, protein: 1.2, carb: 5, fat: 17 },
  apple: { ...staple('apple-raw'), match: ['μηλο', 'apple'] },
  strawberries: { ...staple('strawberries-raw'), match: ['φραουλ', 'strawberr'] },
  banana: { el: 'Μπανάνα', en: 'Banana', kcal: 89, protein: 1.1, carb: 23, fat: 0.3, match: ['μπανανα', 'banana'] },
  raisins: { el: 'Σταφίδες', en: 'Raisins', kcal: 299, protein: 3, carb: 79, fat: 0.5 },
  lentils: { el: 'Φακές', en: 'Lentils', kcal: 352, protein: 24.6, carb: 63, fat: 1.1, match: ['φακ', 'lentil'] },
  chickpeas: { el: 'Ρεβίθια', en: 'Chickpeas', kcal: 378, protein: 20.5, carb: 63, fat: 6, match: ['ρεβιθ', 'chickpea'] },
  whiteBeans: { el: 'Φασόλια', en: 'White beans', kcal: 333, protein: 23.4, carb: 60, fat: 0.9, match: ['φασολια', 'φασολαδ', 'γιγαντ', 'white bean'] },
  rice: { el: 'Ρύζι', en: 'Rice', kcal: 360, protein: 6.6, carb: 79, fat: 0.6, match: ['ρυζι', 'rice'] },
  pasta: { el: 'Ζυμαρικά', en: 'Pasta', kcal: 371, protein: 13, carb: 75, fat: 1.5, match: ['μακαρον', 'ζυμαρικ', 'pasta', 'spaghetti'] },
  orzo: { el: 'Κριθαράκι', en: 'Orzo', kcal: 371, protein: 13, carb: 75, fat: 1.5, match: ['κριθαρακ', 'orzo'] },
  bulgur: { el: 'Πλιγούρι', en: 'Bulgur', kcal: 342, protein: 12.3, carb: 76, fat: 1.3, match: ['πλιγουρ', 'bulgur'] },
  oats: { el: 'Βρώμη', en: 'Oats', kcal: 379, protein: 13, carb: 68, fat: 6.5, match: ['βρωμη', 'oat'] },
  flour: { el: 'Αλεύρι', en: 'Flour', kcal: 364, protein: 10, carb: 76, fat: 1 },
  semolina: { el: 'Σιμιγδάλι', en: 'Semolina', kcal: 360, protein: 12.7, carb: 73, fat: 1 },
  cornflour: { el: 'Κορν φλάουρ', en: 'Cornflour', kcal: 381, protein: 0, carb: 91, fat: 0 },
  wholeBread: { el: 'Ψωμί ολικής άλεσης', en: 'Wholemeal bread', kcal: 247, protein: 9.4, carb: 41, fat: 3.4, match: ['ψωμι', 'bread', 'τοστ'] },
  barleyRusk: { el: 'Κριθαρένιο παξιμάδι', en: 'Barley rusk', kcal: 380, protein: 11, carb: 72, fat: 4, match: ['παξιμαδ', 'ντακο', 'rusk'] },
  chickenBreast: { el: 'Στήθος κοτόπουλου', en: 'Chicken breast', kcal: 120, protein: 22.5, carb: 0, fat: 2.6, match: ['κοτοπουλ', 'chicken'], withEl: 'κοτόπουλο' },
  chickenThigh: { el: 'Μπούτι κοτόπουλου, φιλέτο', en: 'Chicken thigh fillet', kcal: 121, protein: 19.7, carb: 0, fat: 4.1, match: ['κοτοπουλ', 'chicken'], withEl: 'κοτόπουλο' },
  beefStew: { el: 'Μοσχάρι για κατσαρόλα', en: 'Stewing beef', kcal: 170, protein: 20, carb: 0, fat: 10, match: ['μοσχαρ', 'beef'], withEl: 'μοσχάρι' },
  beefMince: { el: 'Κιμάς μοσχαρίσιος', en: 'Minced beef', kcal: 200, protein: 19.5, carb: 0, fat: 13.5, match: ['κιμα', 'μπιφτεκ', 'mince', 'burger'], withEl: 'κιμά' },
  porkLoin: { el: 'Χοιρινό ψαρονέφρι', en: 'Pork tenderloin', kcal: 143, protein: 21, carb: 0, fat: 6, match: ['χοιριν', 'pork'], withEl: 'χοιρινό' },
  salmon: { el: 'Σολομός', en: 'Salmon', kcal: 208, protein: 20, carb: 0, fat: 13, match: ['σολομ', 'salmon'], withEl: 'σολομό' },
  seaBream: { el: 'Τσιπούρα, φιλέτο', en: 'Sea bream fillet', kcal: 160, protein: 19.5, carb: 0, fat: 9, match: ['τσιπουρ', 'λαβρακ', 'bream', 'bass'], withEl: 'τσιπούρα' },
  cod: { el: 'Μπακαλιάρος, φιλέτο', en: 'Cod fillet', kcal: 82, protein: 18, carb: 0, fat: 0.7, match: ['μπακαλιαρ', 'cod'], withEl: 'μπακαλιάρο' },
  shrimp: { el: 'Γαρίδες', en: 'Prawns', kcal: 85, protein: 20, carb: 0, fat: 0.5, match: ['γαριδ', 'prawn', 'shrimp'] },
  tuna: { el: 'Τόνος σε νερό', en: 'Tuna in water', kcal: 86, protein: 19, carb: 0, fat: 1, match: ['τονο', 'tuna'], withEl: 'τόνο' },
  egg: { el: 'Αυγό', en: 'Egg', kcal: 143, protein: 12.6, carb: 0.7, fat: 9.5, match: ['αυγ', 'ομελετ', 'egg', 'omelet'], withEl: 'αυγά' },
  feta: { el: 'Φέτα', en: 'Feta', kcal: 264, protein: 14.2, carb: 4.1, fat: 21.3, match: ['φετα', 'feta'] },
  yogurt: { el: 'Στραγγιστό γιαούρτι 2%', en: 'Strained yogurt 2%', kcal: 70, protein: 9, carb: 4, fat: 2, match: ['γιαουρτ', 'yogurt', 'yoghurt'], withEl: 'γιαούρτι' },
  milk: { el: 'Γάλα ελαφρύ', en: 'Semi-skimmed milk', kcal: 47, protein: 3.3, carb: 4.8, fat: 1.6, match: ['γαλα', 'milk'] },
  halloumi: { el: 'Χαλούμι', en: 'Halloumi', kcal: 321, protein: 21, carb: 2.5, fat: 25, match: ['χαλουμ', 'halloumi'] },
  graviera: { el: 'Γραβιέρα', en: 'Graviera', kcal: 396, protein: 26, carb: 1, fat: 32 },
  anthotyro: { el: 'Ανθότυρο', en: 'Anthotyro', kcal: 194, protein: 16, carb: 3, fat: 13, match: ['ανθοτυρ', 'cottage', 'ρικοτα'] },
  honey: { el: 'Μέλι', en: 'Honey', kcal: 304, protein: 0.3, carb: 82, fat: 0 },
  sugar: { el: 'Ζάχαρη', en: 'Sugar', kcal: 387, protein: 0, carb: 100, fat: 0 },
  walnuts: { el: 'Καρύδια', en: 'Walnuts', kcal: 654, protein: 15, carb: 14, fat: 65, match: ['καρυδ', 'walnut'] },
  almonds: { el: 'Αμύγδαλα', en: 'Almonds', kcal: 579, protein: 21, carb: 22, fat: 50, match: ['αμυγδαλ', 'almond'] },
  tahini: { el: 'Ταχίνι', en: 'Tahini', kcal: 595, protein: 17, carb: 21, fat: 54, match: ['ταχιν', 'tahini'] },
  peanutButter: { el: 'Φυστικοβούτυρο', en: 'Peanut butter', kcal: 588, protein: 25, carb: 20, fat: 50, match: ['φυστικοβουτυρ', 'peanut butter'] },
  cocoa: { el: 'Κακάο', en: 'Cocoa', kcal: 228, protein: 20, carb: 58, fat: 14 },
  darkChocolate: { el: 'Σοκολάτα 70%', en: 'Dark chocolate 70%', kcal: 598, protein: 7.8, carb: 46, fat: 43, match: ['σοκολατ', 'chocolate'] },
} satisfies Record<string, Ingredient>;

/**
 * Follows the table by itself: a new row adds its key here, and removing one turns each typed use
 * of that key into a compile error.
 */
export type IngredientKey = keyof typeof ROWS;

/**
 * The same object as `ROWS`, not a copy. The wider row type is what lets `withEl` or `match` be
 * read by any key, since the exact type of a row such as `honey` has neither field. `Readonly`
 * keeps a row from being replaced at compile time, but does not cover the fields within it.
 */
export const INGREDIENTS: Readonly<Record<IngredientKey, Ingredient>> = ROWS;
