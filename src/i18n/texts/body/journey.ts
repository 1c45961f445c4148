/*
 * Words the progress towards a goal in English and Greek: the note beside the main figure, a
 * sentence on pace or date, rows for weight and body fat, and the message on arrival. The caller
 * decides which state applies and passes formatted amounts without a sign, as losing, gaining,
 * ahead and behind are separate entries. Most entries stand alone, but the ones describing the
 * present pace are fragments meant to be joined.
 */
import { counted } from '../../grammar';

const en = {
  editGoal: 'Edit goal',
  goalNewGoal: 'Set a new goal',

  // The notes under the card's figure.
  goalYours: 'your goal',
  // Continues the figure shown above it, so it names the target and not the amount left: a figure
  // of 4 kg is followed by "left to 70 kg".
  goalKgLeft: (goal: string, unit: string) => `left to ${goal} ${unit}`,
  // Has no unit parameter, because the kilos or pounds belong to the figure above; the percentage
  // is the goal, not the current reading.
  goalFatKgLeft: (pct: string) => `of fat left to ${pct}%`,
  goalWeightReachedNote: (goal: string, unit: string) => `you reached ${goal} ${unit}`,
  goalReachedNote: 'you reached your goal',
  goalAtNote: 'your weight now',

  goalSayNoWeight: 'Write down your weight and the journey begins.',
  goalSayStarted: 'The journey has just begun.',
  goalSayStartedBy: (date: string) => `The journey has just begun. The goal is for ${date}.`,
  goalSayDated: (date: string) => `The goal is for ${date}. Your next weigh-in shows how it is going.`,
  goalSayGone: 'The date has passed. Tap to set a new one.',
  goalSayOnTrack: (date: string) => `You are on course for ${date}.`,
  // The amount is a distance from the plan in weight, not in days, and must be positive; being
  // behind has its own sentence.
  goalSayAhead: (amount: string, unit: string) => `You are ${amount} ${unit} ahead of plan.`,
  goalSayArrival: (date: string) => `At this pace you get there around ${date}.`,
  goalSayBehind: (amount: string, unit: string) => `You are ${amount} ${unit} behind plan.`,
  // The weekly amount is what the date requires from now on, not the pace the user currently has,
  // which the goalSayNow entries describe.
  goalSayNeeds: (amount: string, unit: string, date: string) =>
    `For ${date} you need to lose ${amount} ${unit} a week.`,
  goalSayNeedsGain: (amount: string, unit: string, date: string) =>
    `For ${date} you need to gain ${amount} ${unit} a week.`,
  // The date opens the sentence, so it must be readable with no word before it.
  goalSayTooFast: (amount: string, unit: string, date: string) =>
    `${date} would take ${amount} ${unit} a week, faster than is safe. Tap to pick a later date.`,
  // The reason differs from the loss version: there the limit is safety, here it is how fast
  // muscle can be built.
  goalSayTooFastGain: (amount: string, unit: string, date: string) =>
    `For ${date} it takes ${amount} ${unit} a week, faster than the body builds muscle. Tap to pick a later date.`,
  planNoPace: 'Weigh in a few times over a week or two and your pace shows here.',
  // Names no date, so it suits a goal that has a weekly rate but no deadline to mention.
  goalSayPlan: (amount: string, unit: string) => `You need to lose about ${amount} ${unit} a week.`,
  goalSayPlanGain: (amount: string, unit: string) => `Aim to put on about ${amount} ${unit} a week.`,
  goalSayNowFlat: 'Right now your weight is holding steady',
  // Ends without a full stop so that goalSayNowArrival can follow. The caller has to close the
  // sentence.
  goalSayNowLosing: (amount: string, unit: string) => `Right now you are losing ${amount} ${unit} a week`,
  goalSayNowGaining: (amount: string, unit: string) => `Right now you are gaining ${amount} ${unit} a week`,
  // The leading space is needed: joined to the losing text it gives "Right now you are losing 0.4
  // kg a week and would get there around 12 May". It also ends without a full stop.
  goalSayNowArrival: (date: string) => ` and would get there around ${date}`,
  goalSayGainFast: 'That is faster than the body builds muscle: most of the extra is fat.',
  // For a weight goal that is met while the fat goal is not. The current percentage comes before
  // the target.
  goalSayFatLeft: (goal: string, unit: string, fromPct: string, toPct: string) =>
    `You reached ${goal} ${unit}. Your body fat is ${fromPct}% and the goal is ${toPct}%: from here it is about losing fat and building muscle, not the scale.`,
  // Used when there is no current body fat reading to compare, so the goal percentage is the sole
  // figure.
  goalSayFatUnknown: (pct: string) => `You reached your weight. Enter your body fat to see how far ${pct}% is.`,

  goalRowWeight: 'Weight',
  goalRowFat: 'Body fat',
  goalFatRowUnknown: (pct: string) => `The goal is ${pct}%. Enter your body fat to see how far it is.`,
  goalFatRowReached: (pct: string) => `You are already at ${pct}%.`,
  goalFatRowTo: (fromPct: string, toPct: string) => `From ${fromPct}% to ${toPct}%.`,
  goalFatRowLeft: (amount: string, unit: string) => `${amount} ${unit} of fat to go.`,
  // The time arrives as finished wording, such as "4 to 8 months", because "of weights" follows it
  // directly.
  goalFatRowMuscle: (amount: string, unit: string, time: string) =>
    `It takes ${amount} ${unit} more muscle: ${time} of weights and enough protein.`,
  // The last argument is the body fat expected at the goal weight with today's muscle, not the
  // goal percentage. With 60 kg besides fat and a goal of 75 kg, it is 15 / 75 = 20. As a plain
  // number it is printed as it comes, so it should be rounded beforehand.
  goalFatRowClash: (goal: string, unit: string, muscle: string, pct: number) =>
    `At ${goal} ${unit} it does not work out: it takes ${muscle} ${unit} more muscle. With the muscle you have, you would be at about ${pct}%. Tap to change the goal.`,

  goalAt: 'You are at your goal',
  goalCheer: 'You did it!',
  // Weeks stay a number so that counted can choose between the singular and plural noun. From 82
  // to 75 over 10 weeks reads "From 82 to 75 kg in 10 weeks."
  goalCheerStory: (from: string, to: string, unit: string, weeks: number) =>
    `From ${from} to ${to} ${unit} in ${counted(weeks, 'week', 'weeks')}.`,
  goalCheerFat: 'Your body fat reached its goal too.',
  goalCheerHold: 'Your calories now hold you here.',
  goalCheerNext: 'Enjoy it, and set the next one whenever you like.',
};

