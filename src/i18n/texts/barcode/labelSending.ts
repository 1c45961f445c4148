/**
 * Words the sending of a label and its immediate outcome, in English and Greek. Outcomes differ in
 * two ways: whether the values are live for everyone or still wait for a check, and whether the
 * person’s own meal took them. The MealKept texts cover a meal that was edited after logging and
 * so was left alone. While a change waits, the product keeps its present values even for the
 * sender, which is why the texts offer to log now with the numbers just sent. Choosing an Applied
 * text for a waiting label would promise values that nobody else sees yet.
 */
const en = {
  labelSave: 'Send',
  labelSaveAnyway: 'Send anyway',
  labelSaveAndAdd: 'Send and add to the diary',
  labelSaveFailed: 'It could not be sent. Check your connection and try again.',

  labelShared:
    'It is sent to be checked, and is there for everyone once it is. A photo that also shows the barcode is checked at once.',
  shelfLabelShared:
    'It is sent to be checked by hand; once it is approved, the product shows these values for everyone. Your meal takes them now.',
  shelfFixShared:
    'It is sent to be checked. Until it is approved the product keeps the values it shows now, for everyone.',

  labelAddedForAll: 'Added for everyone.',
  labelFixedForAll: 'Fixed for everyone.',
  labelSentForCheck: 'Sent to be checked. Everyone gets it once it is approved.',
  shelfLabelApplied: 'Its real values are in, for everyone. Your meal has them too.',
  shelfLabelSent: 'Sent to be checked. Your meal has the values you read.',
  shelfLabelAppliedMealKept:
    'Its real values are in, for everyone. Your meal was not changed: it is no longer as it was logged.',
  shelfLabelSentMealKept: 'Sent to be checked. Your meal was not changed: it is no longer as it was logged.',

  labelFixSentTitle: 'Sent to be checked',
  labelFixSent:
    'Until it is approved the product stays as it is, for you and for everyone. You can still log it now with the numbers you sent.',
  shelfLabelSentBody:
    'Until it is approved the product keeps the values it shows now, for you and for everyone. You can still log it now with the values you sent.',
  shelfLabelAppliedTitle: 'Its real values are in',
  shelfLabelAppliedBody: 'The product now shows its pack’s values, for everyone.',
  labelLogWithThese: 'Log it now with these numbers',
};

/**
 * The texts shown before sending and those shown after it have to agree: shelfLabelShared says the
 * meal takes the values now, and shelfLabelSent then confirms that it has them. shelfFixShared
 * makes no promise about a meal, so the two are not interchangeable. Greek says «διατροφικές
 * τιμές» for the shelf values, since «τιμές» alone can also mean prices, which is how the tab bar
 * uses it.
 */
const el: typeof en = {
  labelSave: 'Αποστολή',
  labelSaveAnyway: 'Αποστολή όπως είναι',
  labelSaveAndAdd: 'Αποστολή και καταγραφή',
  labelSaveFailed: 'Δεν στάλθηκε. Έλεγξε τη σύνδεσή σου και δοκίμασε ξανά.',

  labelShared:
    'Στέλνεται για έλεγχο και, μόλις εγκριθεί, θα το έχουν όλοι. Αν στη φωτογραφία φαίνεται και το barcode, ο έλεγχος γίνεται αμέσως.',
  shelfLabelShared:
    'Στέλνεται για έλεγχο από άνθρωπο· μόλις εγκριθεί, το προϊόν θα δείχνει αυτές τις διατροφικές τιμές σε όλους. Το γεύμα σου τις παίρνει από τώρα.',
  shelfFixShared:
    'Στέλνεται για έλεγχο. Μέχρι να εγκριθεί, το προϊόν κρατά τις τωρινές διατροφικές τιμές του, για όλους.',

  labelAddedForAll: 'Προστέθηκε για όλους.',
  labelFixedForAll: 'Διορθώθηκε για όλους.',
  labelSentForCheck: 'Στάλθηκε για έλεγχο. Μόλις εγκριθεί, θα το έχουν όλοι.',
  shelfLabelApplied: 'Μπήκαν οι πραγματικές διατροφικές τιμές του, για όλους. Τις έχει και το γεύμα σου.',
  shelfLabelSent: 'Στάλθηκε για έλεγχο. Το γεύμα σου έχει τις τιμές της ετικέτας.',
  shelfLabelAppliedMealKept:
    'Μπήκαν οι πραγματικές διατροφικές τιμές του, για όλους. Δεν πειράξαμε το γεύμα σου, γιατί έχει αλλάξει από τότε που καταγράφηκε.',
  shelfLabelSentMealKept:
    'Στάλθηκε για έλεγχο. Δεν πειράξαμε το γεύμα σου, γιατί έχει αλλάξει από τότε που καταγράφηκε.',

  labelFixSentTitle: 'Στάλθηκε για έλεγχο',
  labelFixSent:
    'Μέχρι να εγκριθεί, το προϊόν μένει όπως είναι, για σένα και για όλους. Μπορείς όμως να το καταγράψεις τώρα με τις τιμές που έστειλες.',
  shelfLabelSentBody:
    'Μέχρι να εγκριθεί, το προϊόν κρατά τις τωρινές διατροφικές τιμές του, για σένα και για όλους. Μπορείς όμως να το καταγράψεις τώρα με τις τιμές που έστειλες.',
  shelfLabelAppliedTitle: 'Μπήκαν οι πραγματικές διατροφικές τιμές του',
  shelfLabelAppliedBody: 'Το προϊόν δείχνει πλέον τις διατροφικές τιμές της συσκευασίας του, σε όλους.',
  labelLogWithThese: 'Καταγραφή με αυτές τις τιμές',
};

/** Sending a label, and what comes of it at once. */
export const labelSending = { en, el };
