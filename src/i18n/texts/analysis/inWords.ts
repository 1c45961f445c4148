/**
 * Holds the English and Greek wording for logging a meal by description and for correcting one
 * afterwards. The texts follow three paths: describing a new meal, adding a note that is worked
 * into an existing meal, and having its photo read again. Each path has its own failure texts,
 * because the way out differs: write more, change the note, or try later. The whole set is fixed
 * strings, so nothing has to be passed in.
 */
const en = {
  describeFoodBody: 'As you would tell a friend. You can fix it after.',
  describeFoodPlaceholder: 'e.g. a Greek salad with extra oil, or a Fage 2% cup',
  describeFoodSubmit: 'Log this',
  describeTooShort: 'Write a bit more — a dish or a product name is enough.',
  couldNotLogDescription: 'Could not log that description. Try again.',

  amendBody: 'Say what was different or missing and it is worked into the meal — no need to find it in a list.',
  amendLabel: 'What should change?',
  amendPlaceholder: 'e.g. it had honey, not sugar',
  amendBusy: 'Working it in…',
  amendNothing: 'That note changes nothing on the meal.',
  amendFailed: 'Could not work out that change. Try again in a moment.',
  fixSend: 'Send',
  fixRecheck: 'Look at the photo again',
  fixSearchFoods: 'Search foods',
  reviseTooShort: 'Tell it a little more about what this is.',
  reviseMealGone: 'That meal is gone.',
  reviseNoPhoto: 'The original photo is not on this device.',
  reviseFailed: 'Could not re-read that photo. Try again in a moment.',
  mealChanged: 'Meal changed',
};

/**
 * A note that changes nothing and a change that failed have separate texts, amendNothing and
 * amendFailed. Keep them apart when rewording, since only the second invites the person to try
 * again.
 */
const el: typeof en = {
  describeFoodBody: 'Όπως θα το έλεγες σε έναν φίλο. Μπορείς να το διορθώσεις μετά.',
  describeFoodPlaceholder: 'π.χ. μια χωριάτικη με έξτρα λάδι ή ένα κεσεδάκι ΦΑΓΕ 2%',
  describeFoodSubmit: 'Κατάγραψέ το',
  describeTooShort: 'Γράψε λίγο ακόμη — αρκεί το όνομα ενός φαγητού ή ενός προϊόντος.',
  couldNotLogDescription: 'Η περιγραφή δεν καταγράφηκε. Δοκίμασε ξανά.',

  amendBody: 'Πες τι ήταν αλλιώς ή τι λείπει και θα μπει στο γεύμα — χωρίς να το ψάχνεις σε λίστα.',
  amendLabel: 'Τι να αλλάξει;',
  amendPlaceholder: 'π.χ. είχε μέλι, όχι ζάχαρη',
  amendBusy: 'Το διορθώνω…',
  amendNothing: 'Αυτή η σημείωση δεν αλλάζει κάτι στο γεύμα.',
  amendFailed: 'Η αλλαγή δεν έγινε. Δοκίμασε ξανά σε λίγο.',
  fixSend: 'Αποστολή',
  fixRecheck: 'Ξαναδές τη φωτογραφία',
  fixSearchFoods: 'Αναζήτηση τροφών',
  reviseTooShort: 'Περίγραψε λίγο πιο αναλυτικά τι είναι.',
  reviseMealGone: 'Αυτό το γεύμα δεν υπάρχει πια.',
  reviseNoPhoto: 'Η αρχική φωτογραφία δεν είναι σε αυτή τη συσκευή.',
  reviseFailed: 'Η νέα ανάλυση της φωτογραφίας δεν έγινε. Δοκίμασε ξανά σε λίγο.',
  mealChanged: 'Το γεύμα άλλαξε',
};

/** Logging a meal in words, and fixing one in words. */
export const inWords = { en, el };
