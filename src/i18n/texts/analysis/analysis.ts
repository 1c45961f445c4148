const en = {
  describeFoodTitle: 'Describe what you ate',
  fixTitle: 'Fix this meal',
};

const el: typeof en = {
  describeFoodTitle: 'Περίγραψε τι έφαγες',
  fixTitle: 'Διόρθωση γεύματος',
};

/** Reading a meal from a photo or a description, and fixing it. */
export const analysis = { en, el };
