/*
 * Builds one flat list of poultry, meat, cold cuts, sausages and fish when it is imported. Every
 * aisle call names its makers: FARMS for poultry, BUTCHERS for the four aisles of meat and cold
 * cuts, FISHERIES for the two of fish. The category word is coarser than the aisle, as turkey, ham
 * and sausages all pass 'deli'. What holds for a single product only, such as nova or kind, stands
 * in its row, next to a table of eight numbers that are known by their position.
 */
import { aisle, type Product } from '../range';
import { BUTCHERS, FARMS, FISHERIES } from './brands';

/**
 * Prawns, squid, octopus and mussels share an aisle with hake and salmon that passes 'fish', so
 * these four rows set kind to 'seafood' themselves; a new shellfish row there needs the same. nova
 * is set row by row too: 4 for the nuggets and the fish fingers, 3 for the burgers and the tinned
 * fish, and nothing for the rest. Labels with an x are a count times a size: '3x80g' is 240g, so
 * 3.85 comes to about 1.60 per 100g, more than the 1.41 of the single 160g pack at 2.25.
 */
export const PROTEIN: readonly Product[] = [
  ...aisle('Πουλερικά', 'Poultry', 'chicken', FARMS, [
    { el: 'Κοτόπουλο Μπούτι Νωπό', en: 'Fresh Chicken Legs', reach: 'staple', packs: { '900g': 4.95 }, table: [184, 17.5, 0, 12.7, 0, 0, 3.5, 85] },
    { el: 'Κοτόπουλο Φιλέτο Στήθος Νωπό', en: 'Fresh Chicken Breast Fillet', reach: 'staple', packs: { '650g': 7.25 }, table: [108, 23, 0, 1.8, 0, 0, 0.5, 55] },
    { el: 'Κοτόπουλο Ολόκληρο Νωπό', en: 'Fresh Whole Chicken', reach: 'common', packs: { '1.6kg': 6.7 }, table: [190, 18.5, 0, 12.9, 0, 0, 3.7, 70] },
    { el: 'Κοτομπουκιές Πανέ', en: 'Breaded Chicken Nuggets', reach: 'common', packs: { '400g': 4.35 }, table: [236, 14, 18, 12, 1, 1, 2.2, 520], nova: 4 },
  ]),
  ...aisle('Κρέας Κατεψυγμένο', 'Frozen meat', 'meat', BUTCHERS, [
    { el: 'Μπιφτέκια Μοσχαρίσια', en: 'Beef Burgers', reach: 'common', packs: { '4x120g': 6.45 }, table: [205, 16.5, 4.5, 13.5, 0.5, 0.8, 6, 480], nova: 3 },
    { el: 'Σουβλάκια Χοιρινά', en: 'Pork Skewers', reach: 'common', packs: { '600g': 6.95 }, table: [170, 19.5, 0, 10.2, 0, 0, 3.7, 60] },
    { el: 'Κιμάς Μοσχαρίσιος', en: 'Minced Beef', reach: 'common', packs: { '500g': 6.25 }, table: [186, 19.5, 0, 12, 0, 0, 5.2, 66] },
  ]),
  ...aisle('Αλλαντικά Γαλοπούλας', 'Turkey cold cuts', 'deli', BUTCHERS, [
    { el: 'Γαλοπούλα Καπνιστή σε Φέτες', en: 'Smoked Turkey Slices', reach: 'staple', packs: { '160g': 2.69, '300g': 4.45 }, table: [94, 16, 3.5, 1.8, 0, 1.2, 0.6, 920] },
    { el: 'Γαλοπούλα Βραστή σε Φέτες', en: 'Cooked Turkey Slices', reach: 'common', packs: { '160g': 2.59 }, table: [90, 16, 3.2, 1.5, 0, 1, 0.5, 840] },
  ]),
  ...aisle('Ζαμπόν και Σαλάμια', 'Ham and salami', 'deli', BUTCHERS, [
    { el: 'Ζαμπόν Βραστό σε Φέτες', en: 'Cooked Ham Slices', reach: 'common', packs: { '160g': 2.35 }, table: [106, 16.5, 2, 3.5, 0, 1, 1.3, 960] },
    { el: 'Σαλάμι Αέρος σε Φέτες', en: 'Air-Dried Salami Slices', reach: 'common', packs: { '100g': 2.25 }, table: [390, 23, 1.5, 32.5, 0, 0.8, 12.5, 1600] },
    { el: 'Μπέικον Καπνιστό', en: 'Smoked Bacon', reach: 'common', packs: { '100g': 1.75 }, table: [280, 14, 1.5, 24, 0, 0.8, 9, 1000] },
  ]),
  ...aisle('Λουκάνικα', 'Sausages', 'deli', BUTCHERS, [
    { el: 'Λουκάνικα Χωριάτικα με Πράσο', en: 'Village Sausages with Leek', reach: 'common', packs: { '400g': 4.25 }, table: [292, 14.5, 2.5, 25, 0.4, 1, 9.5, 820] },
    { el: 'Λουκάνικα Φρανκφούρτης', en: 'Frankfurters', reach: 'niche', packs: { '280g': 2.45 }, table: [240, 12, 3.5, 20, 0, 1, 7.5, 880] },
  ]),
  ...aisle('Θαλασσινά και Ψάρια', 'Seafood and fish', 'fish', FISHERIES, [
    { el: 'Μπακαλιάρος Φιλέτο Κατεψυγμένος', en: 'Frozen Hake Fillets', reach: 'staple', packs: { '600g': 6.65 }, table: [76, 16.5, 0, 1.1, 0, 0, 0.3, 100] },
    { el: 'Γλώσσα Φιλέτο Κατεψυγμένη', en: 'Frozen Sole Fillets', reach: 'niche', packs: { '600g': 6.25 }, table: [70, 14.5, 0, 1.3, 0, 0, 0.3, 150] },
    { el: 'Σολομός Φιλέτο Κατεψυγμένος', en: 'Frozen Salmon Fillets', reach: 'common', packs: { '2x125g': 6.95 }, table: [200, 20, 0, 13.3, 0, 0, 2.6, 55] },
    { el: 'Ψαροκροκέτες', en: 'Fish Fingers', reach: 'common', packs: { '300g': 3.15 }, table: [196, 12, 18, 8.4, 0.9, 1, 0.8, 380], nova: 4 },
    { el: 'Γαρίδες Αποφλοιωμένες Κατεψυγμένες', en: 'Frozen Peeled Prawns', reach: 'common', packs: { '400g': 6.85 }, table: [68, 15, 0.3, 0.7, 0, 0, 0.2, 380], kind: 'seafood' },
    { el: 'Καλαμάρι Ροδέλες Κατεψυγμένο', en: 'Frozen Squid Rings', reach: 'common', packs: { '500g': 5.95 }, table: [78, 15, 1.5, 1.3, 0, 0, 0.4, 200], kind: 'seafood' },
    { el: 'Χταπόδι Κατεψυγμένο', en: 'Frozen Octopus', reach: 'niche', packs: { '800g': 13.9 }, table: [76, 15, 1.7, 1, 0, 0, 0.2, 230], kind: 'seafood' },
    { el: 'Μύδια Ψίχα Κατεψυγμένα', en: 'Frozen Mussel Meat', reach: 'niche', packs: { '500g': 3.95 }, table: [84, 12, 3.5, 2.3, 0, 0, 0.5, 290], kind: 'seafood' },
  ]),
  ...aisle('Κονσέρβες Τόνος / Θαλασσινά', 'Tinned tuna and seafood', 'fish', FISHERIES, [
    { el: 'Τόνος σε Νερό', en: 'Tuna in Water', reach: 'staple', packs: { '160g': 2.25, '3x80g': 3.85 }, table: [105, 24.5, 0, 0.8, 0, 0, 0.3, 400], nova: 3 },
    { el: 'Τόνος σε Ελαιόλαδο', en: 'Tuna in Olive Oil', reach: 'common', packs: { '2x160g': 5.45 }, table: [190, 25, 0, 10, 0, 0, 1.6, 400], nova: 3 },
    { el: 'Σαρδέλες σε Ηλιέλαιο', en: 'Sardines in Sunflower Oil', reach: 'common', packs: { '100g': 1.55 }, table: [205, 24, 0, 12, 0, 0, 2.5, 450], nova: 3 },
  ]),
];
