const en = {
  describeFoodTitle: 'Describe what you ate',
  fixTitle: 'Fix this meal',

  analysisDidYouKnow: 'Did you know?',
};

const el: typeof en = {
  describeFoodTitle: 'Περίγραψε τι έφαγες',
  fixTitle: 'Διόρθωση γεύματος',

  analysisDidYouKnow: 'Ήξερες ότι;',
};

/** Reading a meal from a photo or a description, and fixing it. */
export const analysis = { en, el };
