/**
 * Holds the English and Greek wording around the AI reading of a meal: the progress steps, the
 * facts shown meanwhile, the notices about the daily allowance, and the notices for a setup
 * without an AI reader. The step labels are keyed by step, while the facts are a plain list to be
 * picked by position. The last group has one text for each way in, such as camera, description or
 * correction, because what the person can do instead differs between them. Only the elapsed
 * seconds and the renewal times are filled in at call time.
 */
const en = {
  describeFoodTitle: 'Describe what you ate',
  fixTitle: 'Fix this meal',

  analysisSteps: {
    prepare: 'Preparing the photo',
    look: 'Looking at the plate',
    read: 'Reading your description',
    name: 'Naming each food',
    portion: 'Estimating portions',
    match: 'Matching to nutrition tables',
    add: 'Adding up calories and protein',
  },
  analysisSlow: 'Taking a little longer than usual — still working.',
  // The number is printed as it is, so a fraction would show all its digits. A caller that wants
  // "4 s" has to pass a whole number.
  analysisSeconds: (seconds: number) => `${seconds} s`,
  analysisDidYouKnow: 'Did you know?',
  analysisFacts: [
    'A tablespoon of olive oil has about 120 kcal, and a photo hardly shows it.',
    'Feta has about 14 g of protein and 21 g of fat in 100 g.',
    'A cup of cooked lentils brings about 18 g of protein and 15 g of fibre.',
    'Strained yogurt has about twice the protein of ordinary yogurt.',
    'A fork or a hand in the photo helps to tell how big the portion is.',
    'A thick slice of village bread has about 130 kcal.',
    'A plate is easiest to read in good light, from a little above, with all of it in the frame.',
  ],

  readingInDoubt: 'Part of this reading is a guess. Check the foods and their amounts.',

  readingsMealNote:
    'Today’s AI readings are used up, so this one was not read. Add the foods yourself, or try again once they are back.',
  readingsLastOne: 'One AI reading left today.',
  readingsUsedUpTitle: 'Today’s AI readings are used up',
  // Today and tomorrow are two separate functions, so the caller compares the dates and this text
  // only receives the clock time. The time comes as text, already formatted for the reader's
  // language.
  readingsBackToday: (time: string) => `They come back today at ${time}.`,
  readingsBackTomorrow: (time: string) => `They come back tomorrow at ${time}.`,
  readingsUsedUpBody:
    'You can keep logging as usual: scan a pack, or search for a food. Your recent foods are at the top.',

  noReaderCamera: 'No AI reader is set up: the photo is kept, and you add its foods.',
  noReaderDescribe: 'No AI reader is set up, so name the foods and amounts plainly: “2 eggs and 50 g feta”.',
  noReaderFix:
    'No AI reader is set up, so a note can’t be worked in. Change the amounts on the meal, or search for a food.',
  noReaderPhoto: 'No AI reader is set up, so this photo was not read. Add its foods yourself.',
  noReaderWords: 'No AI reader is set up, and the catalog has no food by these words. Add the foods yourself.',
};

/**
 * The type checks the step keys by name, but analysisFacts is only typed as a list of strings, so
 * a different number of facts in each language would still compile. The two lists now run in the
 * same order, so a position means the same fact in both; keep that when adding or removing one. A
 * position should be taken within the length of the list in use.
 */
const el: typeof en = {
  describeFoodTitle: 'Περίγραψε τι έφαγες',
  fixTitle: 'Διόρθωση γεύματος',

  analysisSteps: {
    prepare: 'Ετοιμάζει τη φωτογραφία',
    look: 'Κοιτάζει το πιάτο',
    read: 'Διαβάζει την περιγραφή σου',
    name: 'Αναγνωρίζει κάθε τροφή',
    portion: 'Εκτιμά τις μερίδες',
    match: 'Ψάχνει στους διατροφικούς πίνακες',
    add: 'Αθροίζει θερμίδες και πρωτεΐνη',
  },
  analysisSlow: 'Αργεί λίγο περισσότερο απ’ ό,τι συνήθως — η ανάλυση συνεχίζεται.',
  // Only the unit differs from English. The number itself gets no Greek formatting, so a fraction
  // would keep its decimal point.
  analysisSeconds: (seconds) => `${seconds} δλ.`,
  analysisDidYouKnow: 'Το ήξερες;',
  analysisFacts: [
    'Μια κουταλιά της σούπας ελαιόλαδο έχει περίπου 120 θερμίδες, και στη φωτογραφία σχεδόν δεν φαίνεται.',
    'Η φέτα έχει περίπου 14 g πρωτεΐνη και 21 g λίπος στα 100 g.',
    'Ένα φλιτζάνι βρασμένες φακές δίνει περίπου 18 g πρωτεΐνη και 15 g φυτικές ίνες.',
    'Το στραγγιστό γιαούρτι έχει περίπου τη διπλάσια πρωτεΐνη από το απλό.',
    'Ένα πιρούνι ή ένα χέρι στη φωτογραφία βοηθά να φανεί πόσο μεγάλη είναι η μερίδα.',
    'Μια χοντρή φέτα χωριάτικο ψωμί έχει περίπου 130 θερμίδες.',
    'Το πιάτο αναγνωρίζεται καλύτερα με καλό φως, λίγο από ψηλά και ολόκληρο μέσα στο κάδρο.',
  ],

  readingInDoubt: 'Η ανάλυση δεν είναι σίγουρη για όλα. Έλεγξε τις τροφές και τις ποσότητες.',

  readingsMealNote:
    'Οι σημερινές αναλύσεις AI τελείωσαν, οπότε αυτό το γεύμα δεν αναλύθηκε. Πρόσθεσε εσύ τις τροφές ή δοκίμασε ξανά όταν ανανεωθούν.',
  readingsLastOne: 'Σου μένει μία ανάλυση AI για σήμερα.',
  readingsUsedUpTitle: 'Οι σημερινές αναλύσεις AI τελείωσαν',
  // The time follows "στις", the plural form of "at", so it should be a bare clock time with no
  // preposition of its own.
  readingsBackToday: (time) => `Ανανεώνονται σήμερα στις ${time}.`,
  readingsBackTomorrow: (time) => `Ανανεώνονται αύριο στις ${time}.`,
  readingsUsedUpBody:
    'Μπορείς να συνεχίσεις κανονικά: σκάναρε μια συσκευασία ή αναζήτησε μια τροφή. Οι πρόσφατες τροφές σου βγαίνουν πρώτες.',

  noReaderCamera: 'Δεν έχει ρυθμιστεί ανάλυση AI: η φωτογραφία αποθηκεύεται και τις τροφές τις προσθέτεις εσύ.',
  noReaderDescribe: 'Δεν έχει ρυθμιστεί ανάλυση AI, οπότε γράψε μόνο τροφές και ποσότητες: «2 αυγά και 50 g φέτα».',
  noReaderFix:
    'Δεν έχει ρυθμιστεί ανάλυση AI, οπότε το γεύμα δεν διορθώνεται με σημείωση. Άλλαξε τις ποσότητες στο γεύμα ή αναζήτησε μια τροφή.',
  noReaderPhoto: 'Δεν έχει ρυθμιστεί ανάλυση AI, οπότε η φωτογραφία δεν αναλύθηκε. Πρόσθεσε εσύ τις τροφές.',
  noReaderWords:
    'Δεν έχει ρυθμιστεί ανάλυση AI και ο κατάλογος δεν έχει τροφή με αυτές τις λέξεις. Πρόσθεσε εσύ τις τροφές.',
};

/** Reading a meal from a photo or a description, and fixing it. */
export const analysis = { en, el };
