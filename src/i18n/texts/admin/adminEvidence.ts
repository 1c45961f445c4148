/**
 * Supplies the words, in English and Greek, for weighing a proposal about a product: what was
 * sent, which product it concerns, the values before and after, and what happens to other sizes.
 * Most entries are fixed texts, and one is a map from a code for the source of a label to its
 * words. The few functions only place their argument in a sentence, so dates and names must arrive
 * ready to show. Both objects leave here as one pair under the same keys.
 */
const en = {
  admPropSent: 'What was sent',
  // The number is shown as given, so a caller that counts from zero has to add one first.
  admPropPhoto: (number: number) => `Photo ${number} of the pack`,
  admPropNotTied:
    'Nothing ties the table photo to the front photo: a pack’s front and another pack’s table look the same to the checks. Judge by the photos themselves.',
  admPropPhotoSays: 'Read in the photo',
  admPropNoBarcodeInPhoto: 'no barcode in the photo',
  admPropCarried: 'Barcode sent with it',
  admPropNoBarcode: 'Sent with no barcode.',
  admPropScanned: 'Scanned',
  admPropShownAs: 'Everyone sees it as',

  admPropShelfProduct: 'The product',
  admPropProduct: 'The product it is said to be',
  admPropNotThis: 'Said not to be this product',
  // The date is inserted as it comes, so the caller has to write it in the reader's language.
  admPropOnShelf: (date: string) => `On the shelf, last seen ${date}`,
  admPropNotShelf: (target: string) => `Not a shelf product (${target}): no photo to compare with.`,
  admPropServedNow: 'Shows now',
  admPropOpensNow: 'The barcode opens now',

  admNutrients: 'Per 100',
  admLabelBefore: 'Before',
  admPropProposed: 'Proposed',
  admIngredients: 'Ingredients',
  admPropBase: {
    web: 'From the web',
    off: 'Open Food Facts',
    shelf: 'Shelf label',
    proposal: 'Approved before',
    link: 'Linked to',
    typical: 'Typical for its aisle',
    scan: 'From a scanned pack',
    search: 'From Open Food Facts',
    checked: 'Checked by hand',
    family: 'Another size’s label',
  },

  admPropFamily: 'Other sizes of it',
  admPropFamilyTakes: 'takes this table',
  // The source follows a colon, so a label of any wording fits without changing the sentence.
  admPropFamilyReplaces: (source: string) => `takes this table in place of: ${source}`,
  admPropFamilyKeeps: 'keeps its own',
  admPropFamilyNone: 'No other size of it on the shelf.',
};

/**
 * Typed by the English object, so each key, including those within `admPropBase`, must be present
 * here too. The members of that map must also keep the English order, which the test of the string
 * tables compares.
 */
const el: typeof en = {
  admPropSent: 'Τι στάλθηκε',
  admPropPhoto: (number) => `Φωτογραφία ${number} της συσκευασίας`,
  admPropNotTied:
    'Τίποτα δεν συνδέει τη φωτογραφία του πίνακα με τη φωτογραφία της μπροστινής όψης: οι έλεγχοι δεν καταλαβαίνουν αν είναι από διαφορετικές συσκευασίες. Κρίνε από τις ίδιες τις φωτογραφίες.',
  admPropPhotoSays: 'Διαβάστηκε στη φωτογραφία',
  admPropNoBarcodeInPhoto: 'χωρίς barcode στη φωτογραφία',
  admPropCarried: 'Barcode που στάλθηκε μαζί',
  admPropNoBarcode: 'Στάλθηκε χωρίς barcode.',
  admPropScanned: 'Σκαναρίστηκε',
  admPropShownAs: 'Όλοι το βλέπουν ως',

  admPropShelfProduct: 'Το προϊόν',
  admPropProduct: 'Το προϊόν που δηλώθηκε',
  admPropNotThis: 'Δηλώθηκε ότι δεν είναι αυτό το προϊόν',
  // Here the date stands after a colon, so it needs no article or case ending to fit the Greek
  // sentence.
  admPropOnShelf: (date) => `Στο ράφι, τελευταία φορά: ${date}`,
  admPropNotShelf: (target) => `Δεν είναι προϊόν ραφιού (${target}): δεν υπάρχει φωτογραφία για σύγκριση.`,
  admPropServedNow: 'Δείχνει τώρα',
  admPropOpensNow: 'Το barcode ανοίγει τώρα',

  admNutrients: 'Ανά 100',
  admLabelBefore: 'Πριν',
  admPropProposed: 'Πρόταση',
  admIngredients: 'Συστατικά',
  admPropBase: {
    web: 'Από το διαδίκτυο',
    off: 'Open Food Facts',
    shelf: 'Ετικέτα προϊόντος ραφιού',
    proposal: 'Παλιότερη έγκριση',
    link: 'Συνδεδεμένο με',
    typical: 'Τυπικές της κατηγορίας',
    scan: 'Από σκαναρισμένη συσκευασία',
    search: 'Από το Open Food Facts',
    checked: 'Ελεγμένες με το χέρι',
    family: 'Ετικέτα άλλου μεγέθους',
  },

  admPropFamily: 'Άλλα μεγέθη του',
  admPropFamilyTakes: 'παίρνει αυτόν τον πίνακα',
  admPropFamilyReplaces: (source) => `παίρνει αυτόν τον πίνακα αντί για: ${source}`,
  admPropFamilyKeeps: 'κρατά τον δικό του',
  admPropFamilyNone: 'Δεν υπάρχει άλλο μέγεθός του στο ράφι.',
};

/** What an operator decides a proposal by. */
export const adminEvidence = { en, el };
