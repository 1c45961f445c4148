/*
 * Builds the café's part of the catalog from two tables, one of drinks and one of breads, toasts
 * and pastries, and joins them into one list. The nutrition figures are per 100 g, while `grams`
 * is the usual serving, so a serving's energy has to be worked out from both: a toast of 180 g at
 * 248 kcal comes to about 446 kcal. What a whole table shares, its tags and data type, is stated
 * once in the first argument of `seedFoods`, and a row adds what is particular to it.
 */
import type { Food } from '../food';
import { seedFoods } from './seed';

/**
 * The longer alias lists, kept apart so that the rows below stay readable. An alias isn't unique:
 * the three breads share "ψωμί", "psomi" and "bread", and the three bougatsas share "μπουγάτσα"
 * and "bougatsa", so a lookup by such a word has to expect several foods. Spellings without
 * accents and in Latin letters stand beside the accented Greek ones.
 */
const ALIASES = {
  toast: [
    'cafe toast',
    'τοστ καφέ',
    'ham cheese toast',
    'ham and cheese toast',
    'toast with ham and cheese',
    'cheese toast',
    'toast with cheese',
    'τοστ τυρί',
    'τοστ με τυρί',
    'τοστ ζαμπόν',
    'τοστ ζαμπόν τυρί',
    'τοστ με ζαμπόν και τυρί',
    'τοστ με τυρί και ζαμπόν',
    'sandwich toast',
  ],
  toastVillage: ['χωριάτικο τοστ', 'horiatiko toast', 'toast village bread'],
  breadVillage: ['ψωμί', 'psomi', 'bread', 'village bread', 'χωριάτικο ψωμί', 'horiatiko psomi', 'horiatiko bread', 'χωριατικο'],
  breadWhite: ['ψωμί', 'psomi', 'bread', 'άσπρο ψωμί', 'aspro psomi', 'white loaf', 'ψωμί λευκό', 'aspro bread'],
  breadWholewheat: ['ψωμί', 'psomi', 'bread', 'wholewheat bread', 'wholemeal bread', 'ολικής άλεσης', 'ψωμί ολικής άλεσης', 'brown bread', 'whole wheat'],
  bougatsaKima: ['μπουγάτσα', 'bougatsa', 'μπουγατσα κιμα', 'bougatsa kima', 'bougatsa mince', 'meat bougatsa', 'μπουγάτσα με κιμά', 'kima bougatsa'],
  bougatsaKrema: ['μπουγάτσα', 'bougatsa', 'μπουγατσα κρεμα', 'bougatsa krema', 'bougatsa cream', 'custard bougatsa', 'sweet bougatsa', 'μπουγάτσα με κρέμα'],
  bougatsaTyri: ['μπουγάτσα', 'bougatsa', 'μπουγατσα τυρι', 'bougatsa tyri', 'bougatsa cheese', 'cheese bougatsa', 'μπουγάτσα με τυρί'],
};

/**
 * The figures don't grow with the cup: a single and a double espresso have the same 9 kcal per 100
 * g and differ in `grams`, 30 against 60, so the double comes to 5.4 kcal and the single to 2.7. A
 * bare word is given to one drink of this table, "freddo" to the freddo espresso and "coffee" to
 * the filter coffee. The frappe at 38 kcal and the plain one at 4 are separate foods, because a
 * larger or smaller serving couldn't express that difference.
 */
