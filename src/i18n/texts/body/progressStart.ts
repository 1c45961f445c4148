/**
 * Words the welcome on the Progress screen and the checklist that follows the first steps. The
 * welcome says "three" in words and has three hints, in the same order as the plan form's steps:
 * you, today, goal. Adding or dropping a step means changing that sentence, the hints and the form
 * together. The checklist is a separate set of title and hint pairs, and its progress count comes
 * from the caller.
 */
const en = {
  welcomeTitle: 'Your journey starts here',
  welcomeBody:
    'Three short steps, and this page shows how far your goal is, how much to eat each day and how your body is doing.',
  welcomeStepYouHint: 'Height, age and sex',
  welcomeStepTodayHint: 'Your weight, and how much you move',
  welcomeStepGoalHint: 'The weight you want, and by when',
  welcomeStart: 'Let’s begin',
  welcomeNote: 'It takes about a minute. Everything can be changed later.',

  setupTitle: 'Set up your journey',
  // Finished items come first, then the total: 1 and 3 read "1 of 3". The total is not tied to the
  // entries below, so the caller has to keep it in step with the list it shows.
  setupCount: (done: number, total: number) => `${done} of ${total}`,
  setupYou: 'You and your weight',
  setupYouHint: 'They set how much you burn in a day',
  setupGoal: 'Your goal',
  setupGoalHint: 'How far is left, and how much to eat each day',
  setupMeal: 'Your first meal',
  setupMealHint: 'From Today, a photo is enough',
};

/**
 * The last hint quotes the Today screen as «Σήμερα», as the meal screen's way back does; renaming
 * that screen in Greek means changing both.
 */
const el: typeof en = {
  welcomeTitle: 'Η πορεία σου ξεκινά εδώ',
  welcomeBody:
    'Τρία σύντομα βήματα, και αυτή η σελίδα θα σου δείχνει πόσο απέχει ο στόχος σου, πόσο να τρως κάθε μέρα και πώς πάει το σώμα σου.',
  welcomeStepYouHint: 'Ύψος, ηλικία και φύλο',
  welcomeStepTodayHint: 'Το βάρος σου και πόσο κινείσαι',
  welcomeStepGoalHint: 'Τι βάρος θέλεις και ως πότε',
  welcomeStart: 'Ας ξεκινήσουμε',
  welcomeNote: 'Θέλει περίπου ένα λεπτό. Μπορείς να τα αλλάξεις όλα αργότερα.',

  setupTitle: 'Ετοίμασε την πορεία σου',
  setupCount: (done, total) => `${done} από ${total}`,
  setupYou: 'Εσύ και το βάρος σου',
  setupYouHint: 'Από αυτά βγαίνει πόσο καις τη μέρα',
  setupGoal: 'Ο στόχος σου',
  setupGoalHint: 'Πόσο μένει και πόσο να τρως κάθε μέρα',
  setupMeal: 'Το πρώτο σου γεύμα',
  setupMealHint: 'Από το «Σήμερα», αρκεί μια φωτογραφία',
};

/** The Progress screen’s welcome, and its list of first steps. */
export const progressStart = { en, el };
