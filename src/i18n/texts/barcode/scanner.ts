/**
 * Words the barcode scanner in English and Greek, from starting the camera to finding a product or
 * offering to add it. Camera trouble is split by what the person can do: grant access, be asked
 * again after a refusal, or lift a block in the browser settings. Typing the digits is the way
 * round a refused camera or a scanner that does not start. An unknown code is kept apart from a
 * catalogue that cannot be reached, because only the first justifies asking for photos of a new
 * pack.
 */
const en = {
  scanBarcode: 'Scan barcode',
  scanTitle: 'Scan a barcode',
  scanClose: 'Close the scanner',
  scanTorch: 'Light',
  scanStarting: 'Starting the scanner…',
  scanAim: 'Hold the barcode on the back of the pack inside the frame.',
  scanFound: 'Got it',
  scanLookingUp: 'Looking up that pack…',
  scanAgain: 'Scan again',

  scanCameraNeeded: 'Velmaris needs the camera to read a barcode.',
  scanAllowCamera: 'Allow camera',
  scanCameraAskAgain:
    'The camera was not allowed. Try again to be asked once more, or type the digits under the barcode.',
  scanCameraBlocked:
    'The camera is blocked for this site. Allow it in your browser settings, or type the digits under the barcode.',
  scanReaderFailed: 'The barcode scanner could not start. Try again, or type the digits under the barcode.',
  scanRetry: 'Try again',

  scanTypeInstead: 'Type the digits instead',
  scanTypeLabel: 'Barcode digits',
  scanTypePlaceholder: '5201234567894',
  scanDigitsHint: 'The digits under the bars on the pack. The last one starts the search.',
  scanDigitsWrong: 'These digits do not make a barcode. Check them against the pack.',
  scanLookUp: 'Look up',
  scanBackToCamera: 'Back to the camera',

  scanUnreadable: 'That did not read as a barcode. Try again, or type the digits under it.',
  // Shows the code back so that a misread or mistyped digit can be spotted. It is a string, which
  // keeps any leading zero.
  scanUnknown: (code: string) => `No product is known under ${code} yet.`,
  scanUnreachable: 'Could not reach the product catalogue. Check your connection, or search by name.',
  scanTeach: 'Which product is this?',
  scanTeachHint: 'Pick it, and once that is checked every scan of this barcode finds it.',

  scanAskAdd: 'We don’t have this one yet',
  scanAskAddBody:
    'One photo is usually enough: we look for it among supermarket products. It goes into your diary, and once checked everyone has it.',
  scanAskStepFront: 'The front of the pack',
  scanAskStepTable: 'Its nutrition table, if we do not find it or have only typical values for it',
  scanAddIt: 'Photograph the pack',
  scanNotNow: 'Not now',
  scanPickProduct: 'Pick it from the list',
};

/**
 * The placeholder is the same in both tables and is a well-formed 13-digit EAN code. The digits in
 * odd places among the first twelve add up to 25, those in even places to 27, and 25 + 3 × 27 =
 * 106, which needs a check digit of 4 to reach 110. A replacement should keep its last digit
 * consistent in the same way. The digits hint says the last digit starts the search, so it depends
 * on the input acting without a button press.
 */
const el: typeof en = {
  scanBarcode: 'Σκάναρε barcode',
  scanTitle: 'Σκάναρε ένα barcode',
  scanClose: 'Κλείσε το σκάνερ',
  scanTorch: 'Φακός',
  scanStarting: 'Ανοίγω το σκάνερ…',
  scanAim: 'Βρες το barcode στο πίσω μέρος της συσκευασίας και κράτα το μέσα στο πλαίσιο.',
  scanFound: 'Το βρήκα',
  scanLookingUp: 'Ψάχνω το προϊόν…',
  scanAgain: 'Σκάναρε ξανά',

  scanCameraNeeded: 'Το Velmaris χρειάζεται την κάμερα για να διαβάσει barcode.',
  scanAllowCamera: 'Δώσε άδεια για την κάμερα',
  scanCameraAskAgain:
    'Δεν δόθηκε άδεια για την κάμερα. Δοκίμασε ξανά για να τη δώσεις ή γράψε τα ψηφία που είναι κάτω από το barcode.',
  scanCameraBlocked:
    'Η κάμερα είναι μπλοκαρισμένη για αυτόν τον ιστότοπο. Δώσε άδεια από τις ρυθμίσεις του browser ή γράψε τα ψηφία που είναι κάτω από το barcode.',
  scanReaderFailed: 'Το σκάνερ δεν ξεκίνησε. Δοκίμασε ξανά ή γράψε τα ψηφία που είναι κάτω από το barcode.',
  scanRetry: 'Δοκίμασε ξανά',

  scanTypeInstead: 'Γράψε τα ψηφία',
  scanTypeLabel: 'Ψηφία του barcode',
  scanTypePlaceholder: '5201234567894',
  scanDigitsHint: 'Τα ψηφία κάτω από τις γραμμές του barcode. Με το τελευταίο ξεκινά η αναζήτηση.',
  scanDigitsWrong: 'Αυτά τα ψηφία δεν σχηματίζουν barcode. Σύγκρινέ τα με τη συσκευασία.',
  scanLookUp: 'Αναζήτηση',
  scanBackToCamera: 'Πίσω στην κάμερα',

  scanUnreadable: 'Αυτό δεν διαβάστηκε ως barcode. Δοκίμασε ξανά ή γράψε τα ψηφία που έχει από κάτω.',
  // Greek names the word barcode before the code, where English says only “under”, so the digits
  // are not left unexplained in the sentence.
  scanUnknown: (code) => `Δεν ξέρουμε ακόμη κανένα προϊόν με το barcode ${code}.`,
  scanUnreachable: 'Ο κατάλογος προϊόντων δεν απαντά. Έλεγξε τη σύνδεσή σου ή ψάξε με το όνομα.',
  scanTeach: 'Ποιο προϊόν είναι;',
  scanTeachHint: 'Διάλεξέ το και, μόλις ελεγχθεί, κάθε σκανάρισμα αυτού του barcode θα το βρίσκει.',

  scanAskAdd: 'Αυτό δεν το έχουμε ακόμη',
  scanAskAddBody:
    'Συνήθως αρκεί μία φωτογραφία: το ψάχνουμε στα προϊόντα των σούπερ μάρκετ. Μπαίνει στο ημερολόγιό σου και, μόλις ελεγχθεί, το έχουν όλοι.',
  scanAskStepFront: 'Η μπροστινή όψη της συσκευασίας',
  scanAskStepTable: 'Ο διατροφικός πίνακας, αν δεν βρούμε το προϊόν ή αν έχουμε μόνο τυπικές διατροφικές τιμές',
  scanAddIt: 'Φωτογράφισε τη συσκευασία',
  scanNotNow: 'Όχι τώρα',
  scanPickProduct: 'Διάλεξέ το από τη λίστα',
};

/** The barcode scanner. */
export const scanner = { en, el };
