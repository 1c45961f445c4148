/*
 * Builds the seed rows for meat dishes, from oven trays and stews to grilled skewers, wraps and
 * cured pork. Energy and macros are per 100 g and grams is the usual plate, so moussaka is 168 ×
 * 3.5 = 588 kcal. No row overrides the table's data type, which makes them all dishes, louza
 * included. The slug ties a row to the rest: the food's id is derived from it, greekCatalog.ts
 * orders by it and greekMicros.ts is keyed by it, so a rename has to be carried through those
 * places.
 */
import { seedFoods } from '../seed';

/**
 * These phrases lead to the makaronia-kima row, whose English name, 'Spaghetti with meat sauce',
 * does not contain 'bolognese'. A food's English and Greek names become aliases without being
 * listed, so a list like this is for other wordings.
 */
const ALIASES = {
  makaroniaKima: ['spaghetti bolognese', 'pasta with mince', 'makaronia me kima', 'μπολονέζ'],
};

/**
 * Short aliases decide which portion a vague request gets. 'souvlaki' alone belongs to the skewer,
 * 215 kcal for 100 g, while the wrap lists only longer phrases and comes to 205 × 2.8 = 574 kcal.
 * 'gyros' alone, in contrast, means the pita. Gemista with mince is a separate row from the
 * rice-filled gemista in the vegetable table and takes none of its aliases, such as 'stuffed
 * vegetables'. A rough check for new rows is 4 kcal per gram of protein and carbohydrate and 9 per
 * gram of fat: moussaka gives 166.5 against the stated 168.
 */
export const MEAT_DISHES = seedFoods({ tags: ['greek'], dataType: 'dish' }, [
  { slug: 'moussaka', nameEn: 'Moussaka', nameEl: 'Μουσακάς', kcal: 168, p: 8.4, c: 9.6, f: 10.5, grams: 350, tags: ['taverna', 'oven'], aliases: ['musaka', 'mousaka'] },
  { slug: 'pastitsio', nameEn: 'Pastitsio', nameEl: 'Παστίτσιο', kcal: 185, p: 9.5, c: 15.5, f: 9.4, grams: 350, tags: ['taverna', 'oven'], aliases: ['pastichio'] },
  { slug: 'papoutsakia', nameEn: 'Papoutsakia', nameEl: 'Παπουτσάκια', kcal: 135, p: 6.5, c: 6.8, f: 9.2, grams: 350, tags: ['oven'], aliases: ['stuffed eggplant', 'stuffed aubergine', 'μελιτζάνες παπουτσάκια'] },
  { slug: 'youvetsi', nameEn: 'Youvetsi (beef with orzo)', nameEl: 'Γιουβέτσι', kcal: 155, p: 10.5, c: 14.5, f: 6, grams: 400, tags: ['oven', 'stew'] },
  { slug: 'kleftiko', nameEn: 'Lamb kleftiko', nameEl: 'Αρνί κλέφτικο', kcal: 190, p: 15.5, c: 6.5, f: 11.3, grams: 350, tags: ['oven'] },
  { slug: 'arnaki-lemonato', nameEn: 'Lemon roast lamb', nameEl: 'Αρνάκι λεμονάτο', kcal: 225, p: 21, c: 1.5, f: 15, grams: 250, tags: ['oven'] },
  { slug: 'mpouti-kotopoulo', nameEn: 'Roast chicken leg', nameEl: 'Μπούτι κοτόπουλο', kcal: 213, p: 24, c: 0, f: 13, grams: 200, tags: ['oven'], aliases: ['chicken thigh', 'roast chicken', 'κοτόπουλο ψητό', 'κοτόπουλο φούρνου'] },
  { slug: 'stifado', nameEn: 'Beef stifado', nameEl: 'Μοσχάρι στιφάδο', kcal: 135, p: 11.5, c: 6.5, f: 7, grams: 350, tags: ['stew'] },
  { slug: 'kokkinisto', nameEn: 'Beef kokkinisto', nameEl: 'Μοσχάρι κοκκινιστό', kcal: 160, p: 16, c: 3.5, f: 9, grams: 300, tags: ['stew'], aliases: ['beef stew', 'beef in tomato sauce', 'κοκκινιστό'] },
  { slug: 'soutzoukakia', nameEn: 'Soutzoukakia', nameEl: 'Σουτζουκάκια', kcal: 185, p: 11.5, c: 8, f: 11.9, grams: 250, tags: ['home'] },
  { slug: 'makaronia-kima', nameEn: 'Spaghetti with meat sauce', nameEl: 'Μακαρόνια με κιμά', kcal: 160, p: 8.2, c: 18.5, f: 5.8, grams: 400, tags: ['home'], aliases: ALIASES.makaroniaKima },
  { slug: 'gemista-kima', nameEn: 'Gemista with mince', nameEl: 'Γεμιστά με κιμά', kcal: 130, p: 5.5, c: 11, f: 7.1, grams: 400, tags: ['home'] },
  { slug: 'kolokithakia-gemista-kima', nameEn: 'Stuffed courgettes with mince', nameEl: 'Κολοκυθάκια γεμιστά με κιμά', kcal: 105, p: 5.8, c: 7, f: 6, grams: 380, tags: ['home'] },
  { slug: 'keftedes', nameEn: 'Keftedes', nameEl: 'Κεφτέδες', kcal: 255, p: 16.5, c: 10.5, f: 16.3, grams: 150, tags: ['meze'], aliases: ['meatballs', 'keftedakia', 'κεφτεδάκια'] },
  { slug: 'souvlaki-pork', nameEn: 'Pork souvlaki', nameEl: 'Σουβλάκι χοιρινό', kcal: 215, p: 26, c: 1, f: 12, grams: 100, tags: ['grill'], aliases: ['souvlaki', 'pork skewer', 'kalamaki', 'σουβλάκι', 'καλαμάκι', 'καλαμάκι χοιρινό'] },
  { slug: 'souvlaki-pita', nameEn: 'Souvlaki pita', nameEl: 'Σουβλάκι πίτα', kcal: 205, p: 11.5, c: 22, f: 7.8, grams: 280, tags: ['grill', 'handheld'], aliases: ['souvlaki wrap', 'πίτα καλαμάκι', 'πίτα σουβλάκι', 'σουβλάκι τυλιχτό'] },
  {
    slug: 'gyros-pita',
    nameEn: 'Gyros pita',
    nameEl: 'Πίτα γύρος',
    kcal: 235,
    p: 11,
    c: 21,
    f: 11.8,
    grams: 300,
    tags: ['street', 'handheld'],
    aliases: ['gyros', 'gyro', 'gyros wrap', 'pork gyros pita', 'γύρος', 'πιτόγυρο', 'πίτα γύρος χοιρινός'],
  },
  { slug: 'paidakia', nameEn: 'Grilled lamb chops', nameEl: 'Παϊδάκια αρνίσια', kcal: 305, p: 24.5, c: 0.3, f: 22.9, grams: 200, tags: ['grill'] },
  { slug: 'choriatiko-loukaniko', nameEn: 'Village sausage', nameEl: 'Χωριάτικο λουκάνικο', kcal: 320, p: 16, c: 2, f: 27.5, grams: 120, tags: ['grill', 'meze'] },
  { slug: 'louza', nameEn: 'Louza (cured pork)', nameEl: 'Λούζα', kcal: 220, p: 33, c: 1, f: 9.3, grams: 30, tags: ['meze'] },
]);
