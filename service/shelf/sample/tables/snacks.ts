/*
 * Builds one flat list of crisps, nuts, biscuits, chocolate, ice cream and halva when it is
 * imported. Each aisle call combines its names, a category word and a list of makers with its
 * rows, and the spreads keep the written order. Three aisles share the word 'biscuits' and two
 * share 'sweets', so products with the same word can come from different aisles. The two 'sweets'
 * aisles even differ in their makers, DAIRIES for ice cream and NUT_ROASTERS for halva.
 */
import { aisle, type Product } from '../range';
import { CONFECTIONERS, DAIRIES, NUT_ROASTERS, SNACK_MAKERS } from './brands';

/**
 * nova belongs to the row and not to the aisle: among the nuts, almonds and walnuts leave it out
 * while the pistachios and peanuts set 3, and popcorn and dark chocolate set it among neighbours
 * that do not. Copying a row within an aisle therefore copies this choice as well. Pack labels mix
 * weights and volumes, as in '4x100ml' beside '1L', so sizes compare only within one unit. For the
 * salted crisps, 1.55 for 130g is about 1.19 per 100g and 2.75 for 280g about 0.98.
 */
export const SNACKS: readonly Product[] = [
  ...aisle('Πατατάκια και Σνακ', 'Crisps and snacks', 'chips', SNACK_MAKERS, [
    { el: 'Πατατάκια με Αλάτι', en: 'Salted Crisps', reach: 'common', packs: { '130g': 1.55, '280g': 2.75 }, table: [536, 6.2, 51, 33, 4.4, 0.6, 3.2, 560] },
    { el: 'Πατατάκια με Ρίγανη', en: 'Oregano Crisps', reach: 'common', packs: { '130g': 1.55 }, table: [528, 6.4, 51, 32, 4.4, 1.6, 3.1, 680] },
    { el: 'Γαριδάκια με Τυρί', en: 'Cheese Puffs', reach: 'common', packs: { '100g': 1.15 }, table: [515, 6.5, 57, 28.5, 2, 3.5, 3.6, 880] },
    { el: 'Ποπ Κορν με Αλάτι', en: 'Salted Popcorn', reach: 'niche', packs: { '90g': 1.15 }, table: [470, 8.5, 54, 22.5, 10, 0.7, 2.4, 720], nova: 3 },
  ]),
  ...aisle('Ξηροί Καρποί', 'Nuts', 'nuts', NUT_ROASTERS, [
    { el: 'Αμύγδαλα Ωμά', en: 'Raw Almonds', reach: 'common', packs: { '200g': 3.35 }, table: [605, 21, 7, 52, 12, 4.4, 4, 2] },
    { el: 'Καρύδια Ψίχα', en: 'Walnut Halves', reach: 'common', packs: { '180g': 3.15 }, table: [688, 15, 7, 65, 6.7, 2.6, 6.1, 2] },
    { el: 'Φιστίκια Κελυφωτά Ψημένα', en: 'Roasted Pistachios', reach: 'niche', packs: { '200g': 4.95 }, table: [595, 21, 16, 47.5, 10, 7.5, 5.8, 430], nova: 3 },
    { el: 'Φιστίκια Αράπικα Αλατισμένα', en: 'Salted Peanuts', reach: 'common', packs: { '250g': 1.85 }, table: [610, 25, 11, 50, 8, 4.5, 7.5, 440], nova: 3 },
  ]),
  ...aisle('Πτι Μπερ', 'Petit beurre', 'biscuits', CONFECTIONERS, [{ el: 'Μπισκότα Πτι Μπερ', en: 'Petit Beurre Biscuits', reach: 'staple', packs: { '225g': 1.15 }, table: [440, 8, 74, 12, 2.3, 22, 5.8, 340] }]),
  ...aisle('Μπισκότα Digestive', 'Digestive biscuits', 'biscuits', CONFECTIONERS, [
    { el: 'Μπισκότα Digestive', en: 'Digestive Biscuits', reach: 'common', packs: { '250g': 1.55 }, table: [478, 7, 65, 20.5, 3.8, 18, 9.5, 520] },
    { el: 'Μπισκότα Digestive Χωρίς Ζάχαρη', en: 'Sugar Free Digestive Biscuits', reach: 'niche', packs: { '250g': 2.05 }, table: [445, 7.5, 61, 18, 6, 0.5, 5, 440] },
  ]),
  ...aisle('Γεμιστά Μπισκότα και Cookies', 'Filled biscuits and cookies', 'biscuits', CONFECTIONERS, [
    { el: 'Μπισκότα Γεμιστά με Σοκολάτα', en: 'Chocolate Sandwich Biscuits', reach: 'common', packs: { '200g': 1.29 }, table: [492, 6, 67, 21.5, 3, 32, 11, 220] },
    { el: 'Cookies με Κομμάτια Σοκολάτας', en: 'Chocolate Chip Cookies', reach: 'common', packs: { '180g': 1.69 }, table: [502, 6, 63, 24.5, 3, 33, 12.5, 280] },
    { el: 'Κουλουράκια Κανέλας', en: 'Cinnamon Koulourakia', reach: 'common', packs: { '300g': 2.45 }, table: [482, 7, 64, 21.5, 2.5, 23, 4.5, 200] },
  ]),
  ...aisle('Σοκολάτες', 'Chocolate', 'chocolate', CONFECTIONERS, [
    { el: 'Σοκολάτα Γάλακτος', en: 'Milk Chocolate', reach: 'common', packs: { '100g': 1.59 }, table: [540, 7, 57, 31, 2, 55, 19, 90] },
    { el: 'Σοκολάτα Γάλακτος με Αμύγδαλα', en: 'Milk Chocolate with Almonds', reach: 'common', packs: { '100g': 1.79 }, table: [552, 9.5, 48, 35, 3.8, 46, 16.5, 80] },
    { el: 'Σοκολάτα Υγείας 70%', en: 'Dark Chocolate 70%', reach: 'common', packs: { '100g': 2.05 }, table: [570, 8.5, 34, 42, 11, 28, 25.5, 10], nova: 3 },
    { el: 'Γκοφρέτα με Σοκολάτα', en: 'Chocolate Wafer', reach: 'niche', packs: { '38g': 0.62 }, table: [535, 6, 58, 30.5, 3, 42, 18, 90] },
  ]),
  ...aisle('Παγωτά', 'Ice cream', 'sweets', DAIRIES, [
    { el: 'Παγωτό Βανίλια', en: 'Vanilla Ice Cream', reach: 'common', packs: { '1L': 5.45 }, table: [200, 3.4, 24, 10, 0.3, 21, 6.8, 60] },
    { el: 'Παγωτό Ξυλάκι Σοκολάτα', en: 'Chocolate Ice Cream Sticks', reach: 'niche', packs: { '4x100ml': 4.65 }, table: [315, 4, 30, 19.5, 1.3, 27, 13.5, 55] },
  ]),
  ...aisle('Χαλβάς και Παστέλια', 'Halva and sesame bars', 'sweets', NUT_ROASTERS, [
    { el: 'Χαλβάς Βανίλια', en: 'Vanilla Halva', reach: 'common', packs: { '400g': 4.15 }, table: [548, 13.5, 46, 33.5, 3.8, 40, 5.6, 20], nova: 3 },
    { el: 'Παστέλι με Μέλι', en: 'Honey Sesame Bar', reach: 'niche', packs: { '60g': 0.89 }, table: [510, 14.5, 38, 32, 6, 32, 4.8, 15], nova: 3 },
  ]),
];
