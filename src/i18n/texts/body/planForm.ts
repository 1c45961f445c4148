/**
 * Supplies the labels, hints and error messages of the plan's form in both languages, with its
 * three steps, its result and its reset. Nothing is validated here: the caller finds a value out
 * of range and passes the limits to the matching message. Each step is a title and a body whose
 * keys differ only by the ending "Body". The reset text promises that meals and photos stay, so
 * the code that erases the data has to keep to that, and a change there needs new wording in both
 * languages.
 */
const en = {
  female: 'Female',
  male: 'Male',
  heightCm: 'Height (cm)',
  heightIn: 'Height (in)',
  birthYear: 'Birth year',
  birthYearHint: 'Four digits, for example 1990. Used for your daily calorie target.',
  currentWeightKg: 'Current weight (kg)',
  currentWeightLb: 'Current weight (lb)',
  currentBodyFat: 'Current body fat %',
  goalWeightKgMetric: 'Goal weight (kg)',
  /** Despite its name, the label in pounds. */
  goalWeightKg: 'Goal weight (lb)',
  goalBodyFat: 'Goal body fat %',
  goalFatHint: 'Body fat is optional.',

  // The unit is a parameter so that one message serves both the centimetre and the inch field. The
  // limits must already be in that unit: 100, 250 and 'cm' read as "from 100 to 250 cm".
  heightOff: (min: number, max: number, unit: string) =>
    `That is not a height. Enter one from ${min} to ${max} ${unit}.`,
  // Convert the limits before the call when the field is in pounds, since the text only prints the
  // numbers beside the unit. A long fraction left by the conversion would show in full.
  weightOff: (min: number, max: number, unit: string) =>
    `That is not a weight. Enter one from ${min} to ${max} ${unit}.`,
  // Takes no unit, because body fat is a percentage in either system; the sign is part of the
  // text.
  bodyFatOff: (min: number, max: number) => `That is not a body fat. Enter one from ${min} to ${max}%.`,
  // The years go in as plain numbers on purpose: 1920 reads "1920", while a number formatter with
  // grouping would show "1,920" and contradict the four digits asked for.
  birthYearOff: (min: number, max: number) => `Enter a year of birth from ${min} to ${max}, in four digits.`,
  // Kept apart from the message for the current weight, so that a goal can have limits and wording
  // of its own.
  goalWeightOff: (min: number, max: number, unit: string) =>
    `That is not a weight to aim for. Enter one from ${min} to ${max} ${unit}.`,
  goalFatOff: (min: number, max: number) => `Enter a body fat from ${min} to ${max}%.`,

  planHowActive: 'How active is a usual day?',
  sitting: 'Sitting',
  light: 'Light',
  moderate: 'Moderate',
  active: 'Active',
  activitySitting: 'Mostly at a desk, little walking',
  activityLight: 'On your feet, or exercise 1–3 times a week',
  activityModerate: 'Exercise 3–5 times a week',
  activityActive: 'Hard exercise nearly every day',
  // Shown in place of the activity's effect when the user has given a number; the text only states
  // that this number counts and does not make it so.
  activityOverridden: (kcal: number) => `Your own ${kcal} kcal a day counts instead of this.`,
  activityUseFormula: 'Automatic',

  // Counts from one: the second of three steps is passed as 2 and 3. A zero-based index would read
  // "Step 0 of 3".
  planStepOf: (step: number, steps: number) => `Step ${step} of ${steps}`,
  planStepYou: 'About you',
  planStepYouBody: 'These set how much your body burns in a day.',
  planStepToday: 'Where you are today',
  planStepTodayBody: 'Your weight now, and how active a usual day is.',
  planStepGoal: 'Where you want to be',
  planStepGoalBody: 'Your goal sets how much to eat each day. You can leave it blank and just keep your weight.',
  planNext: 'Continue',

  planDailyTarget: 'Daily target',
  // A fraction such as 112.5 would print with a point in Greek too, so this expects whole grams.
  planResultProtein: (grams: number) => `Protein ${grams} g a day`,
  // The amount is text because its decimal mark depends on the language: '4.5' here, '4,5' in
  // Greek.
  planResultToGo: (amount: string, unit: string) => `${amount} ${unit} to go`,
  planSeeGoal: 'Your goal',
  targetNeeds: 'Add your weight, height and birth year above to see it.',

  planResetAction: 'Start again from the beginning',
  planResetTitle: 'Start again?',
  planResetBody:
    'This erases your details, your goal and your measurements, so you can enter them anew. Your meals and photos stay.',
  planResetConfirm: 'Start again',
};

