const en = {
  aboutYou: 'About you',
  planSetupTitle: 'Your plan',
};

const el: typeof en = {
  aboutYou: 'Τα στοιχεία σου',
  planSetupTitle: 'Το πλάνο σου',
};

/** About you and the plan’s setup. */
export const plan = { en, el };
