/*
 * Lists the sample pasta, rice and pulses as one flat array. The aisles fall into three kinds,
 * 'pasta', 'rice' and 'legumes'; the first takes the pasta makers and the other two share the
 * grain packers. Splitting a kind over many narrow aisles lets a search by kind reach products
 * that never mention it: the search test looks for "pasta" and expects the spaghetti aisle, and
 * for "όσπρια" and expects the lentils. Those two Greek aisle names must therefore match the test
 * letter for letter.
 */
import { aisle, type Product } from '../range';
import { GRAIN_PACKERS, PASTA_MAKERS } from './brands';

/**
 * Plain spaghetti, penne, orzo, fusilli and farfalle repeat one table, and the gluten free
 * spaghetti and penne repeat another, so a corrected figure has to be copied to each. The two
 * lentil rows also share a table and differ in names, reach and price, 1.95 against 2.95. A 1kg
 * pack is priced on its own: spaghetti is 1.95 where two 500g packs make 2.10, and Carolina rice
 * 3.05 where two make 3.30. reach is set row by row, not by aisle, so gluten free spaghetti is
 * 'staple' while the gluten free penne is 'common'.
 */
export const GRAINS: readonly Product[] = [
  ...aisle('Σπαγγέτι', 'Spaghetti', 'pasta', PASTA_MAKERS, [
    { el: 'Σπαγγέτι Νο6', en: 'Spaghetti No. 6', reach: 'staple', packs: { '500g': 1.05, '1kg': 1.95 }, table: [354, 12, 72, 1.5, 3, 3.5, 0.3, 5] },
    { el: 'Σπαγγέτι Ολικής Άλεσης', en: 'Wholemeal Spaghetti', reach: 'common', packs: { '500g': 1.39 }, table: [345, 13, 64, 2.4, 8, 3, 0.5, 5] },
    { el: 'Σπαγγέτι Χωρίς Γλουτένη', en: 'Gluten Free Spaghetti', reach: 'staple', packs: { '400g': 2.35 }, table: [356, 7, 78, 1.4, 1.8, 0.6, 0.4, 5] },
  ]),
  ...aisle('Πέννες Ριγέ', 'Penne rigate', 'pasta', PASTA_MAKERS, [
    { el: 'Πέννες Ριγέ', en: 'Penne Rigate', reach: 'staple', packs: { '500g': 1.09 }, table: [354, 12, 72, 1.5, 3, 3.5, 0.3, 5] },
    { el: 'Πέννες Ριγέ Χωρίς Γλουτένη', en: 'Gluten Free Penne Rigate', reach: 'common', packs: { '400g': 2.35 }, table: [356, 7, 78, 1.4, 1.8, 0.6, 0.4, 5] },
  ]),
  ...aisle('Κριθαράκι', 'Orzo', 'pasta', PASTA_MAKERS, [{ el: 'Κριθαράκι Μέτριο', en: 'Medium Orzo', reach: 'common', packs: { '500g': 1.05 }, table: [354, 12, 72, 1.5, 3, 3.5, 0.3, 5] }]),
  ...aisle('Στριφτό', 'Fusilli', 'pasta', PASTA_MAKERS, [{ el: 'Βίδες', en: 'Fusilli', reach: 'common', packs: { '500g': 1.09 }, table: [354, 12, 72, 1.5, 3, 3.5, 0.3, 5] }]),
  ...aisle('Φαρφάλες', 'Farfalle', 'pasta', PASTA_MAKERS, [{ el: 'Φαρφάλες', en: 'Farfalle', reach: 'common', packs: { '500g': 1.19 }, table: [354, 12, 72, 1.5, 3, 3.5, 0.3, 5] }]),
  ...aisle('Άλλα Ζυμαρικά', 'Other pasta', 'pasta', PASTA_MAKERS, [
    { el: 'Χυλοπίτες με Αυγά και Γάλα', en: 'Hilopites Egg Noodles', reach: 'niche', packs: { '500g': 2.45 }, table: [368, 14, 69, 3.4, 2.8, 3, 1.2, 120] },
    { el: 'Τραχανάς Ξινός', en: 'Sour Trahanas', reach: 'niche', packs: { '500g': 2.85 }, table: [362, 13.5, 68, 3.5, 3, 3.5, 1.8, 600], nova: 3 },
  ]),
  ...aisle('Ρύζι Καρολίνα', 'Carolina rice', 'rice', GRAIN_PACKERS, [{ el: 'Ρύζι Καρολίνα', en: 'Carolina Rice', reach: 'staple', packs: { '500g': 1.65, '1kg': 3.05 }, table: [349, 7, 78, 0.7, 1.2, 0.2, 0.2, 3] }]),
  ...aisle('Προβρασμένο Ρύζι', 'Parboiled rice', 'rice', GRAIN_PACKERS, [{ el: 'Ρύζι Parboiled', en: 'Parboiled Rice', reach: 'common', packs: { '500g': 1.55 }, table: [352, 7.5, 77, 1, 1.6, 0.3, 0.3, 3] }]),
  ...aisle('Ρύζι Γλασέ', 'Soup rice', 'rice', GRAIN_PACKERS, [{ el: 'Ρύζι Γλασέ για Σούπες', en: 'Glacé Soup Rice', reach: 'common', packs: { '500g': 1.45 }, table: [350, 6.8, 79, 0.6, 1.1, 0.2, 0.2, 3] }]),
  ...aisle('Ειδικά Ρύζια', 'Speciality rice', 'rice', GRAIN_PACKERS, [
    { el: 'Ρύζι Μπασμάτι', en: 'Basmati Rice', reach: 'common', packs: { '500g': 2.55 }, table: [352, 8.5, 77, 0.8, 1.2, 0.2, 0.2, 3] },
    { el: 'Καστανό Ρύζι', en: 'Brown Rice', reach: 'niche', packs: { '500g': 1.95 }, table: [353, 7.8, 72, 2.8, 3.6, 0.7, 0.6, 4] },
  ]),
  ...aisle('Φακές', 'Lentils', 'legumes', GRAIN_PACKERS, [
    { el: 'Φακές Ψιλές', en: 'Small Lentils', reach: 'staple', packs: { '500g': 1.95 }, table: [325, 24.5, 48, 1.3, 12, 1.8, 0.2, 6] },
    { el: 'Φακές Βιολογικές', en: 'Organic Lentils', reach: 'niche', packs: { '500g': 2.95 }, table: [325, 24.5, 48, 1.3, 12, 1.8, 0.2, 6] },
  ]),
  ...aisle('Φασόλια', 'Beans', 'legumes', GRAIN_PACKERS, [
    { el: 'Φασόλια Μέτρια', en: 'Medium White Beans', reach: 'common', packs: { '500g': 2.25 }, table: [308, 22, 43, 1.5, 17, 2.5, 0.3, 12] },
    { el: 'Φασόλια Γίγαντες', en: 'Giant Beans', reach: 'common', packs: { '500g': 4.15 }, table: [310, 21, 44, 1.6, 18, 3.5, 0.3, 15] },
  ]),
  ...aisle('Ρεβύθια', 'Chickpeas', 'legumes', GRAIN_PACKERS, [{ el: 'Ρεβύθια', en: 'Chickpeas', reach: 'common', packs: { '500g': 2.05 }, table: [345, 20, 47, 5.6, 13, 3.5, 0.6, 24] }]),
  ...aisle('Φάβα', 'Split peas', 'legumes', GRAIN_PACKERS, [{ el: 'Φάβα', en: 'Yellow Split Peas', reach: 'niche', packs: { '500g': 1.85 }, table: [330, 23.5, 51, 1.4, 10, 3, 0.2, 15] }]),
];
