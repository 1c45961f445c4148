const en = {
  aboutYou: 'About you',
  planSetupTitle: 'Your plan',

  setupMealHint: 'From Today, a photo is enough',
  targetSourceOwn: 'My own number',

  // Pieces that are appended to another text.
  listAnd: ' and ',
  whyBodyFat: (from: string, to: string) => ` and bring body fat from ${from}% to ${to}%`,
  whyTherefore: ', these are your daily numbers.',
  whyHold: '. These numbers hold it there.',
};

const el: typeof en = {
  aboutYou: 'Τα στοιχεία σου',
  planSetupTitle: 'Το πλάνο σου',

  setupMealHint: 'Από το «Σήμερα», αρκεί μια φωτογραφία',
  targetSourceOwn: 'Δικός μου αριθμός',

  listAnd: ' και ',
  whyBodyFat: (from, to) => ` και να πάει το λίπος από ${from}% σε ${to}%`,
  whyTherefore: ', αυτοί είναι οι ημερήσιοι αριθμοί σου.',
  whyHold: '. Αυτοί οι αριθμοί σε κρατούν εκεί.',
};

/** About you, the plan’s setup and the daily target. */
export const plan = { en, el };