const DRINKS = seedFoods({ tags: ['greek', 'cafe', 'drink'], dataType: 'ingredient' }, [
  { slug: 'cafe-freddo-espresso', nameEn: 'Freddo espresso', nameEl: 'Φρέντο εσπρέσο', kcal: 9, p: 0.5, c: 1.6, f: 0.2, grams: 200, tags: ['coffee'], aliases: ['freddo', 'φρέντο', 'φρεντο εσπρεσο', 'iced espresso', 'freddo espresso ice'] },
  { slug: 'cafe-freddo-cappuccino', nameEn: 'Freddo cappuccino', nameEl: 'Φρέντο καπουτσίνο', kcal: 32, p: 1.6, c: 2.8, f: 1.6, grams: 250, tags: ['coffee'], aliases: ['φρέντο καπουτσινο', 'iced cappuccino', 'freddo capuccino'] },
  { slug: 'cafe-cappuccino', nameEn: 'Cappuccino', nameEl: 'Καπουτσίνο', kcal: 42, p: 2.2, c: 3.4, f: 2.2, grams: 180, tags: ['coffee'], aliases: ['capuccino', 'kapoutsino', 'καπουτσινο', 'hot cappuccino'] },
  { slug: 'cafe-espresso', nameEn: 'Espresso', nameEl: 'Εσπρέσο', kcal: 9, p: 0.1, c: 1.7, f: 0.2, grams: 30, tags: ['coffee'], aliases: ['espresso shot', 'εσπρεσο', 'single espresso'] },
  { slug: 'cafe-double-espresso', nameEn: 'Double espresso', nameEl: 'Διπλός εσπρέσο', kcal: 9, p: 0.1, c: 1.7, f: 0.2, grams: 60, tags: ['coffee'], aliases: ['espresso doppio', 'διπλο εσπρεσο', 'double shot'] },
  { slug: 'cafe-filter-coffee', nameEn: 'Filter coffee', nameEl: 'Καφές φίλτρου', kcal: 2, p: 0.1, c: 0, f: 0, grams: 200, tags: ['coffee'], aliases: ['coffee', 'filtered coffee', 'φιλτρου καφες', 'drip coffee', 'american filter'] },
  { slug: 'cafe-americano', nameEn: 'Americano', nameEl: 'Αμερικάνο', kcal: 3, p: 0.1, c: 0.4, f: 0, grams: 200, tags: ['coffee'], aliases: ['lungo', 'espresso water', 'αμερικανο'] },
  { slug: 'cafe-latte', nameEn: 'Latte', nameEl: 'Λάτε', kcal: 45, p: 2.4, c: 4.2, f: 2.2, grams: 240, tags: ['coffee'], aliases: ['cafe latte', 'caffè latte', 'λατε', 'latte macchiato'] },
  { slug: 'cafe-tea', nameEn: 'Tea', nameEl: 'Τσάι', kcal: 1, p: 0, c: 0.2, f: 0, grams: 200, tags: ['tea'], aliases: ['black tea', 'hot tea', 'τσαι', 'tsai', 'τσάι μαύρο'] },
  { slug: 'cafe-chamomile', nameEn: 'Chamomile tea', nameEl: 'Χαμομήλι', kcal: 1, p: 0, c: 0.2, f: 0, grams: 200, tags: ['tea'], aliases: ['chamomile', 'camomile', 'χαμομηλι', 'herbal tea'] },
  { slug: 'cafe-frappe', nameEn: 'Frappe', nameEl: 'Φραπέ', kcal: 38, p: 1.2, c: 5.4, f: 1.1, grams: 250, tags: ['coffee'], aliases: ['frappé', 'greek frappe', 'φραπε', 'nescafe frappe'] },
  { slug: 'cafe-frappe-plain', nameEn: 'Plain frappe', nameEl: 'Φραπέ σκέτος', kcal: 4, p: 0.2, c: 0.6, f: 0, grams: 250, tags: ['coffee'], aliases: ['φραπε χωρις γαλα', 'black frappe', 'frappe no milk'] },
  { slug: 'cafe-hot-chocolate', nameEn: 'Hot chocolate', nameEl: 'Σοκολάτα ρόφημα', kcal: 76, p: 3.2, c: 10, f: 2.4, grams: 220, aliases: ['hot cocoa', 'σοκολατα ζεστη', 'chocolate drink'] },
  { slug: 'cafe-nescafe', nameEn: 'Nescafe', nameEl: 'Νεσκαφέ', kcal: 4, p: 0.2, c: 0.6, f: 0, grams: 200, tags: ['coffee'], aliases: ['instant coffee', 'νεσκαφε', 'nescafé'] },
]);

/**
 * A table of its own because its data type is "dish" and it must not take the "drink" tag. The
 * type holds for plain bread too, as it is set for the whole table. Compare foods by serving and
 * not by the per 100 g figure alone: the village toast is denser than the ordinary one, 268
 * against 248 kcal, yet its 160 g come to about 429 kcal and the other's 180 g to about 446.
 */
