/*
 * Lists the sample breads, baked goods, cereals, honey and spreads as one flat array. Each call to
 * aisle takes a Greek and an English aisle name, a kind, a list of brands and the rows of that
 * aisle, and its result is spread into the array. The brands come from the shared lists, so a row
 * describes a product without naming a maker. The calls run once, when the module loads, and
 * importers share the resulting array.
 */
import { aisle, type Product } from '../range';
import { BAKERIES, BEEKEEPERS, CEREAL_MAKERS, CONFECTIONERS, KITCHENS, NUT_ROASTERS } from './brands';

/**
 * Each key in packs is a size with its own price, which is not scaled from another size: one 70g
 * croissant is 0.75, while '5x70g' at 3.25 comes to 0.65 each. The eight numbers in table go by
 * position, so a dropped or added one shifts those after it. A row may name a kind unlike its
 * aisle's, as the sourdough and rye loaves do with 'bread' under 'toast'. vegShare is a fraction,
 * 0.35 and not 35. "Gluten free" has no field of its own: it stands only in the two names, so keep
 * it in both.
 */
export const BREAKFAST: readonly Product[] = [
  ...aisle('Ψωμί τυποποιημένο', 'Packaged bread', 'toast', BAKERIES, [
    { el: 'Ψωμί Τοστ Σίτου', en: 'White Toast Bread', reach: 'staple', packs: { '700g': 1.95, '350g': 1.25 }, table: [262, 8.8, 48, 3.4, 2.7, 4, 0.8, 460] },
    { el: 'Ψωμί Τοστ Ολικής Άλεσης', en: 'Wholemeal Toast Bread', reach: 'common', packs: { '700g': 2.35 }, table: [248, 10, 41, 3.6, 6.5, 4, 0.7, 440] },
    { el: 'Ψωμί Τοστ Χωρίς Γλουτένη', en: 'Gluten Free Toast Bread', reach: 'staple', packs: { '350g': 3.55 }, table: [238, 3.2, 43, 4.6, 6, 3.2, 0.6, 440] },
    { el: 'Ψωμί Χωριάτικο με Προζύμι σε Φέτες', en: 'Sliced Country Sourdough', reach: 'common', packs: { '500g': 2.15 }, table: [246, 8.5, 48, 1.5, 3.2, 2, 0.3, 500], kind: 'bread' },
    { el: 'Ψωμί Σίκαλης', en: 'Rye Bread', reach: 'niche', packs: { '500g': 2.25 }, table: [200, 5.5, 37, 1.3, 9, 3.5, 0.2, 460], kind: 'bread' },
  ]),
  ...aisle('Πίτες και Τορτίγιες', 'Pitas and tortillas', 'bread', BAKERIES, [
    { el: 'Πίτες για Σουβλάκι', en: 'Souvlaki Pitas', reach: 'common', packs: { '10x80g': 2.25 }, table: [262, 7.5, 50, 3.2, 2.2, 2.2, 0.5, 500] },
    { el: 'Τορτίγιες Σίτου', en: 'Wheat Tortillas', reach: 'common', packs: { '6x60g': 2.15 }, table: [302, 8.2, 51, 6.6, 2.8, 2.6, 2.6, 520], nova: 4 },
  ]),
  ...aisle('Φρυγανιές', 'Rusks', 'rusk', BAKERIES, [
    { el: 'Φρυγανιές Σίτου', en: 'Wheat Rusks', reach: 'staple', packs: { '250g': 1.25 }, table: [398, 12, 72, 6, 4, 6, 2.6, 480] },
    { el: 'Φρυγανιές Ολικής Άλεσης', en: 'Wholemeal Rusks', reach: 'niche', packs: { '250g': 1.55 }, table: [385, 13, 64, 6.5, 9.5, 4.5, 2.6, 460] },
    { el: 'Φρυγανιές Χωρίς Γλουτένη', en: 'Gluten Free Rusks', reach: 'staple', packs: { '200g': 3.25 }, table: [402, 3.5, 79, 7, 4.5, 4, 3, 520], nova: 4 },
  ]),
  ...aisle('Παξιμάδια και Κριτσίνια', 'Barley rusks and breadsticks', 'rusk', BAKERIES, [
    { el: 'Παξιμάδια Κρίθινα', en: 'Barley Rusks', reach: 'common', packs: { '600g': 3.45 }, table: [358, 11, 66, 3, 11.5, 2, 0.6, 520], group: 'whole-grain' },
    { el: 'Κριτσίνια με Σουσάμι', en: 'Sesame Breadsticks', reach: 'common', packs: { '200g': 1.75 }, table: [452, 13, 60, 16.5, 5, 2.5, 2.8, 640] },
  ]),
  ...aisle('Κρουασάν και Τσουρέκια', 'Croissants and sweet breads', 'pastry', CONFECTIONERS, [
    { el: 'Κρουασάν με Κρέμα Κακάο', en: 'Croissant with Cocoa Cream', reach: 'common', packs: { '70g': 0.75, '5x70g': 3.25 }, table: [452, 6, 44, 28, 2, 17, 13, 240] },
    { el: 'Κρουασάν Βουτύρου', en: 'Butter Croissants', reach: 'niche', packs: { '6x45g': 2.65 }, table: [420, 8, 45, 23, 2, 9, 14, 400] },
    { el: 'Τσουρέκι', en: 'Tsoureki Sweet Bread', reach: 'common', packs: { '450g': 3.75 }, table: [355, 8.5, 56, 10.5, 2, 20, 5, 180] },
  ]),
  ...aisle('Κατεψυγμένες Πίτες', 'Frozen pies', 'pie', KITCHENS, [
    { el: 'Τυρόπιτα Χωριάτικη', en: 'Country Cheese Pie', reach: 'common', packs: { '850g': 5.95 }, table: [290, 8.5, 28, 16, 1.3, 2, 7, 560] },
    { el: 'Σπανακόπιτα με Φέτα', en: 'Spinach and Feta Pie', reach: 'common', packs: { '850g': 5.75 }, table: [235, 6, 26, 11.5, 2, 1.8, 3.8, 480], vegShare: 0.35 },
    { el: 'Μπουγάτσα με Κρέμα', en: 'Custard Bougatsa', reach: 'common', packs: { '450g': 3.65 }, table: [245, 4.5, 32, 11, 0.8, 11, 5.2, 220], nova: 4, group: 'other' },
  ]),
  ...aisle('Κρέπες και Τηγανίτες', 'Crêpes and pancakes', 'crepe', KITCHENS, [
    { el: 'Κρέπες Έτοιμες', en: 'Ready-Made Crêpes', reach: 'common', packs: { '6x50g': 2.75 }, table: [215, 6.5, 31, 7, 1.2, 6, 1.5, 320] },
    { el: 'Pancakes με Βανίλια', en: 'Vanilla Pancakes', reach: 'common', packs: { '240g': 2.45 }, table: [305, 6, 44, 11.5, 1.3, 17, 1.6, 420] },
    { el: 'Βάφλες Βουτύρου', en: 'Butter Waffles', reach: 'niche', packs: { '5x55g': 2.55 }, table: [445, 6, 53, 23, 1.5, 27, 12.5, 340] },
  ]),
  ...aisle('Νυφάδες Καλαμποκιού', 'Corn flakes', 'cereal', CEREAL_MAKERS, [{ el: 'Νιφάδες Καλαμποκιού', en: 'Corn Flakes', reach: 'staple', packs: { '375g': 2.55 }, table: [378, 7, 84, 0.9, 3, 8, 0.2, 450], nova: 4 }]),
  ...aisle('Δημητριακά', 'Cereals', 'cereal', CEREAL_MAKERS, [
    { el: 'Δημητριακά Ολικής Άλεσης', en: 'Wholegrain Flakes', reach: 'common', packs: { '375g': 3.25 }, table: [368, 9.4, 75, 1.8, 7.5, 11, 0.5, 350], nova: 4 },
    { el: 'Γκρανόλα με Μέλι και Αμύγδαλα', en: 'Honey and Almond Granola', reach: 'common', packs: { '400g': 3.95 }, table: [448, 10, 60, 17, 7, 18, 2.6, 80], nova: 3 },
  ]),
  ...aisle('Παιδικά Δημητριακά', "Children's cereals", 'cereal', CEREAL_MAKERS, [{ el: 'Δημητριακά με Σοκολάτα', en: 'Chocolate Cereal', reach: 'common', packs: { '375g': 3.15 }, table: [388, 8, 75, 4.8, 6.5, 24, 1.6, 200], nova: 4 }]),
  ...aisle('Βρώμη', 'Oats', 'cereal', CEREAL_MAKERS, [{ el: 'Νιφάδες Βρώμης', en: 'Rolled Oats', reach: 'staple', packs: { '500g': 1.85 }, table: [372, 13, 59, 7, 10, 1, 1.2, 5] }]),
  ...aisle('Μέλι', 'Honey', 'honey', BEEKEEPERS, [
    { el: 'Μέλι Ανθέων και Κωνοφόρων', en: 'Blossom and Pine Honey', reach: 'staple', packs: { '450g': 5.45, '900g': 9.75 }, table: [322, 0.4, 80, 0, 0, 78, 0, 5] },
    { el: 'Μέλι Θυμαρίσιο', en: 'Thyme Honey', reach: 'common', packs: { '450g': 8.45 }, table: [326, 0.3, 81, 0, 0, 80, 0, 4] },
  ]),
  ...aisle('Μαρμελάδες', 'Jams', 'honey', BEEKEEPERS, [
    { el: 'Μαρμελάδα Φράουλα', en: 'Strawberry Jam', reach: 'common', packs: { '370g': 2.35 }, table: [243, 0.4, 60, 0.1, 1, 56, 0, 15], nova: 3 },
    { el: 'Μαρμελάδα Βερίκοκο', en: 'Apricot Jam', reach: 'niche', packs: { '370g': 2.25 }, table: [240, 0.4, 59, 0.1, 1, 55, 0, 15], nova: 3 },
  ]),
  ...aisle('Αλείμματα', 'Spreads', 'spread', NUT_ROASTERS, [
    { el: 'Ταχίνι', en: 'Tahini', reach: 'common', packs: { '300g': 3.15 }, table: [645, 24, 8, 56, 7.5, 1, 8.5, 10], nova: 1 },
    { el: 'Φυστικοβούτυρο', en: 'Peanut Butter', reach: 'common', packs: { '350g': 3.65 }, table: [615, 26, 12, 50, 7.5, 5.5, 8, 160], nova: 3 },
    { el: 'Πραλίνα Φουντουκιού', en: 'Hazelnut Praline Spread', reach: 'common', packs: { '400g': 3.35 }, table: [545, 5, 58, 32, 3, 56, 7.5, 45] },
  ]),
];
