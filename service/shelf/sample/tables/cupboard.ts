/*
 * Lists the sample oils, sauces, dips, baking goods, seasonings, plant-based foods and ready meals
 * as one flat array. Every aisle call pairs its rows with a brand list chosen for the goods, and
 * several aisles reuse the same list, such as the canneries for the tomato products and the
 * dressings. Aisles also share broad kinds: flour, sugar and salt are all 'pantry', and sunflower
 * oil goes under 'olive-oil'. Rows add their own kind or group where the aisle's broad one does
 * not tell them apart.
 */
import { aisle, type Product } from '../range';
import { CANNERIES, FLOUR_MILLS, HERBALISTS, KITCHENS, OIL_MILLS, WHOLEFOOD_MAKERS, WINERIES } from './brands';

/**
 * The search test expects "αλάτι" and "ηλιέλαιο" to lead to products whose names begin with those
 * words, so keep them at the front of el. In the ready meals, moussaka, pastitsio and the vine
 * leaves each set a kind of their own, while the pizza gives none beside the aisle's 'frozen'.
 * Large packs are priced by hand: 4L of olive oil is 34.9, about 8.73 a litre against 9.45 for the
 * 1L bottle. Zeros in table must be written out because position gives each number its meaning, as
 * in the salt row, with seven zeros before 39000.
 */
