/*
 * Lists the sample waters, soft drinks, juices, coffees, teas, beer and wines as one flat array.
 * Each aisle call joins its rows to a kind and to the brand list of a matching trade, and the
 * spread puts the products themselves, not one group per aisle, into the array. Neighbouring
 * aisles often share a kind and a brand list, as the four coffee aisles do. Beer has its own
 * breweries but goes under the kind 'wine'.
 */
import { aisle, type Product } from '../range';
import { BOTTLERS, BREWERIES, HERBALISTS, ROASTERS, SPRINGS, WINERIES } from './brands';

/**
 * Sizes of one product are priced separately and need not get cheaper with every multipack. Water
 * at 1.95 for '6x1.5L' is about 0.22 a litre, the single bottle at 0.42 is 0.28, and '12x500ml' at
 * 2.55 is about 0.43. Tea bags and capsules are counted in pcs, so their sizes cannot be compared
 * with a weight of ground coffee. The five coffee rows repeat the same table, so a correction to
 * one belongs in all five. Cola and its sugar free version share sizes and prices and differ in
 * names and table.
 */
export const DRINKS: readonly Product[] = [
  ...aisle('Φυσικό Μεταλλικό Νερό', 'Natural mineral water', 'water', SPRINGS, [
    { el: 'Φυσικό Μεταλλικό Νερό', en: 'Natural Mineral Water', reach: 'staple', packs: { '6x1.5L': 1.95, '12x500ml': 2.55, '1.5L': 0.42 }, table: [0, 0, 0, 0, 0, 0, 0, 1] },
  ]),
  ...aisle('Ανθρακούχο Νερό', 'Sparkling water', 'water', SPRINGS, [{ el: 'Ανθρακούχο Νερό', en: 'Sparkling Water', reach: 'common', packs: { '750ml': 0.89 }, table: [0, 0, 0, 0, 0, 0, 0, 2] }]),
  ...aisle('Αναψυκτικά', 'Soft drinks', 'soda', BOTTLERS, [
    { el: 'Αναψυκτικό Cola', en: 'Cola', reach: 'common', packs: { '1.5L': 1.75, '6x330ml': 4.25 }, table: [42, 0, 10.5, 0, 0, 10.5, 0, 5] },
    { el: 'Αναψυκτικό Cola Χωρίς Ζάχαρη', en: 'Sugar Free Cola', reach: 'common', packs: { '1.5L': 1.75, '6x330ml': 4.25 }, table: [1, 0, 0.1, 0, 0, 0, 0, 8] },
    { el: 'Πορτοκαλάδα με Ανθρακικό', en: 'Sparkling Orangeade', reach: 'common', packs: { '1.5L': 1.55 }, table: [44, 0.1, 10.8, 0, 0, 10.6, 0, 6] },
    { el: 'Λεμονάδα με Ανθρακικό', en: 'Sparkling Lemonade', reach: 'common', packs: { '330ml': 0.69 }, table: [40, 0, 9.8, 0, 0, 9.7, 0, 6] },
  ]),
  ...aisle('Χυμός Πορτοκάλι', 'Orange juice', 'juice', BOTTLERS, [
    { el: 'Φυσικός Χυμός Πορτοκάλι 100%', en: '100% Orange Juice', reach: 'staple', packs: { '1L': 2.35, '1.5L': 3.35 }, table: [45, 0.7, 10, 0.1, 0.3, 9, 0, 2] },
    { el: 'Νέκταρ Πορτοκάλι', en: 'Orange Nectar', reach: 'niche', packs: { '1L': 1.55 }, table: [44, 0.3, 10.5, 0, 0.1, 10.2, 0, 4] },
  ]),
  ...aisle('Άλλοι Χυμοί', 'Other juices', 'juice', BOTTLERS, [
    { el: 'Φυσικός Χυμός Μήλο 100%', en: '100% Apple Juice', reach: 'common', packs: { '1L': 1.95 }, table: [45, 0.1, 11, 0.1, 0.2, 10.3, 0, 3] },
    { el: 'Φρουτοποτό Βύσσινο', en: 'Sour Cherry Drink', reach: 'niche', packs: { '1L': 1.55 }, table: [50, 0.1, 12.3, 0, 0, 12, 0, 5] },
  ]),
  ...aisle('Καφές Φίλτρου', 'Filter coffee', 'coffee', ROASTERS, [
    { el: 'Καφές Φίλτρου', en: 'Filter Coffee', reach: 'staple', packs: { '250g': 4.65, '500g': 8.55 }, table: [2, 0.1, 0.3, 0, 0, 0, 0, 2] },
    { el: 'Καφές Φίλτρου με Γεύση Φουντούκι', en: 'Hazelnut Flavoured Filter Coffee', reach: 'niche', packs: { '250g': 5.25 }, table: [2, 0.1, 0.3, 0, 0, 0, 0, 2] },
  ]),
  ...aisle('Ελληνικός Καφές', 'Greek coffee', 'coffee', ROASTERS, [{ el: 'Ελληνικός Καφές', en: 'Greek Coffee', reach: 'common', packs: { '200g': 3.55 }, table: [2, 0.1, 0.3, 0, 0, 0, 0, 2] }]),
  ...aisle('Στιγμιαίος Καφές', 'Instant coffee', 'coffee', ROASTERS, [{ el: 'Στιγμιαίος Καφές', en: 'Instant Coffee', reach: 'common', packs: { '100g': 4.25 }, table: [2, 0.1, 0.3, 0, 0, 0, 0, 2] }]),
  ...aisle('Κάψουλες Espresso', 'Espresso capsules', 'coffee', ROASTERS, [{ el: 'Κάψουλες Espresso', en: 'Espresso Capsules', reach: 'common', packs: { '10 pcs': 3.65 }, table: [2, 0.1, 0.3, 0, 0, 0, 0, 2] }]),
  ...aisle('Τσάι και Αφεψήματα', 'Tea and infusions', 'tea', HERBALISTS, [
    { el: 'Τσάι του Βουνού σε Φακελάκια', en: 'Mountain Tea Bags', reach: 'common', packs: { '10 pcs': 1.35 }, table: [1, 0, 0.2, 0, 0, 0, 0, 1] },
    { el: 'Πράσινο Τσάι σε Φακελάκια', en: 'Green Tea Bags', reach: 'common', packs: { '20 pcs': 1.85 }, table: [1, 0, 0.2, 0, 0, 0, 0, 1] },
    { el: 'Χαμομήλι Βιολογικό σε Φακελάκια', en: 'Organic Camomile Tea Bags', reach: 'common', packs: { '10 pcs': 1.45 }, table: [1, 0, 0.2, 0, 0, 0, 0, 1] },
  ]),
  ...aisle('Μπύρες', 'Beer', 'wine', BREWERIES, [{ el: 'Μπύρα Lager', en: 'Lager Beer', reach: 'common', packs: { '500ml': 1.35, '6x330ml': 5.65 }, table: [42, 0.4, 3.2, 0, 0, 0, 0, 4] }]),
  ...aisle('Κρασιά', 'Wine', 'wine', WINERIES, [
    { el: 'Κρασί Λευκό Ξηρό Μοσχοφίλερο', en: 'Moschofilero Dry White Wine', reach: 'common', packs: { '750ml': 6.95 }, table: [72, 0.1, 1, 0, 0, 0.4, 0, 5] },
    { el: 'Κρασί Ερυθρό Ξηρό Αγιωργίτικο', en: 'Agiorgitiko Dry Red Wine', reach: 'common', packs: { '750ml': 7.45 }, table: [78, 0.1, 1.2, 0, 0, 0.4, 0, 4] },
    { el: 'Ρετσίνα', en: 'Retsina', reach: 'niche', packs: { '500ml': 1.95 }, table: [68, 0.1, 1, 0, 0, 0.4, 0, 5] },
  ]),
];
