/*
 * Builds four lists of products when it is imported, for cleaning, personal care, babies and pets.
 * Each aisle call takes a Greek and an English name, the makers and the rows, and its result is
 * spread, so the products of a list's aisles lie in one flat array. That array goes to nonFood
 * together with the Greek heading of the whole list. The rows carry no table, and the third
 * argument of aisle is 'pack' throughout.
 */
import { aisle, nonFood, type Product } from '../range';
import { BABY_MAKERS, CARE_MAKERS, PAPER_MILLS, PET_FOOD_MAKERS, SOAP_MAKERS } from './brands';

/**
 * Makers are chosen for an aisle, not for the whole list: the three paper aisles take PAPER_MILLS
 * and the others SOAP_MAKERS. Where a row has two packs, the bigger one has the higher number but
 * the lower one per unit: 4.95 for 10 rolls is 0.495 a roll, 10.9 for 24 rolls about 0.454. A new
 * size should keep to that.
 */
export const CLEANING: readonly Product[] = nonFood('Καθαριότητα', [
  ...aisle('Χαρτί Υγείας', 'Toilet paper', 'pack', PAPER_MILLS, [{ el: 'Χαρτί Υγείας 3 Φύλλων', en: '3-Ply Toilet Paper', reach: 'staple', packs: { '10 rolls': 4.95, '24 rolls': 10.9 } }]),
  ...aisle('Χαρτί Κουζίνας', 'Kitchen roll', 'pack', PAPER_MILLS, [{ el: 'Χαρτί Κουζίνας 2 Φύλλων', en: '2-Ply Kitchen Roll', reach: 'staple', packs: { '600g': 2.85 } }]),
  ...aisle('Χαρτοπετσέτες', 'Napkins', 'pack', PAPER_MILLS, [{ el: 'Χαρτοπετσέτες Λευκές', en: 'White Napkins', reach: 'common', packs: { '80 pcs': 1.05 } }]),
  ...aisle('Υγρά πιάτων', 'Washing-up liquid', 'pack', SOAP_MAKERS, [{ el: 'Υγρό Πιάτων Λεμόνι', en: 'Lemon Washing-Up Liquid', reach: 'staple', packs: { '750ml': 2.15, '1.5L': 3.75 } }]),
  ...aisle('Υγρά Απορρυπαντικά Ρούχων', 'Liquid laundry detergent', 'pack', SOAP_MAKERS, [
    { el: 'Υγρό Απορρυπαντικό Ρούχων', en: 'Liquid Laundry Detergent', reach: 'staple', packs: { '40 washes': 8.45, '70 washes': 13.5 } },
    { el: 'Υγρό Απορρυπαντικό για Μαύρα Ρούχα', en: 'Liquid Detergent for Dark Clothes', reach: 'niche', packs: { '25 washes': 5.45 } },
  ]),
  ...aisle('Σκόνη για πλυντήριο ρούχων', 'Washing powder', 'pack', SOAP_MAKERS, [{ el: 'Σκόνη Πλυντηρίου Ρούχων', en: 'Washing Powder', reach: 'common', packs: { '45 washes': 9.45 } }]),
  ...aisle('Ταμπλέτες Πλυντηρίου Πιάτων', 'Dishwasher tablets', 'pack', SOAP_MAKERS, [{ el: 'Ταμπλέτες Πλυντηρίου Πιάτων', en: 'Dishwasher Tablets', reach: 'common', packs: { '40 pcs': 7.95 } }]),
  ...aisle('Μαλακτικά Ρούχων', 'Fabric softener', 'pack', SOAP_MAKERS, [{ el: 'Μαλακτικό Ρούχων Λεβάντα', en: 'Lavender Fabric Softener', reach: 'common', packs: { '56 washes': 3.45 } }]),
  ...aisle('Καθαριστικά Σπιτιού', 'Household cleaners', 'pack', SOAP_MAKERS, [
    { el: 'Καθαριστικό Γενικής Χρήσης', en: 'All-Purpose Cleaner', reach: 'common', packs: { '1L': 2.35 } },
    { el: 'Λευκαντικό Παχύρρευστο', en: 'Thick Bleach', reach: 'common', packs: { '1.25L': 1.95 } },
  ]),
]);

/**
 * All five aisles share CARE_MAKERS, so a change to that list reaches every product here. Only the
 * hand soap comes in two sizes: 1.75 for 300ml is about 0.58 per 100ml, 3.25 for 900ml about 0.36.
 */
