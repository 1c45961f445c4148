/**
 * Labels the goal form and its starting point in English and Greek, with short templates for the
 * current and target values. The track texts take values complete with their unit, while the
 * starting line and the fat summary add the unit or percent sign themselves.
 */
const en = {
  goalWhat: 'What you are aiming for',
  goalWeightRow: 'Goal weight',
  goalFatRow: 'Goal body fat',

  goalTrackNow: (value: string) => `${value} now`,
  goalTrackGoal: (value: string) => `goal ${value}`,
  // Both values need their unit, as in "78 kg" and "72 kg"; the same sentence then also works for
  // "24%" and "20%".
  goalTrackLabel: (now: string, goal: string) => `You are at ${now}, aiming for ${goal}`,

  planYourDetails: 'Your details',
  planMoreDetails: 'More detail',
  planLessDetails: 'Less detail',

  goalStartTitle: 'Starting point',
  goalStartLine: (weight: string, unit: string, date: string) => `${weight} ${unit} on ${date}`,
  goalStartHint: 'Your progress is counted from here. Starting over keeps your goal and counts from today.',
  goalStartReset: 'Start over from today',

  goalNeedsWeight: 'Add your current weight under About you, and a goal weight above.',
  // Adds the percent sign, so pass "20" and not "20%".
  goalFatSummary: (percent: string) => `${percent}% body fat`,
  goalSteadyPace: 'steady pace',
};

const el: typeof en = {
  goalWhat: 'Πού θέλεις να φτάσεις',
  goalWeightRow: 'Στόχος βάρους',
  goalFatRow: 'Στόχος λίπους',

  goalTrackNow: (value) => `${value} τώρα`,
  goalTrackGoal: (value) => `στόχος ${value}`,
  goalTrackLabel: (now, goal) => `τώρα ${now}, με στόχο ${goal}`,

  planYourDetails: 'Τα στοιχεία σου',
  planMoreDetails: 'Περισσότερες λεπτομέρειες',
  planLessDetails: 'Λιγότερες λεπτομέρειες',

  goalStartTitle: 'Αφετηρία',
  // The article στις needs a date that starts with the day, such as 12 Μαΐου.
  goalStartLine: (weight, unit, date) => `${weight} ${unit} στις ${date}`,
  goalStartHint: 'Η πρόοδός σου μετράει από εδώ. Αν ξεκινήσεις ξανά, ο στόχος μένει και η πρόοδος μετράει από σήμερα.',
  goalStartReset: 'Ξεκίνα ξανά από σήμερα',

  goalNeedsWeight: 'Γράψε το βάρος σου στα στοιχεία σου και βάλε στόχο βάρους.',
  goalFatSummary: (percent) => `${percent}% λίπος`,
  goalSteadyPace: 'σταθερός ρυθμός',
};

/** Setting a goal, and where it started. */
export const goalPage = { en, el };
