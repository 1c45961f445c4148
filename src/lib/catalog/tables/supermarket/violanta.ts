/*
 * Holds one brand's biscuits as bare rows and turns them into foods served 25 g at a time. The
 * same rows feed AB's list, which serves the whole pack, so each product becomes two foods with
 * one id between them. For that reason the rows keep to what both lists need: the code, the names
 * and the pack weight, which matters to AB alone. Nutrients, tags and aliases are joined on by
 * each side. A product added to the table appears in both lists at once, and a changed slug moves
 * both ids together.
 */
import type { Food } from '../../food';
import { COOKIE } from './profiles';
import { productsOf } from './row';

/** The slugs are AB's product codes: its range lists the same products, under the same ids. */
export const VIOLANTA_PRODUCTS = [
  { slug: 'abp-7235268', nameEn: 'Violanta Bianca Classic Biscuits 150g', nameEl: 'Βιολάντα Μπισκότα Bianca Classic 150g', packGrams: 150 },
  { slug: 'abp-7289736', nameEn: 'Violanta Oat Cookies with Honey 200g', nameEl: 'Βιολάντα Μπισκότα Βρώμης με Μέλι 200g', packGrams: 200 },
  { slug: 'abp-7289773', nameEn: 'Violanta Oat Cookies with Cranberry 200g', nameEl: 'Βιολάντα Μπισκότα Βρώμης με Cranberry 200g', packGrams: 200 },
  { slug: 'abp-7289781', nameEn: 'Violanta Oat Cookies with Dark Chocolate 200g', nameEl: 'Βιολάντα Μπισκότα Βρώμης με Μαύρη Σοκολάτα 200g', packGrams: 200 },
  { slug: 'abp-7301560', nameEn: 'Violanta Full 45 Dark Chocolate Cookies 150g', nameEl: 'Βιολάντα Μπισκότα Full 45 Μαύρη Σοκολάτα 150g', packGrams: 150 },
  { slug: 'abp-7372686', nameEn: 'Violanta Oat Cookies Filled with Yogurt Cream 180g', nameEl: 'Βιολάντα Μπισκότα Βρώμης Γεμιστά με Κρέμα Γιαουρτιού 180g', packGrams: 180 },
  { slug: 'abp-7372695', nameEn: 'Violanta Oat Cookies Filled with Chocolate Cream 180g', nameEl: 'Βιολάντα Μπισκότα Βρώμης Γεμιστά με Σοκολάτα 180g', packGrams: 180 },
  { slug: 'abp-7485186', nameEn: 'Violanta Bran Biscuits with Dark Chocolate 170g', nameEl: 'Βιολάντα Μπισκότα Πίτουρου με Μαύρη Σοκολάτα 170g', packGrams: 170 },
  { slug: 'abp-7485205', nameEn: 'Violanta Bran Biscuits with Tahini 170g', nameEl: 'Βιολάντα Μπισκότα Πίτουρου με Ταχίνι 170g', packGrams: 170 },
  { slug: 'abp-7541989', nameEn: 'Violanta Protein Cookies with Chocolate 150g', nameEl: 'Βιολάντα Μπισκότα Πρωτεΐνης με Σοκολάτα 150g', packGrams: 150 },
  { slug: 'abp-7542053', nameEn: 'Violanta Protein Cookies with Peanut Butter 150g', nameEl: 'Βιολάντα Μπισκότα Πρωτεΐνης με Φυστικοβούτυρο 150g', packGrams: 150 },
  { slug: 'abp-7563797', nameEn: 'Violanta Oat Cookies Dark Chocolate Sugar Free 200g', nameEl: 'Βιολάντα Μπισκότα Βρώμης με Μαύρη Σοκολάτα Χωρίς Ζάχαρη 200g', packGrams: 200 },
  { slug: 'abp-7563927', nameEn: 'Violanta Zero Cookies Cocoa & Dark Chocolate Sugar Free 170g', nameEl: 'Βιολάντα Zero Μπισκότα Κακάο & Μαύρη Σοκολάτα Χωρίς Ζάχαρη 170g', packGrams: 170 },
  { slug: 'abp-7563961', nameEn: 'Violanta Zero Cookies Vanilla & Dark Chocolate Sugar Free 170g', nameEl: 'Βιολάντα Zero Μπισκότα Βανίλια & Μαύρη Σοκολάτα Χωρίς Ζάχαρη 170g', packGrams: 170 },
  { slug: 'abp-7581853', nameEn: 'Violanta Digestive Biscuits 0% Sugar 220g', nameEl: 'Βιολάντα Μπισκότα Digestive 0% Ζάχαρη 220g', packGrams: 220 },
  { slug: 'abp-7610832', nameEn: 'Violanta Digestive Biscuits Filled with Tahini & Cocoa 0% Sugar 200g', nameEl: 'Βιολάντα Μπισκότα Digestive Γεμιστά με Ταχίνι & Κακάο 0% Ζάχαρη 200g', packGrams: 200 },
  { slug: 'abp-7625374', nameEn: 'Violanta Zero Cookies Cocoa 180g', nameEl: 'Βιολάντα Μπισκότα Zero Κακάο 180g', packGrams: 180 },
  { slug: 'abp-7625375', nameEn: 'Violanta Zero Cookies Tahini 180g', nameEl: 'Βιολάντα Μπισκότα Zero Ταχίνι 180g', packGrams: 180 },
  { slug: 'abp-7637213', nameEn: 'Violanta Oat Cookies Chocolate & Hazelnut Sugar Free 180g', nameEl: 'Βιολάντα Μπισκότα Βρώμης Σοκολάτα & Φουντούκι Χωρίς Ζάχαρη 180g', packGrams: 180 },
  { slug: 'abp-7674077', nameEn: 'Violanta Petit-Beurre Biscuits 190g', nameEl: 'Βιολάντα Μπισκότα Πτι-Μπερ 190g', packGrams: 190 },
  { slug: 'abp-7674112', nameEn: 'Violanta Mini Petit-Beurre Biscuits 200g', nameEl: 'Βιολάντα Μπισκότα Mini Πτι-Μπερ 200g', packGrams: 200 },
  { slug: 'abp-7676237', nameEn: 'Violanta Petit-Beurre Biscuits Filled with Chocolate 215g', nameEl: 'Βιολάντα Μπισκότα Πτι-Μπερ Γεμιστά με Σοκολάτα 215g', packGrams: 215 },
  { slug: 'abp-7711077', nameEn: 'Violanta Breakfast Biscuits Oats & Carob 180g', nameEl: 'Βιολάντα Μπισκότα Πρωινού Βρώμη & Χαρούπι 180g', packGrams: 180 },
  { slug: 'abp-7711130', nameEn: 'Violanta Breakfast Biscuits No Added Sugar 180g', nameEl: 'Βιολάντα Μπισκότα Πρωινού Χωρίς Προσθήκη Ζάχαρης 180g', packGrams: 180 },
  { slug: 'abp-7719550', nameEn: 'Violanta Breakfast Biscuits Dark Chocolate & Banana 180g', nameEl: 'Βιολάντα Μπισκότα Πρωινού Μαύρη Σοκολάτα & Μπανάνα 180g', packGrams: 180 },
  { slug: 'abp-7719565', nameEn: 'Violanta Breakfast Biscuits Oats & 15% Protein 180g', nameEl: 'Βιολάντα Μπισκότα Πρωινού Βρώμη & 15% Πρωτεΐνη 180g', packGrams: 180 },
  { slug: 'abp-7749578', nameEn: 'Violanta Dubai Vibes Cookies Pistachio & Chocolate 180g', nameEl: 'Βιολάντα Cookies Dubai Vibes Φιστίκι & Σοκολάτα 180g', packGrams: 180 },
  { slug: 'abp-7749595', nameEn: 'Violanta Zea Biscuits with Carob 80g', nameEl: 'Βιολάντα Μπισκότα Ζέας με Χαρούπι 80g', packGrams: 80 },
  { slug: 'abp-7749622', nameEn: 'Violanta Zea Biscuits with Carrot & Orange 80g', nameEl: 'Βιολάντα Μπισκότα Ζέας με Καρότο & Πορτοκάλι 80g', packGrams: 80 },
  { slug: 'abp-7763790', nameEn: 'Violanta Dubai Cookies Chocolate & Strawberry 180g', nameEl: 'Βιολάντα Cookies Dubai Σοκολάτα & Φράουλα 180g', packGrams: 180 },
  { slug: 'abp-7817100', nameEn: 'Violanta Petit-Beurre Biscuits Filled with Speculoos Cream 215g', nameEl: 'Βιολάντα Μπισκότα Πτι Μπερ Γεμιστά με Κρέμα Speculoos 215g', packGrams: 215 },
  { slug: 'abp-7817117', nameEn: 'Violanta Soft Twins Vanilla Cocoa & Chocolate Cookies 160g', nameEl: 'Βιολάντα Soft Twins Μπισκότα Βανίλια Κακάο & Σοκολάτα 160g', packGrams: 160 },
  { slug: 'abp-7817144', nameEn: 'Violanta Soft Twins Vanilla Cocoa & Salted Caramel Cookies 160g', nameEl: 'Βιολάντα Soft Twins Μπισκότα Βανίλια Κακάο & Αλμυρή Καραμέλα 160g', packGrams: 160 },
];

