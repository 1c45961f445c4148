/*
 * Builds the seed rows for savoury pies, fried bread and syrupy or cream-filled sweets. All are
 * dishes by the table's default, and tags such as 'pie' and 'dessert' tell the savoury from the
 * sweet.
 */
import { seedFoods } from '../seed';

/**
 * Cheese pie is written in many ways, so the list holds several Latin transliterations and Greek
 * forms with and without the accent. 'cheese pita' and 'pita tyri' also point here rather than to
 * pita bread, which is a separate row in the basics table.
 */
const ALIASES = {
  tyropita: ['cheese pie', 'τυρόπιτα', 'tyropita', 'tiropita', 'τυτοπιτα', 'tiro pita', 'tyro pita', 'pita tyri', 'τυροπιτα', 'cheese pita'],
};

/**
 * Energy density and portion pull in different directions, so compare plates only after applying
 * grams. Baklava has the highest figure per 100 g, 435 kcal, but its 90 g piece gives about 392,
 * while bougatsa at 278 gives about 500 for 180 g.
 */
export const PASTRIES = seedFoods({ tags: ['greek'], dataType: 'dish' }, [
  { slug: 'spanakopita', nameEn: 'Spanakopita', nameEl: 'Σπανακόπιτα', kcal: 240, p: 6.8, c: 19.5, f: 15.1, grams: 160, tags: ['phyllo', 'pie', 'bakery'], aliases: ['spinach pie', 'spanakopita', 'σπανακόπιτα', 'σπανακοτυρόπιτα'] },
  { slug: 'tyropita', nameEn: 'Tyropita', nameEl: 'Τυρόπιτα', kcal: 298, p: 9.4, c: 21.8, f: 19.2, grams: 140, tags: ['phyllo', 'pie', 'bakery'], aliases: ALIASES.tyropita },
  { slug: 'bougatsa', nameEn: 'Bougatsa', nameEl: 'Μπουγάτσα', kcal: 278, p: 6.2, c: 36, f: 12.2, grams: 180, tags: ['phyllo', 'pie', 'bakery', 'breakfast'] },
  { slug: 'tiganopsomo', nameEn: 'Tiganopsomo (fried bread)', nameEl: 'Τηγανόψωμο', kcal: 330, p: 8.5, c: 38, f: 16, grams: 120, tags: ['fried'] },
  { slug: 'baklava', nameEn: 'Baklava', nameEl: 'Μπακλαβάς', kcal: 435, p: 6.5, c: 50, f: 23.5, grams: 90, tags: ['dessert'] },
  { slug: 'kataifi', nameEn: 'Kataifi', nameEl: 'Κανταΐφι', kcal: 405, p: 5.5, c: 54, f: 18.8, grams: 100, tags: ['dessert'] },
  { slug: 'galaktoboureko', nameEn: 'Galaktoboureko', nameEl: 'Γαλακτομπούρεκο', kcal: 265, p: 4.3, c: 39, f: 10.2, grams: 160, tags: ['dessert'] },
  { slug: 'loukoumades', nameEn: 'Loukoumades', nameEl: 'Λουκουμάδες', kcal: 345, p: 4.2, c: 51, f: 14, grams: 150, tags: ['dessert'] },
]);
