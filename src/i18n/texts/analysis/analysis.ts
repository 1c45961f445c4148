const en = {
  describeFoodTitle: 'Describe what you ate',
  fixTitle: 'Fix this meal',

  analysisDidYouKnow: 'Did you know?',

  readingsLastOne: 'One AI reading left today.',
  readingsUsedUpTitle: 'Today’s AI readings are used up',
  readingsBackToday: (time: string) => `They come back today at ${time}.`,
  readingsBackTomorrow: (time: string) => `They come back tomorrow at ${time}.`,
  readingsUsedUpBody:
    'You can keep logging as usual: scan a pack, or search for a food. Your recent foods are at the top.',
};

const el: typeof en = {
  describeFoodTitle: 'Περίγραψε τι έφαγες',
  fixTitle: 'Διόρθωση γεύματος',

  analysisDidYouKnow: 'Ήξερες ότι;',

  readingsLastOne: 'Σου μένει μία ανάγνωση AI για σήμερα.',
  readingsUsedUpTitle: 'Οι σημερινές αναγνώσεις AI τελείωσαν',
  readingsBackToday: (time) => `Ανανεώνονται σήμερα στις ${time}.`,
  readingsBackTomorrow: (time) => `Ανανεώνονται αύριο στις ${time}.`,
  readingsUsedUpBody:
    'Μπορείς να συνεχίσεις κανονικά: σκάναρε μια συσκευασία ή αναζήτησε μια τροφή. Οι πρόσφατες τροφές σου βγαίνουν πρώτες.',
};

/** Reading a meal from a photo or a description, and fixing it. */
export const analysis = { en, el };