/**
 * What every product gets on the brand's side. The rows hold no nutrients, so the biscuit shelf's
 * typical values stand in for all of them: at 480 kcal per 100 g, a serving of 25 g comes to 120
 * kcal, where AB's listing of a 150 g pack comes to 720. The tags follow 'greek' and
 * 'supermarket', which makes six on the finished food. The aliases spell out 'violanda' beside
 * 'violanta' and the Greek name with and without its accent, because seed does no more than
 * lowercase them. A test looks for the unaccented one to recognise this listing.
 */
const EVERY_PRODUCT = {
  ...COOKIE,
  grams: 25,
  tags: ['cookie', 'biscuit', 'ab', 'violanta'],
  aliases: ['violanda', 'violanta', 'violanda biscuits', 'violanta biscuits', 'βιολάντα', 'βιολαντα', 'βιολάντα μπισκότα', 'μπισκότα βιολάντα'],
};

/**
 * The shared values are spread last, so a serving, nutrient, tag or alias written into a product
 * row would be overridden here. packGrams stays on the row but reaches no food, since the foods
 * are built from named fields and grams is 25 whatever the pack weighs. The product 'abp-7235268'
 * comes out as 'sm:abp-7235268' with ten aliases, its two names and then the eight shared ones.
 * Mapping makes new rows, which leaves the table unchanged for AB's list.
 */
export const SUPERMARKET_VIOLANTA: readonly Food[] = productsOf(VIOLANTA_PRODUCTS.map((product) => ({ ...product, ...EVERY_PRODUCT })));
