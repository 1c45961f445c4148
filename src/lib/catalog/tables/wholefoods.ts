/*
 * Holds a fixed table of foods with their English and Greek names, nutrients, usual serving and
 * other search words. It is plain data: nothing here computes, looks up or changes a row. Each row
 * follows one row type, so the compiler catches a missing required figure or a misspelt field. A
 * reader scales the per-100 g figures by the serving: an apple has 52 kcal per 100 g and weighs
 * 150 g, which makes 52 × 150 / 100 = 78 kcal. The import is of a type alone, so it leaves no
 * dependency at run time.
 */
import type { PictureKind } from '../kinds/pictureKind';

/** A raw or plainly cooked food. Nutrients are per 100 g; `grams` is a usual serving. */
export interface Wholefood {
  /**
   * Differs in every row. It often tells the state that the figures hold for, which the display
   * names mostly leave out: "Potato" is `potato-boiled` and "Sardines" is `sardines-tinned`. The
   * same food in another state has other figures, so it needs a row and a slug of its own.
   */
  slug: string;
  nameEn: string;
  /**
   * Written with its accents, as it is to be shown. Lower-casing doesn't remove them: "Μήλο"
   * becomes "μήλο", not "μηλο", which is why many rows repeat the bare form among the aliases.
   */
  nameEl: string;
  /**
   * A figure in its own right, not the sum of the macronutrients. For the apple, 4 × 0.3 + 4 ×
   * 13.8 + 9 × 0.2 gives 58.2, while the row says 52. Working it out again from the other fields
   * would therefore change the table.
   */
  kcal: number;
  /**
   * In grams per 100 g, like the other nutrients but `kcal`. A 200 g beef steak at 30 thus holds
   * 60 g of protein.
   */
  protein: number;
  /**
   * Required even where there is none: the meat rows say 0, so a sum over rows needs no check for
   * a missing value.
   */
  carb: number;
  fat: number;
  /**
   * Absent means that the row gives no figure, as for watermelon. That is `undefined` and not 0,
   * and arithmetic on it yields NaN, so a reader has to choose a fallback. Where it is given it
   * stays below `carb`, such as 6.5 against 11.9 for raspberries.
   */
  fiber?: number;
  /**
   * Given for the orange juice alone, 8.4 of its 10.4 g of carbohydrate. A total of sugars over
   * several foods is incomplete unless it allows for the rows without a figure.
   */
  sugars?: number;
  /**
   * The weight of one serving, and not the base of the nutrients. Changing it leaves the per-100 g
   * figures as they are but moves what a serving comes to: watermelon at 250 g has 30 × 2.5 = 75
   * kcal.
   */
  grams: number;
  /**
   * The fruit rows and the juice set it, and so does the sweet potato with "vegetables". The other
   * vegetables, the meat and fish, and the pulses and grains leave it out, so whoever picks a
   * picture must cope with `undefined`.
   */
  kind?: PictureKind;
  /**
   * Further words for the same food: unaccented Greek, plurals, and other English names such as
   * "eggplant" for the aubergine. No alias stands in two rows, so a word points to one food; keep
   * that in mind before adding a broad one. Rows without extra words omit the field instead of
   * giving an empty list.
   */
  aliases?: readonly string[];
}

/**
 * Has to stand above the table, which reads it while the module loads; below it, the access would
 * throw. The row takes this very array and not a copy, so a change to the list would show in the
 * row too. Both the accented and the bare Greek spelling are listed.
 */
const ALIASES = {
  orangeJuice: ['orange juice', 'χυμός πορτοκάλι', 'χυμος πορτοκαλι', 'fresh orange juice', 'φυσικός χυμός'],
};

/**
 * `readonly` stops the compiler from accepting a push or a sort, but nothing is frozen at run time
 * and the fields of a row stay writable. All importers share these objects, so copy a row before
 * altering it. Rows are grouped by the headings below, and the group is not recorded in the row
 * itself.
 */