/**
 * Dates are placed after τις or στις throughout this table, so they must be given as a day and
 * month in Greek.
 */
const el: typeof en = {
  editGoal: 'Αλλαγή στόχου',
  goalNewGoal: 'Βάλε νέο στόχο',

  goalYours: 'ο στόχος σου',
  goalKgLeft: (goal, unit) => `ακόμη ως τα ${goal} ${unit}`,
  // Starts with λίπους, a genitive that depends on the figure above it, and makes no sense without
  // that figure.
  goalFatKgLeft: (pct) => `λίπους ακόμη ως το ${pct}%`,
  goalWeightReachedNote: (goal, unit) => `έφτασες στα ${goal} ${unit}`,
  goalReachedNote: 'έφτασες στον στόχο σου',
  goalAtNote: 'το βάρος σου τώρα',

  goalSayNoWeight: 'Γράψε το βάρος σου και η πορεία ξεκινά.',
  goalSayStarted: 'Η πορεία μόλις ξεκίνησε.',
  goalSayStartedBy: (date) => `Η πορεία μόλις ξεκίνησε. Ο στόχος είναι για τις ${date}.`,
  goalSayDated: (date) => `Ο στόχος είναι για τις ${date}. Το επόμενο ζύγισμα θα δείξει πώς πας.`,
  goalSayGone: 'Η ημερομηνία πέρασε. Πάτα για να βάλεις νέα.',
  goalSayOnTrack: (date) => `Είσαι σε καλό δρόμο για τις ${date}.`,
  goalSayAhead: (amount, unit) => `Είσαι ${amount} ${unit} μπροστά από το πλάνο.`,
  goalSayArrival: (date) => `Με αυτόν τον ρυθμό φτάνεις γύρω στις ${date}.`,
  goalSayBehind: (amount, unit) => `Είσαι ${amount} ${unit} πίσω από το πλάνο.`,
  goalSayNeeds: (amount, unit, date) => `Για τις ${date} χρειάζεται να χάνεις ${amount} ${unit} την εβδομάδα.`,
  goalSayNeedsGain: (amount, unit, date) => `Για τις ${date} χρειάζεται να παίρνεις ${amount} ${unit} την εβδομάδα.`,
  goalSayTooFast: (amount, unit, date) =>
    `Για τις ${date} θέλει ${amount} ${unit} την εβδομάδα, πιο γρήγορα απ’ όσο είναι ασφαλές. Πάτα για να δώσεις περισσότερο χρόνο.`,
  goalSayTooFastGain: (amount, unit, date) =>
    `Για τις ${date} θέλει ${amount} ${unit} την εβδομάδα, πιο γρήγορα απ’ όσο το σώμα χτίζει μυς. Πάτα για να δώσεις περισσότερο χρόνο.`,
  planNoPace: 'Ζυγίσου μερικές φορές μέσα σε μία ή δύο εβδομάδες και θα δεις εδώ τον ρυθμό σου.',
  goalSayPlan: (amount, unit) => `Χρειάζεται να χάνεις γύρω στα ${amount} ${unit} την εβδομάδα.`,
  goalSayPlanGain: (amount, unit) => `Προσπάθησε να παίρνεις γύρω στα ${amount} ${unit} την εβδομάδα.`,
  goalSayNowFlat: 'Τώρα το βάρος σου μένει σταθερό',
  goalSayNowLosing: (amount, unit) => `Τώρα χάνεις ${amount} ${unit} την εβδομάδα`,
  goalSayNowGaining: (amount, unit) => `Τώρα παίρνεις ${amount} ${unit} την εβδομάδα`,
  // Keeps the leading space and the open ending of the English fragment, so the same joining code
  // works for both languages.
  goalSayNowArrival: (date) => ` και φτάνεις γύρω στις ${date}`,
  goalSayGainFast: 'Παίρνεις βάρος πιο γρήγορα απ’ όσο το σώμα χτίζει μυς: το παραπάνω είναι κυρίως λίπος.',
  goalSayFatLeft: (goal, unit, fromPct, toPct) =>
    `Έφτασες στα ${goal} ${unit}. Το λίπος σου είναι ${fromPct}% και ο στόχος ${toPct}%: από εδώ και πέρα μετράει να χάνεις λίπος και να χτίζεις μυς, όχι η ζυγαριά.`,
  goalSayFatUnknown: (pct) =>
    `Έφτασες στο βάρος που ήθελες. Γράψε το ποσοστό λίπους σου για να δεις πόσο απέχει το ${pct}%.`,

  goalRowWeight: 'Βάρος',
  goalRowFat: 'Λίπος',
  goalFatRowUnknown: (pct) => `Ο στόχος είναι ${pct}%. Γράψε το ποσοστό λίπους σου για να δεις πόσο απέχεις.`,
  goalFatRowReached: (pct) => `Είσαι ήδη στο ${pct}%.`,
  goalFatRowTo: (fromPct, toPct) => `Από ${fromPct}% σε ${toPct}%.`,
  goalFatRowLeft: (amount, unit) => `Ακόμη ${amount} ${unit} λίπους.`,
  goalFatRowMuscle: (amount, unit, time) =>
    `Θέλει ${amount} ${unit} περισσότερη μυϊκή μάζα: ${time} με βάρη και αρκετή πρωτεΐνη.`,
  goalFatRowClash: (goal, unit, muscle, pct) =>
    `Στα ${goal} ${unit} δεν βγαίνει: θέλει ${muscle} ${unit} περισσότερη μυϊκή μάζα. Με τους μυς που έχεις θα ήσουν γύρω στο ${pct}%. Πάτα για να αλλάξεις τον στόχο.`,

  goalAt: 'Είσαι στον στόχο σου',
  goalCheer: 'Τα κατάφερες!',
  // The nouns are passed in the form that follows σε; the unit is printed once, after the second
  // weight, so both weights must share it.
  goalCheerStory: (from, to, unit, weeks) =>
    `Από ${from} σε ${to} ${unit} σε ${counted(weeks, 'εβδομάδα', 'εβδομάδες')}.`,
  goalCheerFat: 'Πέτυχες και τον στόχο λίπους.',
  goalCheerHold: 'Στο εξής οι θερμίδες σου σε κρατούν σε αυτό το βάρος.',
  goalCheerNext: 'Απόλαυσέ το και βάλε τον επόμενο στόχο όποτε θελήσεις.',
};

/** How the way to the goal is going, and its end. */
export const journey = { en, el };