export const CARE: readonly Product[] = nonFood('Προσωπική Φροντίδα', [
  ...aisle('Οδοντόκρεμες', 'Toothpaste', 'pack', CARE_MAKERS, [
    { el: 'Οδοντόκρεμα Μέντα', en: 'Mint Toothpaste', reach: 'staple', packs: { '75ml': 2.25 } },
    { el: 'Οδοντόκρεμα Παιδική Φράουλα', en: "Children's Strawberry Toothpaste", reach: 'niche', packs: { '50ml': 1.95 } },
  ]),
  ...aisle('Σαμπουάν', 'Shampoo', 'pack', CARE_MAKERS, [
    { el: 'Σαμπουάν για Κανονικά Μαλλιά', en: 'Shampoo for Normal Hair', reach: 'staple', packs: { '400ml': 3.45 } },
    { el: 'Σαμπουάν Αντιπιτυριδικό', en: 'Anti-Dandruff Shampoo', reach: 'niche', packs: { '360ml': 4.65 } },
  ]),
  ...aisle('Αφρόλουτρα', 'Shower gel', 'pack', CARE_MAKERS, [{ el: 'Αφρόλουτρο με Αλόη', en: 'Aloe Shower Gel', reach: 'staple', packs: { '650ml': 3.25 } }]),
  ...aisle('Αποσμητικά', 'Deodorant', 'pack', CARE_MAKERS, [{ el: 'Αποσμητικό Σπρέι', en: 'Deodorant Spray', reach: 'staple', packs: { '150ml': 3.15 } }]),
  ...aisle('Κρεμοσάπουνα', 'Hand soap', 'pack', CARE_MAKERS, [{ el: 'Κρεμοσάπουνο με Χαμομήλι', en: 'Camomile Hand Soap', reach: 'staple', packs: { '300ml': 1.75, '900ml': 3.25 } }]),
]);

/**
 * Formula milk stands among these goods, so it has no table, unlike the rows of the produce,
 * protein and snack lists. Its 800g pack is written before the 400g one. Keys like these keep
 * their written order in JavaScript, so code that walks through packs meets the big one first.
 */
export const BABY: readonly Product[] = nonFood('Βρεφικά', [
  ...aisle('Παιδικές Πάνες', 'Nappies', 'pack', BABY_MAKERS, [
    { el: 'Πάνες Νο4', en: 'Nappies Size 4', reach: 'staple', packs: { '50 pcs': 12.9 } },
    { el: 'Πάνες Νο3', en: 'Nappies Size 3', reach: 'common', packs: { '56 pcs': 12.9 } },
    { el: 'Πάνες Βρακάκι Νο5', en: 'Nappy Pants Size 5', reach: 'niche', packs: { '38 pcs': 12.5 } },
  ]),
  ...aisle('Μωρομάντηλα', 'Baby wipes', 'pack', BABY_MAKERS, [{ el: 'Μωρομάντηλα με Χαμομήλι', en: 'Camomile Baby Wipes', reach: 'staple', packs: { '64 pcs': 1.75, '192 pcs': 4.45 } }]),
  ...aisle('Σκόνες γάλακτος', 'Formula milk', 'pack', BABY_MAKERS, [{ el: 'Γάλα σε Σκόνη 2ης Βρεφικής Ηλικίας', en: 'Follow-On Formula', reach: 'staple', packs: { '800g': 19.9, '400g': 11.5 } }]),
]);

/**
 * A label such as '4x85g' is a count times a size, here 340g in all. That pack has the higher
 * number, 2.25 against 1.25, yet holds less than the 400g one beside it, so the numbers alone do
 * not tell which pack is bigger. Cat litter takes its makers from PET_FOOD_MAKERS like the food
 * does.
 */
export const PETS: readonly Product[] = nonFood('Είδη για Κατοικίδια', [
  ...aisle('Ξηρά Τροφή για Γάτες', 'Dry cat food', 'pack', PET_FOOD_MAKERS, [
    { el: 'Ξηρά Τροφή Γάτας με Κοτόπουλο', en: 'Dry Cat Food with Chicken', reach: 'staple', packs: { '1.5kg': 5.95 } },
    { el: 'Ξηρά Τροφή για Γατάκια', en: 'Dry Kitten Food', reach: 'niche', packs: { '800g': 4.45 } },
  ]),
  ...aisle('Υγρή Τροφή για Γάτες', 'Wet cat food', 'pack', PET_FOOD_MAKERS, [{ el: 'Υγρή Τροφή Γάτας με Σολομό', en: 'Wet Cat Food with Salmon', reach: 'staple', packs: { '400g': 1.25, '4x85g': 2.25 } }]),
  ...aisle('Ξηρά Τροφή για Σκύλους', 'Dry dog food', 'pack', PET_FOOD_MAKERS, [{ el: 'Ξηρά Τροφή Σκύλου με Μοσχάρι', en: 'Dry Dog Food with Beef', reach: 'staple', packs: { '3kg': 7.95, '10kg': 21.9 } }]),
  ...aisle('Υγρή Τροφή για Σκύλους', 'Wet dog food', 'pack', PET_FOOD_MAKERS, [{ el: 'Υγρή Τροφή Σκύλου με Αρνί', en: 'Wet Dog Food with Lamb', reach: 'staple', packs: { '400g': 1.35, '1.2kg': 2.95 } }]),
  ...aisle('Άμμος Γάτας', 'Cat litter', 'pack', PET_FOOD_MAKERS, [{ el: 'Άμμος Γάτας Συγκολλητική', en: 'Clumping Cat Litter', reach: 'common', packs: { '5kg': 3.95 } }]),
]);
