const en = {
  aboutYou: 'About you',
  planSetupTitle: 'Your plan',

  setupMealHint: 'From Today, a photo is enough',
};

const el: typeof en = {
  aboutYou: 'Τα στοιχεία σου',
  planSetupTitle: 'Το πλάνο σου',

  setupMealHint: 'Από το «Σήμερα», αρκεί μια φωτογραφία',
};

/** About you and the plan’s setup. */
export const plan = { en, el };