export const WHOLEFOODS: readonly Wholefood[] = [
  // Fruit
  { slug: 'avocado', nameEn: 'Avocado', nameEl: 'Αβοκάντο', kcal: 160, protein: 2, carb: 8.5, fat: 14.7, fiber: 6.7, grams: 100, kind: 'fruit', aliases: ['αβοκαντο'] },
  { slug: 'apple-raw', nameEn: 'Apple', nameEl: 'Μήλο', kcal: 52, protein: 0.3, carb: 13.8, fat: 0.2, fiber: 2.4, grams: 150, kind: 'fruit', aliases: ['μηλο'] },
  { slug: 'orange-raw', nameEn: 'Orange', nameEl: 'Πορτοκάλι', kcal: 47, protein: 0.9, carb: 11.8, fat: 0.1, fiber: 2.4, grams: 150, kind: 'fruit', aliases: ['πορτοκαλι'] },
  { slug: 'pear-raw', nameEn: 'Pear', nameEl: 'Αχλάδι', kcal: 57, protein: 0.4, carb: 15.2, fat: 0.1, fiber: 3.1, grams: 150, kind: 'fruit' },
  { slug: 'peach-raw', nameEn: 'Peach', nameEl: 'Ροδάκινο', kcal: 39, protein: 0.9, carb: 9.5, fat: 0.3, fiber: 1.5, grams: 150, kind: 'fruit' },
  { slug: 'watermelon-raw', nameEn: 'Watermelon', nameEl: 'Καρπούζι', kcal: 30, protein: 0.6, carb: 7.6, fat: 0.2, grams: 250, kind: 'fruit' },
  { slug: 'melon-raw', nameEn: 'Melon', nameEl: 'Πεπόνι', kcal: 34, protein: 0.8, carb: 8.2, fat: 0.2, grams: 200, kind: 'fruit' },
  { slug: 'grapes-raw', nameEn: 'Grapes', nameEl: 'Σταφύλι', kcal: 69, protein: 0.7, carb: 18.1, fat: 0.2, grams: 120, kind: 'fruit' },
  { slug: 'strawberries-raw', nameEn: 'Strawberries', nameEl: 'Φράουλες', kcal: 32, protein: 0.7, carb: 7.7, fat: 0.3, fiber: 2, grams: 120, kind: 'fruit' },
  { slug: 'pineapple-raw', nameEn: 'Pineapple', nameEl: 'Ανανάς', kcal: 50, protein: 0.5, carb: 13.1, fat: 0.1, fiber: 1.4, grams: 150, kind: 'fruit', aliases: ['ανανας', 'fresh pineapple', 'φρέσκος ανανάς'] },
  { slug: 'mango-raw', nameEn: 'Mango', nameEl: 'Μάνγκο', kcal: 60, protein: 0.8, carb: 15, fat: 0.4, fiber: 1.6, grams: 150, kind: 'fruit', aliases: ['μανγκο', 'μάνγκο φρέσκο'] },
  { slug: 'kiwi-raw', nameEn: 'Kiwi', nameEl: 'Ακτινίδιο', kcal: 61, protein: 1.1, carb: 14.7, fat: 0.5, fiber: 3, grams: 75, kind: 'fruit', aliases: ['ακτινιδιο', 'kiwifruit', 'κίουι'] },
  { slug: 'apricot-raw', nameEn: 'Apricots', nameEl: 'Βερίκοκα', kcal: 48, protein: 1.4, carb: 11.1, fat: 0.4, fiber: 2, grams: 100, kind: 'fruit', aliases: ['apricot', 'βερικοκο', 'βερίκοκο'] },
  { slug: 'cherries-raw', nameEn: 'Cherries', nameEl: 'Κεράσια', kcal: 63, protein: 1.1, carb: 16, fat: 0.2, fiber: 2.1, grams: 120, kind: 'fruit', aliases: ['cherry', 'κερασι', 'κεράσι'] },
  { slug: 'sour-cherries-raw', nameEn: 'Sour cherries', nameEl: 'Βύσσινα', kcal: 50, protein: 1, carb: 12.2, fat: 0.3, fiber: 1.6, grams: 100, kind: 'fruit', aliases: ['βυσσινα', 'φρέσκα βύσσινα'] },
  { slug: 'plums-raw', nameEn: 'Plums', nameEl: 'Δαμάσκηνα', kcal: 46, protein: 0.7, carb: 11.4, fat: 0.3, fiber: 1.4, grams: 100, kind: 'fruit', aliases: ['plum', 'δαμασκηνο', 'φρέσκα δαμάσκηνα', 'κορόμηλα'] },
  { slug: 'figs-raw', nameEn: 'Figs', nameEl: 'Σύκα', kcal: 74, protein: 0.8, carb: 19.2, fat: 0.3, fiber: 2.9, grams: 100, kind: 'fruit', aliases: ['fig', 'fresh figs', 'συκο', 'σύκο', 'φρέσκα σύκα'] },
  { slug: 'pomegranate-raw', nameEn: 'Pomegranate', nameEl: 'Ρόδι', kcal: 83, protein: 1.7, carb: 18.7, fat: 1.2, fiber: 4, grams: 100, kind: 'fruit', aliases: ['ροδι', 'pomegranate seeds', 'σπόροι ροδιού'] },
  { slug: 'mandarin-raw', nameEn: 'Mandarin', nameEl: 'Μανταρίνι', kcal: 53, protein: 0.8, carb: 13.3, fat: 0.3, fiber: 1.8, grams: 100, kind: 'fruit', aliases: ['mandarins', 'tangerine', 'clementine', 'μανταρινι', 'κλημεντίνη'] },
  { slug: 'grapefruit-raw', nameEn: 'Grapefruit', nameEl: 'Γκρέιπφρουτ', kcal: 42, protein: 0.8, carb: 10.7, fat: 0.1, fiber: 1.6, grams: 150, kind: 'fruit', aliases: ['γκρειπφρουτ', 'γκρεϊπφρουτ'] },
  { slug: 'nectarine-raw', nameEn: 'Nectarine', nameEl: 'Νεκταρίνι', kcal: 44, protein: 1.1, carb: 10.6, fat: 0.3, fiber: 1.7, grams: 150, kind: 'fruit', aliases: ['nectarines', 'νεκταρινι'] },
  { slug: 'blueberries-raw', nameEn: 'Blueberries', nameEl: 'Μύρτιλα', kcal: 57, protein: 0.7, carb: 14.5, fat: 0.3, fiber: 2.4, grams: 80, kind: 'fruit', aliases: ['blueberry', 'μυρτιλα', 'μύρτιλο'] },
  { slug: 'raspberries-raw', nameEn: 'Raspberries', nameEl: 'Σμέουρα', kcal: 52, protein: 1.2, carb: 11.9, fat: 0.7, fiber: 6.5, grams: 80, kind: 'fruit', aliases: ['raspberry', 'σμεουρα', 'βατόμουρα'] },
  { slug: 'papaya-raw', nameEn: 'Papaya', nameEl: 'Παπάγια', kcal: 43, protein: 0.5, carb: 10.8, fat: 0.3, fiber: 1.7, grams: 150, kind: 'fruit', aliases: ['παπαγια'] },
  { slug: 'persimmon-raw', nameEn: 'Persimmon', nameEl: 'Λωτός', kcal: 70, protein: 0.6, carb: 18.6, fat: 0.2, fiber: 3.6, grams: 150, kind: 'fruit', aliases: ['kaki', 'λωτος', 'λωτοί'] },
  { slug: 'prickly-pear-raw', nameEn: 'Prickly pear', nameEl: 'Φραγκόσυκα', kcal: 41, protein: 0.7, carb: 9.6, fat: 0.5, fiber: 3.6, grams: 100, kind: 'fruit', aliases: ['φραγκοσυκα', 'φραγκόσυκο'] },
  { slug: 'lemon-raw', nameEn: 'Lemon', nameEl: 'Λεμόνι', kcal: 29, protein: 1.1, carb: 9.3, fat: 0.3, fiber: 2.8, grams: 50, kind: 'fruit', aliases: ['λεμονι', 'lemons', 'λεμόνια'] },
  { slug: 'loquat-raw', nameEn: 'Loquats', nameEl: 'Μούσμουλα', kcal: 47, protein: 0.4, carb: 12.1, fat: 0.2, fiber: 1.7, grams: 100, kind: 'fruit', aliases: ['loquat', 'μουσμουλα'] },

  // Vegetables
  { slug: 'cucumber-raw', nameEn: 'Cucumber', nameEl: 'Αγγούρι', kcal: 15, protein: 0.7, carb: 3.6, fat: 0.1, grams: 100, aliases: ['αγγουρι'] },
  { slug: 'lettuce-raw', nameEn: 'Lettuce', nameEl: 'Μαρούλι', kcal: 15, protein: 1.4, carb: 2.9, fat: 0.2, fiber: 1.3, grams: 60, aliases: ['μαρουλι'] },
  { slug: 'carrot-raw', nameEn: 'Carrot', nameEl: 'Καρότο', kcal: 41, protein: 0.9, carb: 9.6, fat: 0.2, fiber: 2.8, grams: 80, aliases: ['καροτο'] },
  { slug: 'broccoli-cooked', nameEn: 'Broccoli', nameEl: 'Μπρόκολο', kcal: 35, protein: 2.4, carb: 7.2, fat: 0.4, fiber: 3.3, grams: 150, aliases: ['μπροκολο'] },
  { slug: 'spinach-raw', nameEn: 'Spinach', nameEl: 'Σπανάκι', kcal: 23, protein: 2.9, carb: 3.6, fat: 0.4, fiber: 2.2, grams: 100, aliases: ['σπανακι'] },
  { slug: 'cabbage-raw', nameEn: 'Cabbage', nameEl: 'Λάχανο', kcal: 25, protein: 1.3, carb: 5.8, fat: 0.1, fiber: 2.5, grams: 100 },
  { slug: 'aubergine-cooked', nameEn: 'Aubergine', nameEl: 'Μελιτζάνα', kcal: 35, protein: 0.8, carb: 8.7, fat: 0.2, fiber: 2.5, grams: 150, aliases: ['μελιτζανα', 'eggplant'] },
  { slug: 'green-beans-cooked', nameEn: 'Green beans', nameEl: 'Φασολάκια', kcal: 35, protein: 1.9, carb: 7.9, fat: 0.1, fiber: 3.2, grams: 180, aliases: ['φασολάκια βραστά'] },
  { slug: 'peas-cooked', nameEn: 'Peas', nameEl: 'Αρακάς', kcal: 84, protein: 5.4, carb: 15.6, fat: 0.2, fiber: 5.5, grams: 150 },
  { slug: 'beetroot-cooked', nameEn: 'Beetroot', nameEl: 'Παντζάρι', kcal: 44, protein: 1.7, carb: 10, fat: 0.2, fiber: 2, grams: 150 },
  { slug: 'potato-boiled', nameEn: 'Potato', nameEl: 'Πατάτα', kcal: 87, protein: 1.9, carb: 20.1, fat: 0.1, fiber: 1.8, grams: 200, aliases: ['πατατα', 'πατάτες', 'πατάτες βραστές', 'potatoes'] },
  { slug: 'sweet-potato-baked', nameEn: 'Sweet potato', nameEl: 'Γλυκοπατάτα', kcal: 90, protein: 2, carb: 20.7, fat: 0.2, fiber: 3.3, grams: 180, kind: 'vegetables', aliases: ['γλυκιά πατάτα'] },

  // Meat and fish
  { slug: 'beef-steak-grilled', nameEn: 'Beef steak', nameEl: 'Μπριζόλα μοσχαρίσια', kcal: 217, protein: 30, carb: 0, fat: 10.6, grams: 200, aliases: ['steak', 'μπριζολα', 'beef'] },
  { slug: 'pork-chop-grilled', nameEn: 'Pork chop', nameEl: 'Χοιρινή μπριζόλα', kcal: 231, protein: 27, carb: 0, fat: 13.9, grams: 200, aliases: ['pork'] },
  { slug: 'turkey-breast-cooked', nameEn: 'Turkey breast', nameEl: 'Στήθος γαλοπούλας', kcal: 135, protein: 30, carb: 0, fat: 1, grams: 150 },
  { slug: 'minced-beef-cooked', nameEn: 'Minced beef', nameEl: 'Κιμάς μοσχαρίσιος', kcal: 250, protein: 26, carb: 0, fat: 16, grams: 150, aliases: ['κιμας', 'ground beef', 'mince', 'minced meat'] },
  { slug: 'salmon-cooked', nameEn: 'Salmon', nameEl: 'Σολομός', kcal: 208, protein: 20, carb: 0, fat: 13, grams: 180, aliases: ['σολομος'] },
  { slug: 'prawns-cooked', nameEn: 'Prawns', nameEl: 'Γαρίδες', kcal: 99, protein: 24, carb: 0.2, fat: 0.3, grams: 150, aliases: ['γαριδες', 'shrimp'] },
  { slug: 'sardines-tinned', nameEn: 'Sardines', nameEl: 'Σαρδέλες', kcal: 208, protein: 25, carb: 0, fat: 11.5, grams: 100 },

  // Pulses and grains
  { slug: 'lentils-cooked', nameEn: 'Lentils', nameEl: 'Φακές', kcal: 116, protein: 9, carb: 20, fat: 0.4, fiber: 7.9, grams: 200, aliases: ['φακες'] },
  { slug: 'chickpeas-cooked', nameEn: 'Chickpeas', nameEl: 'Ρεβίθια', kcal: 164, protein: 8.9, carb: 27.4, fat: 2.6, fiber: 7.6, grams: 180, aliases: ['ρεβιθια'] },
  { slug: 'white-beans-cooked', nameEn: 'White beans', nameEl: 'Φασόλια', kcal: 139, protein: 9.7, carb: 25, fat: 0.5, fiber: 6.3, grams: 200 },
  { slug: 'brown-rice-cooked', nameEn: 'Brown rice', nameEl: 'Καστανό ρύζι', kcal: 123, protein: 2.7, carb: 25.6, fat: 1, fiber: 1.6, grams: 180 },
  { slug: 'pasta-cooked', nameEn: 'Pasta', nameEl: 'Ζυμαρικά', kcal: 158, protein: 5.8, carb: 31, fat: 0.9, fiber: 1.8, grams: 200, aliases: ['ζυμαρικα', 'μακαρόνια', 'spaghetti'] },

  // Juice
  { slug: 'orange-juice-fresh', nameEn: 'Freshly squeezed orange juice', nameEl: 'Φρεσκοστυμμένος χυμός πορτοκάλι', kcal: 45, protein: 0.7, carb: 10.4, fat: 0.2, sugars: 8.4, grams: 250, kind: 'juice', aliases: ALIASES.orangeJuice },
];
