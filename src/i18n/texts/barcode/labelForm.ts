/**
 * Labels the form where the values read from a pack are checked and corrected, and words what can
 * be wrong with them, in English and Greek. Messages sit in two nested groups keyed by problem, so
 * a checker can hand back a key and the screen can look up the sentence. Errors state things a
 * label cannot say, such as 40 g fat, 45 g carbohydrate, 15 g protein and 5 g fibre, which make
 * 105 g in 100 g. Sugars and saturated fat are left out of that sum because they are already part
 * of carbohydrate and fat. Warnings only ask for another look.
 */
const en = {
  labelCheckRead: 'Check what was read against the pack, and correct anything that is off.',
  labelPerServing: 'The pack gives only a serving: these were worked out per 100. Check them.',
  // Gets the value as ready text, so numbers and units are put together before the call.
  shelfReadOnPack: (read: string) => `Read on the pack: ${read}`,
  labelFixIt: 'Correct something',

  labelName: 'Name, as on the pack',
  labelBrand: 'Brand',
  labelQuantity: 'Pack size',
  labelUnit: 'Unit',
  // The unit is filled in because a pack may count by weight or volume: “ml” gives “Per 100 ml”.
  labelPer100: (unit: string) => `Per 100 ${unit}`,
  labelKcal: 'Energy (kcal)',
  // The nutrient name has to arrive already translated; only the gram sign is added, so “Fat”
  // gives “Fat (g)”.
  labelGrams: (nutrient: string) => `${nutrient} (g)`,
  labelIngredients: 'Ingredients',

  labelErrors: {
    name: 'Give the product its name.',
    numbers: 'Energy, fat, carbohydrate and protein are needed, as numbers.',
    negative: 'A label has no numbers below zero.',
    over100: 'Fat, carbohydrate, protein and fibre add up to more than 100 g in 100 g.',
    sugars: 'Sugars cannot be more than the carbohydrate.',
    satFat: 'Saturated fat cannot be more than the fat.',
    energy: 'More than 900 kcal in 100 g is not possible.',
    salt: 'That much salt is not possible in 100 g.',
    quantity: 'The pack size does not look right.',
  },
  labelWarnings: {
    energyOff: 'The energy does not match the fat, carbohydrate and protein. Check the numbers against the pack.',
    barcodeDiffers: 'The barcode in the photo is not the one scanned. Is it the same pack?',
  },
};

/**
 * typeof en reaches into the nested groups too, so a new error or warning key in en does not
 * compile until it has a Greek sentence here. The figures 900 kcal and 100 g are written into the
 * texts of both languages; changing a limit in the checks means changing both sentences.
 */
const el: typeof en = {
  labelCheckRead: 'Σύγκρινε όσα διαβάστηκαν με τη συσκευασία και διόρθωσε ό,τι δεν ταιριάζει.',
  labelPerServing: 'Η συσκευασία δίνει τιμές μόνο ανά μερίδα: αυτές υπολογίστηκαν ανά 100. Έλεγξέ τες.',
  shelfReadOnPack: (read) => `Η συσκευασία γράφει: ${read}`,
  labelFixIt: 'Διόρθωσε κάτι',

  labelName: 'Όνομα, όπως στη συσκευασία',
  labelBrand: 'Μάρκα',
  labelQuantity: 'Ποσότητα',
  labelUnit: 'Μονάδα',
  labelPer100: (unit) => `Ανά 100 ${unit}`,
  labelKcal: 'Ενέργεια (kcal)',
  labelGrams: (nutrient) => `${nutrient} (g)`,
  labelIngredients: 'Συστατικά',

  labelErrors: {
    name: 'Γράψε το όνομα του προϊόντος.',
    numbers: 'Χρειάζονται ενέργεια, λιπαρά, υδατάνθρακες και πρωτεΐνη, σε αριθμούς.',
    negative: 'Οι τιμές μιας ετικέτας δεν γίνεται να είναι αρνητικές.',
    over100: 'Λιπαρά, υδατάνθρακες, πρωτεΐνη και φυτικές ίνες βγαίνουν πάνω από 100 g στα 100 g.',
    sugars: 'Τα σάκχαρα δεν γίνεται να ξεπερνούν τους υδατάνθρακες.',
    satFat: 'Τα κορεσμένα δεν γίνεται να ξεπερνούν τα λιπαρά.',
    energy: 'Πάνω από 900 kcal στα 100 g δεν γίνεται.',
    salt: 'Τόσο αλάτι στα 100 g δεν γίνεται.',
    quantity: 'Η ποσότητα της συσκευασίας δεν φαίνεται σωστή.',
  },
  labelWarnings: {
    energyOff:
      'Η ενέργεια δεν ταιριάζει με τα λιπαρά, τους υδατάνθρακες και την πρωτεΐνη. Σύγκρινε τις τιμές με τη συσκευασία.',
    barcodeDiffers: 'Το barcode της φωτογραφίας δεν είναι αυτό που σκάναρες. Είναι η ίδια συσκευασία;',
  },
};

/** The numbers of a label, and what can be wrong with them. */
export const labelForm = { en, el };