const BAKERY = seedFoods({ tags: ['greek', 'cafe'], dataType: 'dish' }, [
  { slug: 'cafe-toast', nameEn: 'Toast', nameEl: 'Τοστ', kcal: 248, p: 12, c: 24, f: 11, grams: 180, tags: ['toast', 'handheld', 'bakery'], aliases: ALIASES.toast },
  { slug: 'cafe-toast-village', nameEn: 'Village bread toast', nameEl: 'Τοστ χωριάτικο', kcal: 268, p: 11, c: 28, f: 12, grams: 160, tags: ['toast', 'handheld', 'bakery', 'bread'], aliases: ALIASES.toastVillage },
  { slug: 'cafe-toast-turkey', nameEn: 'Turkey cheese toast', nameEl: 'Τοστ γαλοπούλα τυρί', kcal: 232, p: 14, c: 23, f: 9, grams: 180, tags: ['toast', 'handheld', 'bakery'], aliases: ['τοστ γαλοπουλα', 'turkey toast', 'galopoula toast'] },
  { slug: 'cafe-bread-village', nameEn: 'Bakery village bread', nameEl: 'Ψωμί χωριάτικο', kcal: 262, p: 8.8, c: 49, f: 3.2, grams: 80, tags: ['bread', 'bakery'], aliases: ALIASES.breadVillage },
  { slug: 'cafe-bread-white', nameEn: 'White bread', nameEl: 'Λευκό ψωμί', kcal: 265, p: 8, c: 51, f: 3, grams: 70, tags: ['bread', 'bakery'], aliases: ALIASES.breadWhite },
  { slug: 'cafe-bread-wholewheat', nameEn: 'Whole wheat bread', nameEl: 'Ψωμί ολικής', kcal: 247, p: 9.4, c: 43, f: 3.4, grams: 70, tags: ['bread', 'bakery'], aliases: ALIASES.breadWholewheat },
  { slug: 'cafe-bougatsa-kima', nameEn: 'Bougatsa with mince', nameEl: 'Μπουγάτσα κιμά', kcal: 248, p: 12.4, c: 22, f: 12.6, grams: 180, tags: ['phyllo', 'bakery', 'pie', 'breakfast'], aliases: ALIASES.bougatsaKima },
  { slug: 'cafe-bougatsa-krema', nameEn: 'Bougatsa with cream', nameEl: 'Μπουγάτσα κρέμα', kcal: 278, p: 6.2, c: 36, f: 12.2, grams: 180, tags: ['phyllo', 'bakery', 'pie', 'breakfast', 'dessert'], aliases: ALIASES.bougatsaKrema },
  { slug: 'cafe-bougatsa-tyri', nameEn: 'Bougatsa with cheese', nameEl: 'Μπουγάτσα τυρί', kcal: 292, p: 9.6, c: 24, f: 17.8, grams: 180, tags: ['phyllo', 'bakery', 'pie', 'breakfast'], aliases: ALIASES.bougatsaTyri },
  { slug: 'cafe-croissant', nameEn: 'Croissant', nameEl: 'Κρουασάν', kcal: 406, p: 8.2, c: 45, f: 21, grams: 70, tags: ['bakery', 'breakfast'], aliases: ['bakery croissant', 'butter croissant', 'κρουασαν φούρνου', 'κρουασαν'] },
  { slug: 'cafe-koulouri', nameEn: 'Koulouri', nameEl: 'Κουλούρι Θεσσαλονίκης', kcal: 310, p: 10, c: 56, f: 5.2, grams: 90, tags: ['bakery', 'bread', 'breakfast'], aliases: ['koulouri thessalonikis', 'sesame bagel', 'κουλουρι', 'simit'] },
  { slug: 'cafe-milopita', nameEn: 'Apple pie', nameEl: 'Μηλόπιτα', kcal: 268, p: 3.8, c: 38, f: 11.4, grams: 140, tags: ['bakery', 'pie', 'dessert'], aliases: ['milopita', 'μηλοπιτα', 'apple tart'] },
]);

/**
 * Drinks come first, then the bakery, each in the order of its rows. The list is built once, when
 * the module loads, and its importers share the same food objects; `readonly` guards the array and
 * not the foods in it, so copy a food before changing it.
 */
export const CAFE_BAKERY_FOODS: readonly Food[] = [...DRINKS, ...BAKERY];
