const en = {
  aboutYou: 'About you',
  planSetupTitle: 'Your plan',
};

const el: typeof en = {
  aboutYou: 'Τα στοιχεία σου',
  planSetupTitle: 'Το πλάνο σου',
};

/** About you, the plan’s setup and the daily target. */
export const plan = { en, el };