/**
 * The odd pair of goal weight keys means the same here as in English: goalWeightKg is in pounds
 * and goalWeightKgMetric in kilos, so swapping them to fit the names would mislabel the field. The
 * activity names are feminine to agree with "δραστηριότητα", which they follow in the composed
 * activity label.
 */
const el: typeof en = {
  female: 'Γυναίκα',
  male: 'Άνδρας',
  heightCm: 'Ύψος (cm)',
  heightIn: 'Ύψος (in)',
  birthYear: 'Έτος γέννησης',
  birthYearHint: 'Τέσσερα ψηφία, για παράδειγμα 1990. Χρειάζεται για τον ημερήσιο στόχο θερμίδων.',
  currentWeightKg: 'Τωρινό βάρος (kg)',
  currentWeightLb: 'Τωρινό βάρος (lb)',
  currentBodyFat: 'Τωρινό λίπος %',
  goalWeightKgMetric: 'Στόχος βάρους (kg)',
  goalWeightKg: 'Στόχος βάρους (lb)',
  goalBodyFat: 'Στόχος λίπους %',
  goalFatHint: 'Το ποσοστό λίπους είναι προαιρετικό.',

  heightOff: (min, max, unit) => `Αυτό δεν μοιάζει με ύψος. Γράψε από ${min} έως ${max} ${unit}.`,
  weightOff: (min, max, unit) => `Αυτό δεν μοιάζει με βάρος. Γράψε από ${min} έως ${max} ${unit}.`,
  bodyFatOff: (min, max) => `Αυτό δεν μοιάζει με ποσοστό λίπους. Γράψε από ${min} ως ${max}%.`,
  birthYearOff: (min, max) => `Γράψε έτος γέννησης από ${min} έως ${max}, με τέσσερα ψηφία.`,
  goalWeightOff: (min, max, unit) => `Αυτό το βάρος δεν μπορεί να είναι στόχος. Γράψε από ${min} έως ${max} ${unit}.`,
  goalFatOff: (min, max) => `Γράψε ποσοστό λίπους από ${min} ως ${max}%.`,

  planHowActive: 'Τι δραστηριότητα έχεις μια συνηθισμένη μέρα;',
  sitting: 'Καθιστική',
  light: 'Ελαφριά',
  moderate: 'Μέτρια',
  active: 'Έντονη',
  activitySitting: 'Κυρίως σε γραφείο, λίγο περπάτημα',
  activityLight: 'Ορθοστασία ή άσκηση 1–3 φορές την εβδομάδα',
  activityModerate: 'Άσκηση 3–5 φορές την εβδομάδα',
  activityActive: 'Σκληρή άσκηση σχεδόν κάθε μέρα',
  activityOverridden: (kcal) => `Αντί γι’ αυτό μετράει ο δικός σου αριθμός, ${kcal} kcal τη μέρα.`,
  activityUseFormula: 'Αυτόματα',

  // Keeps the order of the English parameters, step first. Both are numbers, so swapping them
  // would compile and read "Βήμα 3 από 2".
  planStepOf: (step, steps) => `Βήμα ${step} από ${steps}`,
  planStepYou: 'Λίγα για σένα',
  planStepYouBody: 'Από αυτά βγαίνει πόσο καίει το σώμα σου σε μια μέρα.',
  planStepToday: 'Πού είσαι σήμερα',
  planStepTodayBody: 'Το βάρος σου τώρα και πόσο κινείσαι μια συνηθισμένη μέρα.',
  planStepGoal: 'Πού θέλεις να φτάσεις',
  planStepGoalBody:
    'Ο στόχος σου ορίζει πόσο θα τρως κάθε μέρα. Μπορείς να τον αφήσεις κενό και απλώς να κρατήσεις το βάρος σου.',
  planNext: 'Συνέχεια',

  planDailyTarget: 'Ημερήσιος στόχος',
  planResultProtein: (grams) => `Πρωτεΐνη ${grams} g τη μέρα`,
  // The word for "to go" comes after the unit, so the amount and unit can be passed in the same
  // order for both languages.
  planResultToGo: (amount, unit) => `${amount} ${unit} ακόμη`,
  planSeeGoal: 'Ο στόχος σου',
  targetNeeds: 'Συμπλήρωσε πιο πάνω βάρος, ύψος και έτος γέννησης για να τον δεις.',

  planResetAction: 'Ξεκίνα ξανά από την αρχή',
  planResetTitle: 'Ξανά από την αρχή;',
  planResetBody:
    'Σβήνονται τα στοιχεία σου, ο στόχος σου και οι μετρήσεις σου, για να τα βάλεις ξανά. Τα γεύματα και οι φωτογραφίες σου μένουν.',
  planResetConfirm: 'Από την αρχή',
};

/** The fields of the plan, and the two screens that ask for them: about you and the setup. */
export const planForm = { en, el };
