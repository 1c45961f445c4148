/*
 * Builds one flat list of vegetables, salads, fruit and olives when it is imported. Each aisle
 * call joins a pair of names, a category word and a list of makers with its rows, and the spread
 * puts the resulting products one after another in the written order. Unlike the non-food rows,
 * each row here brings a table of eight numbers.
 */
import { aisle, type Product } from '../range';
import { GROWERS, NUT_ROASTERS, OIL_MILLS } from './brands';

/**
 * The numbers of a table are told apart by position alone, so a zero has to be written out: in
 * [31, 1.8, 4.2, 0.2, 2.8, 2, 0, 4], dropping the 0 would move the 4 from eighth to seventh place.
 * The category word does not identify an aisle: six share 'vegetables', and two share 'fruit' with
 * different makers. A row that differs from its aisle says so itself: the fries and the peaches in
 * syrup set nova to 3, and the peaches also set group to 'other' inside a 'fruit' aisle.
 */
export const PRODUCE: readonly Product[] = [
  ...aisle('Κατεψυγμένος Αρακάς', 'Frozen peas', 'vegetables', GROWERS, [{ el: 'Αρακάς Κατεψυγμένος', en: 'Frozen Peas', reach: 'staple', packs: { '1kg': 3.35, '450g': 1.85 }, table: [74, 5.4, 9.5, 0.5, 5, 4, 0.1, 5] }]),
  ...aisle('Κατεψυγμένα Φασολάκια', 'Frozen green beans', 'vegetables', GROWERS, [{ el: 'Φασολάκια Πλατιά Κατεψυγμένα', en: 'Frozen Flat Green Beans', reach: 'staple', packs: { '1kg': 3.45 }, table: [31, 1.8, 4.2, 0.2, 2.8, 2, 0, 4] }]),
  ...aisle('Κατεψυγμένο Σπανάκι', 'Frozen spinach', 'vegetables', GROWERS, [{ el: 'Σπανάκι σε Φύλλα Κατεψυγμένο', en: 'Frozen Leaf Spinach', reach: 'staple', packs: { '1kg': 2.95 }, table: [24, 2.9, 1, 0.4, 2.4, 0.4, 0.1, 70] }]),
  ...aisle('Κατεψυγμένα Λαχανικά', 'Frozen vegetables', 'vegetables', GROWERS, [
    { el: 'Ανάμεικτα Λαχανικά Κατεψυγμένα', en: 'Frozen Mixed Vegetables', reach: 'common', packs: { '1kg': 3.15 }, table: [52, 2.7, 8, 0.4, 3.5, 3.4, 0.1, 30] },
    { el: 'Μπρόκολο Κατεψυγμένο', en: 'Frozen Broccoli', reach: 'niche', packs: { '750g': 3.25 }, table: [30, 2.8, 2.5, 0.4, 2.8, 1.5, 0.1, 20] },
    { el: 'Μπάμιες Κατεψυγμένες', en: 'Frozen Okra', reach: 'niche', packs: { '450g': 3.15 }, table: [32, 1.9, 4, 0.2, 3.2, 1.5, 0, 7] },
  ]),
  ...aisle('Πατάτες', 'Potatoes', 'vegetables', GROWERS, [
    { el: 'Πατάτες Προτηγανισμένες Κατεψυγμένες', en: 'Frozen French Fries', reach: 'staple', packs: { '1kg': 2.65, '2kg': 4.75 }, table: [138, 2.3, 22, 4, 2.4, 0.5, 0.5, 35], nova: 3 },
  ]),
  ...aisle('Βραστά Λαχανικά', 'Cooked vegetables', 'vegetables', GROWERS, [{ el: 'Παντζάρια Βρασμένα', en: 'Cooked Beetroot', reach: 'common', packs: { '500g': 1.55 }, table: [44, 1.7, 8, 0.2, 2, 7.5, 0, 75] }]),
  ...aisle('Έτοιμες Σαλάτες', 'Bagged salads', 'salad-leaf', GROWERS, [
    { el: 'Σαλάτα Ανάμεικτη Πλυμένη', en: 'Washed Mixed Salad', reach: 'common', packs: { '200g': 1.65 }, table: [19, 1.3, 2.2, 0.2, 1.6, 1.6, 0, 20] },
    { el: 'Ρόκα Πλυμένη', en: 'Washed Rocket', reach: 'common', packs: { '125g': 1.35 }, table: [27, 2.6, 2.1, 0.7, 1.6, 2, 0.1, 27] },
    { el: 'Σπανάκι Baby Βιολογικό', en: 'Organic Baby Spinach', reach: 'common', packs: { '125g': 1.85 }, table: [24, 2.9, 1.4, 0.4, 2.2, 0.4, 0.1, 79] },
  ]),
  ...aisle('Αποξηραμένα Φρούτα', 'Dried fruit', 'fruit', NUT_ROASTERS, [
    { el: 'Σταφίδα Κορινθιακή', en: 'Corinth Raisins', reach: 'common', packs: { '200g': 1.65 }, table: [296, 2.5, 68, 0.4, 6, 66, 0.1, 15] },
    { el: 'Σύκα Αποξηραμένα', en: 'Dried Figs', reach: 'common', packs: { '250g': 3.45 }, table: [250, 3.3, 53, 0.9, 9.8, 48, 0.1, 10] },
    { el: 'Δαμάσκηνα Αποξηραμένα', en: 'Dried Prunes', reach: 'niche', packs: { '250g': 2.95 }, table: [245, 2.2, 56, 0.4, 7, 38, 0.1, 2] },
  ]),
  ...aisle('Συσκευασμένα Φρούτα', 'Packed fruit', 'fruit', GROWERS, [
    { el: 'Φρούτα του Δάσους Κατεψυγμένα', en: 'Frozen Forest Fruits', reach: 'common', packs: { '300g': 3.35 }, table: [45, 1, 7.5, 0.4, 4, 7, 0, 2] },
    { el: 'Ροδάκινα Κομπόστα', en: 'Peach Halves in Syrup', reach: 'niche', packs: { '820g': 2.25 }, table: [68, 0.4, 16, 0.1, 1, 15, 0, 5], nova: 3, group: 'other' },
  ]),
  ...aisle('Ελιές', 'Olives', 'olives', OIL_MILLS, [
    { el: 'Ελιές Καλαμών', en: 'Kalamata Olives', reach: 'staple', packs: { '250g': 2.85 }, table: [235, 1.6, 2.5, 23.5, 3.3, 0, 2.8, 1400] },
    { el: 'Ελιές Πράσινες Χωρίς Κουκούτσι', en: 'Pitted Green Olives', reach: 'common', packs: { '200g': 1.95 }, table: [148, 1, 1, 15, 3.3, 0, 2.1, 1550] },
  ]),
];
