/*
 * Lists the sample milks, yogurts, cheeses, fats, eggs and plant drinks as one flat array. The
 * rows pass through aisle, which gets the aisle names, a kind and a brand list along with them,
 * and the results are spread in the order written. Brand lists follow the maker and not the shelf:
 * cream cheese comes from the dairies, the other cheeses from the cheesemakers, and margarine from
 * the oil mills. Kinds are broader than aisles, so light white cheese shares 'feta', and margarine
 * and cream share 'butter'.
 */
import { aisle, type Product } from '../range';
import { CHEESEMAKERS, DAIRIES, FARMS, OIL_MILLS, WHOLEFOOD_MAKERS } from './brands';

/**
 * A percentage in a name agrees with the fourth number of its table: 3.5% milk has 3.5, 10% yogurt
 * has 10 and light gouda 17% has 17. Change the two together; skimmed milk, 0% by name with 0.1 in
 * the table, is the one small difference. Greek names use a decimal comma and English ones a
 * point. Sizes may be a weight, a volume, a multipack or a count: '3x200g' of 2% yogurt at 2.95 is
 * 600g, about 4.92 a kilo against 4.10 for the 1kg tub, and eggs go from 0.325 each in sixes to
 * 0.305 in tens.
 */
export const DAIRY: readonly Product[] = [
  ...aisle('Φρέσκο Γάλα', 'Fresh milk', 'milk', DAIRIES, [
    { el: 'Γάλα Φρέσκο Πλήρες 3,5%', en: 'Fresh Whole Milk 3.5%', reach: 'staple', packs: { '1L': 1.68, '2L': 3.15 }, table: [63, 3.3, 4.7, 3.5, 0, 4.7, 2.3, 44] },
    { el: 'Γάλα Φρέσκο Ελαφρύ 1,5%', en: 'Fresh Light Milk 1.5%', reach: 'staple', packs: { '1L': 1.65, '1.5L': 2.39 }, table: [46, 3.4, 4.7, 1.5, 0, 4.7, 1, 44] },
    { el: 'Γάλα Φρέσκο Άπαχο 0%', en: 'Fresh Skimmed Milk 0%', reach: 'common', packs: { '1L': 1.72 }, table: [34, 3.4, 4.9, 0.1, 0, 4.9, 0.1, 44] },
    { el: 'Γάλα Φρέσκο Βιολογικό 3,7%', en: 'Organic Fresh Milk 3.7%', reach: 'niche', packs: { '1L': 2.35 }, table: [65, 3.3, 4.7, 3.7, 0, 4.7, 2.4, 44] },
    { el: 'Γάλα Κατσικίσιο 3,5%', en: "Goat's Milk 3.5%", reach: 'niche', packs: { '1L': 2.85 }, table: [64, 3.6, 4.5, 3.5, 0, 4.5, 2.4, 50] },
  ]),
  ...aisle('Γάλα Υψηλής Παστερίωσης', 'Long-life milk', 'milk', DAIRIES, [
    { el: 'Γάλα Χωρίς Λακτόζη 1,5%', en: 'Lactose Free Milk 1.5%', reach: 'staple', packs: { '1L': 2.15 }, table: [46, 3.4, 4.7, 1.5, 0, 4.7, 1, 44] },
    { el: 'Γάλα Υψηλής Παστερίωσης 3,5%', en: 'Long-Life Milk 3.5%', reach: 'common', packs: { '1L': 1.85 }, table: [63, 3.3, 4.7, 3.5, 0, 4.7, 2.3, 44] },
  ]),
  ...aisle('Σοκολατούχο Γάλα', 'Chocolate milk', 'milk', DAIRIES, [{ el: 'Γάλα Σοκολατούχο', en: 'Chocolate Milk', reach: 'common', packs: { '500ml': 1.45 }, table: [71, 3.4, 10.5, 1.6, 0.6, 10, 1, 55], nova: 4 }]),
  ...aisle('Κεφίρ', 'Kefir', 'milk', DAIRIES, [{ el: 'Κεφίρ 1,5%', en: 'Kefir 1.5%', reach: 'common', packs: { '500ml': 1.75 }, table: [44, 3.3, 4.3, 1.5, 0, 4.3, 1, 44] }]),
  ...aisle('Γάλα Εβαπορέ', 'Evaporated milk', 'milk', DAIRIES, [{ el: 'Γάλα Εβαπορέ Πλήρες', en: 'Evaporated Whole Milk', reach: 'common', packs: { '400g': 1.25 }, table: [132, 6.5, 9.7, 7.5, 0, 9.7, 4.7, 105] }]),
  ...aisle('Στραγγιστό Γιαούρτι', 'Strained yogurt', 'yogurt', DAIRIES, [
    { el: 'Γιαούρτι Στραγγιστό 2%', en: 'Strained Yogurt 2%', reach: 'staple', packs: { '1kg': 4.1, '3x200g': 2.95 }, table: [70, 8.8, 4, 2, 0, 4, 1.3, 40] },
    { el: 'Γιαούρτι Στραγγιστό 10%', en: 'Strained Yogurt 10%', reach: 'common', packs: { '1kg': 4.45, '200g': 1.25 }, table: [131, 6.5, 3.8, 10, 0, 3.8, 6.6, 38] },
    { el: 'Γιαούρτι Στραγγιστό 0%', en: 'Strained Yogurt 0%', reach: 'common', packs: { '3x200g': 3.05 }, table: [55, 9.8, 3.9, 0, 0, 3.9, 0, 40] },
    { el: 'Γιαούρτι Στραγγιστό Χωρίς Λακτόζη 2%', en: 'Lactose Free Strained Yogurt 2%', reach: 'staple', packs: { '2x200g': 2.55 }, table: [69, 8.6, 4, 2, 0, 4, 1.3, 40] },
  ]),
  ...aisle('Αγελαδινό Γιαούρτι', "Cow's milk yogurt", 'yogurt', DAIRIES, [{ el: 'Γιαούρτι Αγελαδινό 4%', en: "Cow's Milk Yogurt 4%", reach: 'common', packs: { '3x200g': 2.35 }, table: [73, 4.2, 5, 4, 0, 5, 2.6, 52] }]),
  ...aisle('Πρόβειο Γιαούρτι', "Sheep's milk yogurt", 'yogurt', DAIRIES, [
    { el: 'Γιαούρτι Πρόβειο Παραδοσιακό', en: "Traditional Sheep's Milk Yogurt", reach: 'common', packs: { '240g': 1.49 }, table: [99, 5.5, 4.4, 6.6, 0, 4.4, 4.4, 50] },
  ]),
  ...aisle('Επιδόρπια Γιαουρτιού', 'Yogurt desserts', 'yogurt', DAIRIES, [
    { el: 'Επιδόρπιο Γιαουρτιού Φράουλα', en: 'Strawberry Yogurt Dessert', reach: 'common', packs: { '3x150g': 2.45 }, table: [91, 4.5, 14, 1.8, 0.3, 13, 1.2, 48] },
    { el: 'Επιδόρπιο Γιαουρτιού Πρωτεΐνης Βανίλια', en: 'Vanilla Protein Yogurt Dessert', reach: 'niche', packs: { '200g': 1.49 }, table: [62, 10, 5, 0.2, 0, 4.2, 0.1, 40] },
  ]),
  ...aisle('Φέτα', 'Feta', 'feta', CHEESEMAKERS, [
    { el: 'Φέτα ΠΟΠ σε Άλμη', en: 'Feta PDO in Brine', reach: 'staple', packs: { '400g': 5.65, '1kg': 12.9 }, table: [276, 16.5, 0.7, 23, 0, 0.7, 15.5, 1000] },
    { el: 'Φέτα ΠΟΠ Βαρελίσια', en: 'Barrel-Aged Feta PDO', reach: 'common', packs: { '350g': 5.45 }, table: [290, 17, 0.5, 24.5, 0, 0.5, 16.5, 1050] },
    { el: 'Φέτα ΠΟΠ Βιολογική', en: 'Organic Feta PDO', reach: 'niche', packs: { '200g': 3.69 }, table: [276, 16.5, 0.7, 23, 0, 0.7, 15.5, 960] },
  ]),
  ...aisle('Λευκό Τυρί', 'White cheese', 'feta', CHEESEMAKERS, [{ el: 'Λευκό Τυρί Ελαφρύ 12%', en: 'Light White Cheese 12%', reach: 'common', packs: { '400g': 4.35 }, table: [186, 18.5, 1, 12, 0, 1, 8, 950] }]),
  ...aisle('Γκούντα', 'Gouda', 'cheese', CHEESEMAKERS, [
    { el: 'Τυρί Γκούντα σε Φέτες', en: 'Gouda Slices', reach: 'staple', packs: { '200g': 2.59, '400g': 4.75 }, table: [346, 23.5, 0.1, 28, 0, 0.1, 18.5, 760] },
    { el: 'Τυρί Γκούντα Light 17% σε Φέτες', en: 'Light Gouda Slices 17%', reach: 'niche', packs: { '175g': 2.79 }, table: [270, 29, 0.1, 17, 0, 0.1, 11.5, 760] },
  ]),
  ...aisle('Ένταμ', 'Edam', 'cheese', CHEESEMAKERS, [{ el: 'Τυρί Ένταμ σε Φέτες', en: 'Edam Slices', reach: 'common', packs: { '200g': 2.49 }, table: [320, 26, 0.1, 24, 0, 0.1, 15.5, 800] }]),
  ...aisle('Τυριά', 'Cheeses', 'cheese', CHEESEMAKERS, [
    { el: 'Γραβιέρα', en: 'Graviera', reach: 'common', packs: { '250g': 4.75 }, table: [400, 27, 1, 32, 0, 0.5, 21, 700] },
    { el: 'Κασέρι ΠΟΠ', en: 'Kasseri PDO', reach: 'common', packs: { '250g': 4.45 }, table: [345, 25, 0.5, 27, 0, 0.5, 18, 720] },
    { el: 'Κεφαλοτύρι Τριμμένο', en: 'Grated Kefalotyri', reach: 'common', packs: { '200g': 3.45 }, table: [385, 26, 0.5, 31, 0, 0.5, 20, 1100] },
    { el: 'Ανθότυρο Νωπό', en: 'Fresh Anthotyro', reach: 'niche', packs: { '300g': 2.65 }, table: [191, 11, 3, 15, 0, 3, 10, 250] },
    { el: 'Μοτσαρέλα', en: 'Mozzarella', reach: 'common', packs: { '125g': 1.49 }, table: [254, 18, 1.5, 19.5, 0, 1, 13, 250] },
    { el: 'Μανούρι ΠΟΠ', en: 'Manouri PDO', reach: 'common', packs: { '200g': 2.95 }, table: [410, 10, 2.5, 40, 0, 2.5, 27, 400] },
    { el: 'Χαλούμι ΠΟΠ', en: 'Halloumi PDO', reach: 'common', packs: { '225g': 3.85 }, table: [321, 21, 2.2, 25, 0, 2, 16, 1050] },
  ]),
  ...aisle('Τυρί Κρέμα', 'Cream cheese', 'cheese', DAIRIES, [
    { el: 'Τυρί Κρέμα', en: 'Cream Cheese', reach: 'common', packs: { '200g': 2.19 }, table: [243, 5.5, 3.5, 23, 0, 3.5, 15, 320], nova: 4 },
    { el: 'Τυρί Cottage 2,2%', en: 'Cottage Cheese 2.2%', reach: 'common', packs: { '225g': 1.95 }, table: [82, 12.5, 3, 2.2, 0, 3, 1.4, 300] },
  ]),
  ...aisle('Βούτυρο', 'Butter', 'butter', DAIRIES, [{ el: 'Βούτυρο Αγελάδος Ανάλατο', en: 'Unsalted Butter', reach: 'staple', packs: { '250g': 3.75 }, table: [744, 0.7, 0.7, 82, 0, 0.7, 53, 10] }]),
  ...aisle('Μαργαρίνη', 'Margarine', 'butter', OIL_MILLS, [{ el: 'Μαργαρίνη Soft', en: 'Soft Margarine', reach: 'common', packs: { '250g': 1.79 }, table: [540, 0, 0, 60, 0, 0, 15, 160], nova: 4 }]),
  ...aisle('Κρέμα Γάλακτος', 'Cream', 'butter', DAIRIES, [{ el: 'Κρέμα Γάλακτος 35%', en: 'Cream 35%', reach: 'common', packs: { '200ml': 1.65 }, table: [336, 2.1, 3.1, 35, 0, 3.1, 23, 30] }]),
  ...aisle('Αυγά', 'Eggs', 'eggs', FARMS, [
    { el: 'Αυγά Αχυρώνα Μεσαία', en: 'Medium Barn Eggs', reach: 'staple', packs: { '6 pcs': 1.95, '10 pcs': 3.05 }, table: [140, 12.5, 0.7, 9.7, 0, 0.4, 3.1, 140] },
    { el: 'Αυγά Ελευθέρας Βοσκής Μεγάλα', en: 'Large Free-Range Eggs', reach: 'common', packs: { '6 pcs': 2.85 }, table: [140, 12.5, 0.7, 9.7, 0, 0.4, 3.1, 140] },
    { el: 'Αυγά Βιολογικά', en: 'Organic Eggs', reach: 'niche', packs: { '6 pcs': 3.65 }, table: [140, 12.5, 0.7, 9.7, 0, 0.4, 3.1, 140] },
  ]),
  ...aisle('Φυτικά Ροφήματα', 'Plant drinks', 'plant-drink', WHOLEFOOD_MAKERS, [
    { el: 'Ρόφημα Αμυγδάλου Χωρίς Ζάχαρη', en: 'Unsweetened Almond Drink', reach: 'common', packs: { '1L': 2.55 }, table: [14, 0.5, 0.1, 1.2, 0.3, 0, 0.1, 55] },
    { el: 'Ρόφημα Βρώμης', en: 'Oat Drink', reach: 'common', packs: { '1L': 2.39 }, table: [45, 0.6, 7, 1.5, 0.8, 3.5, 0.2, 40] },
    { el: 'Ρόφημα Σόγιας Βιολογικό', en: 'Organic Soya Drink', reach: 'common', packs: { '1L': 2.49 }, table: [39, 3.2, 2.4, 1.8, 0.5, 2.4, 0.3, 40] },
  ]),
];