export const CUPBOARD: readonly Product[] = [
  ...aisle('Έξτρα Παρθένο Ελαιόλαδο', 'Extra virgin olive oil', 'olive-oil', OIL_MILLS, [
    { el: 'Εξαιρετικό Παρθένο Ελαιόλαδο', en: 'Extra Virgin Olive Oil', reach: 'staple', packs: { '1L': 9.45, '4L': 34.9 }, table: [824, 0, 0, 91.6, 0, 0, 13, 0] },
    { el: 'Εξαιρετικό Παρθένο Ελαιόλαδο Βιολογικό', en: 'Organic Extra Virgin Olive Oil', reach: 'niche', packs: { '750ml': 10.5 }, table: [824, 0, 0, 91.6, 0, 0, 13, 0] },
  ]),
  ...aisle('Ελαιόλαδο', 'Olive oil', 'olive-oil', OIL_MILLS, [{ el: 'Ελαιόλαδο Κλασικό', en: 'Classic Olive Oil', reach: 'common', packs: { '1L': 7.95 }, table: [824, 0, 0, 91.6, 0, 0, 13.5, 0] }]),
  ...aisle('Σπορέλαια', 'Seed oils', 'olive-oil', OIL_MILLS, [{ el: 'Ηλιέλαιο', en: 'Sunflower Oil', reach: 'common', packs: { '1L': 2.35 }, table: [828, 0, 0, 92, 0, 0, 10, 0] }]),
  ...aisle('Χυμός Ντομάτας', 'Tomato passata', 'sauce', CANNERIES, [{ el: 'Ντομάτα Περαστή', en: 'Tomato Passata', reach: 'staple', packs: { '500g': 0.99 }, table: [30, 1.4, 5, 0.2, 1.3, 4.2, 0, 120] }]),
  ...aisle('Σάλτσα από Αποφλοιωμένες Ντομάτες', 'Chopped tomatoes', 'sauce', CANNERIES, [{ el: 'Ντομάτες Ψιλοκομμένες', en: 'Chopped Tomatoes', reach: 'common', packs: { '400g': 1.05 }, table: [24, 1.2, 3.8, 0.2, 1.1, 3.4, 0, 60] }]),
  ...aisle('Σάλτσα Ντομάτας', 'Tomato sauce', 'sauce', CANNERIES, [{ el: 'Σάλτσα Ντομάτας με Βασιλικό', en: 'Tomato and Basil Sauce', reach: 'common', packs: { '400g': 2.15 }, table: [62, 1.5, 7, 2.8, 1.7, 5.5, 0.4, 400], nova: 3 }]),
  ...aisle('Σάλτσες και Ντρέσινγκ', 'Sauces and dressings', 'sauce', CANNERIES, [
    { el: 'Κέτσαπ', en: 'Ketchup', reach: 'common', packs: { '500g': 2.15 }, table: [104, 1.2, 24, 0.1, 0.8, 22, 0, 760] },
    { el: 'Μουστάρδα Απαλή', en: 'Mild Mustard', reach: 'common', packs: { '250g': 1.25 }, table: [92, 4.5, 6.5, 4.8, 2.5, 3.5, 0.3, 1100] },
    { el: 'Μαγιονέζα', en: 'Mayonnaise', reach: 'common', packs: { '450ml': 3.15 }, table: [662, 1, 3, 72, 0, 2.2, 6, 480] },
  ]),
  ...aisle('Σαλάτες και Αλοιφές', 'Dips', 'dip', KITCHENS, [
    { el: 'Τζατζίκι', en: 'Tzatziki', reach: 'common', packs: { '250g': 1.95 }, table: [118, 5, 4.5, 9, 0.4, 3.5, 4.2, 420], vegShare: 0.2 },
    { el: 'Ταραμοσαλάτα', en: 'Taramosalata', reach: 'niche', packs: { '250g': 1.95 }, table: [470, 2.8, 9, 47, 0.6, 1, 5, 720], nova: 4, group: 'other' },
    { el: 'Μελιτζανοσαλάτα', en: 'Aubergine Dip', reach: 'niche', packs: { '250g': 2.05 }, table: [160, 1.2, 6, 14, 2.4, 3, 1.7, 520], vegShare: 0.7 },
    { el: 'Χούμους Vegan', en: 'Vegan Hummus', reach: 'common', packs: { '250g': 2.25 }, table: [270, 7, 10.5, 21, 5, 0.7, 2.4, 480], vegShare: 0.55 },
  ]),
  ...aisle('Αλεύρι Για Όλες Τις Χρήσεις', 'Plain flour', 'pantry', FLOUR_MILLS, [
    { el: 'Αλεύρι για Όλες τις Χρήσεις', en: 'Plain Flour', reach: 'staple', packs: { '1kg': 1.29 }, table: [348, 10.5, 72, 1.2, 3, 1, 0.2, 2] },
    { el: 'Αλεύρι Χωρίς Γλουτένη', en: 'Gluten Free Flour', reach: 'staple', packs: { '500g': 2.45 }, table: [350, 3.5, 81, 0.8, 2.5, 0.5, 0.2, 20] },
    { el: 'Αλεύρι Ολικής Άλεσης', en: 'Wholemeal Flour', reach: 'niche', packs: { '1kg': 1.59 }, table: [335, 12.5, 61, 2.2, 10.5, 1.2, 0.4, 3], group: 'whole-grain' },
  ]),
  ...aisle('Φαρίνα', 'Self-raising flour', 'pantry', FLOUR_MILLS, [{ el: 'Φαρίνα που Φουσκώνει Μόνη της', en: 'Self-Raising Flour', reach: 'common', packs: { '500g': 1.09 }, table: [338, 9.5, 71, 1.1, 2.8, 1, 0.2, 520] }]),
  ...aisle('Λευκή Ζάχαρη', 'White sugar', 'pantry', FLOUR_MILLS, [
    { el: 'Ζάχαρη Λευκή Κρυσταλλική', en: 'White Granulated Sugar', reach: 'staple', packs: { '1kg': 1.25 }, table: [400, 0, 100, 0, 0, 100, 0, 0] },
    { el: 'Ζάχαρη Άχνη', en: 'Icing Sugar', reach: 'niche', packs: { '400g': 1.05 }, table: [398, 0, 99.5, 0, 0, 97, 0, 0] },
  ]),
  ...aisle('Αλάτι και Μπαχαρικά', 'Salt and spices', 'pantry', HERBALISTS, [
    { el: 'Αλάτι Θαλασσινό Ψιλό', en: 'Fine Sea Salt', reach: 'common', packs: { '500g': 0.59 }, table: [0, 0, 0, 0, 0, 0, 0, 39000] },
    { el: 'Ρίγανη Τριμμένη', en: 'Dried Oregano', reach: 'common', packs: { '50g': 1.15 }, table: [265, 9, 26, 4.3, 42.5, 4, 1.6, 25] },
    { el: 'Πιπέρι Μαύρο Τριμμένο', en: 'Ground Black Pepper', reach: 'niche', packs: { '50g': 1.55 }, table: [276, 10.5, 39, 3.3, 25, 0.6, 1.4, 20] },
  ]),
  ...aisle('Ξίδια', 'Vinegar', 'pack', WINERIES, [
    { el: 'Ξίδι από Κόκκινο Σταφύλι', en: 'Red Grape Vinegar', reach: 'common', packs: { '400ml': 0.85 }, table: [6, 0, 0.5, 0, 0, 0.3, 0, 8], nova: 2 },
    { el: 'Ξίδι Βαλσάμικο', en: 'Balsamic Vinegar', reach: 'common', packs: { '250ml': 2.25 }, table: [88, 0.5, 19, 0, 0, 17, 0, 23], nova: 2 },
  ]),
  ...aisle('Φυτικά Υποκατάστατα', 'Plant-based foods', 'pack', WHOLEFOOD_MAKERS, [
    { el: 'Τόφου Φυσικό Vegan', en: 'Vegan Plain Tofu', reach: 'common', packs: { '200g': 2.55 }, table: [128, 13.5, 1.2, 7.5, 1, 0.5, 1.2, 10], nova: 3, group: 'legumes' },
    { el: 'Μπιφτέκια Λαχανικών Vegan', en: 'Vegan Vegetable Burgers', reach: 'common', packs: { '4x80g': 3.95 }, table: [178, 6, 19, 7.8, 4.5, 2.8, 0.9, 460], kind: 'frozen', vegShare: 0.5 },
  ]),
  ...aisle('Έτοιμα Γεύματα', 'Ready meals', 'frozen', KITCHENS, [
    { el: 'Πίτσα Μαργαρίτα Κατεψυγμένη', en: 'Frozen Margherita Pizza', reach: 'common', packs: { '350g': 3.35 }, table: [238, 10, 30, 8.3, 2, 3.2, 4, 480] },
    { el: 'Μουσακάς Κατεψυγμένος', en: 'Frozen Moussaka', reach: 'common', packs: { '450g': 4.95 }, table: [150, 6.2, 9.5, 9.4, 1.6, 2.8, 3.4, 380], kind: 'moussaka' },
    { el: 'Παστίτσιο Κατεψυγμένο', en: 'Frozen Pastitsio', reach: 'niche', packs: { '450g': 4.65 }, table: [168, 8, 15.5, 8, 0.9, 2.4, 3.8, 360], kind: 'pastitsio' },
    { el: 'Ντολμαδάκια Γιαλαντζί', en: 'Stuffed Vine Leaves', reach: 'common', packs: { '280g': 2.45 }, table: [148, 2.3, 17, 7.4, 2.4, 1.5, 1, 560], kind: 'gemista' },
  ]),
];
