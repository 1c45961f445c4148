/*
 * Builds the English and Greek sentences that explain what a weight or body fat goal demands:
 * difficulty, food, protein, weights, time and alternative routes. Nothing is calculated here;
 * amounts arrive worked out, mostly as formatted strings, and are placed into a sentence. The
 * functions above the two tables word approximate spans, and both the tables' sentences and their
 * option labels reuse them. Loss and gain have separate sentences, so the caller chooses the
 * direction and passes amounts without a sign.
 */
import { counted, plural } from '../../grammar';

/**
 * The word "about" is already inside the result, so a sentence using it must not add its own. One
 * week gives "about a week", three give "about 3 weeks".
 */
const weeksEn = (weeks: number) => plural(weeks, 'about a week', `about ${weeks} weeks`);
/**
 * Greek changes the preposition and article along with the noun (στη μία, στις 3), which is why
 * plural receives two whole phrases and not just two nouns.
 */
const weeksEl = (weeks: number) => plural(weeks, 'γύρω στη μία εβδομάδα', `γύρω στις ${weeks} εβδομάδες`);
const monthsEn = (months: number) => plural(months, 'about a month', `about ${months} months`);
/**
 * Months are masculine in Greek, so this needs στον and στους where the weeks helper has στη and
 * στις.
 */
const monthsEl = (months: number) => plural(months, 'γύρω στον έναν μήνα', `γύρω στους ${months} μήνες`);

const en = {
  effortTitle: 'What your goal takes',
  effortLevel: {
    gentle: 'A gentle goal',
    steady: 'Within reach at a steady pace',
    demanding: 'Demanding, but it can be done',
    veryHard: 'A very hard goal',
    unrealistic: 'As it stands, it does not add up',
    unhealthy: 'Below what is healthy',
  },
  effortLevelOver: 'Above what is healthy',
  effortLevelMinor: 'One to talk over with a doctor',
  // Expects the worded level, such as "A gentle goal", not its key: passing veryHard would put
  // that raw key on screen.
  effortScale: (level: string) => `How hard: ${level}`,
  effortDisclaimer: 'An estimate from general rules of thumb, not medical advice.',
  // A real range prints both ends: 4 and 8 give "4 to 8 months". When the ends are equal it falls
  // back to the approximate form, so 4 and 4 give "about 4 months" and 1 and 1 give "about a
  // month".
  aboutMonths: (fewest: number, most: number) => (fewest < most ? `${fewest} to ${most} months` : monthsEn(most)),

  // The sentence supplies "about" itself, so it uses counted for the weeks; weeksEn here would
  // produce the word twice.
  effortLead: (amount: string, unit: string, weekly: string, weeks: number) =>
    `You have ${amount} ${unit} to lose. At ${weekly} ${unit} a week that is about ${counted(weeks, 'week', 'weeks')}.`,
  // Here the approximation comes from weeksEn, which is why the template says "that takes" without
  // "about".
  effortLeadGain: (amount: string, unit: string, weekly: string, weeks: number) =>
    `You have ${amount} ${unit} to put on. At ${weekly} ${unit} a week that takes ${weeksEn(weeks)} on the scale.`,
  // The weekly rate is left out on purpose of the sentence: the amount is spread so thin that the
  // total and the weeks tell more.
  effortLeadSlow: (amount: string, unit: string, weeks: number) =>
    `You have ${amount} ${unit} to lose in about ${weeks} weeks. That is so little that you eat almost what you burn.`,
  effortLeadGainSlow: (amount: string, unit: string, weeks: number) =>
    `You have ${amount} ${unit} to put on in about ${weeks} weeks. That is so little that you eat almost what you burn.`,
  // For a goal with no rate to quote, so it takes neither a weekly amount nor a number of weeks.
  effortLeadNoPace: (amount: string, unit: string) => `You have ${amount} ${unit} to lose.`,
  effortLeadGainNoPace: (amount: string, unit: string) => `You have ${amount} ${unit} to put on.`,
  effortLeadHold: 'Your weight is where you want it. What is left is the body fat.',
  // The rate of half a kilo a month is fixed in the text, so months must be worked out at that
  // same rate: 3 kg of muscle makes 6, shown as "about 6 months".
  effortGainMonths: (months: number) =>
    `With steady training muscle comes at about half a kilo a month, so count on ${monthsEn(months)}. Gaining faster than that adds fat, not muscle.`,

  effortFood: 'Food',
  effortFoodValue: (kcal: string) => `${kcal} kcal`,
  // This figure is the daily gap, not the intake that effortFoodValue shows. Eating 1800 while
  // burning 2300 reads "1800 kcal" with "a day · 500 under what you burn".
  effortFoodSub: (kcal: string) => `a day · ${kcal} under what you burn`,
  // The gap is unsigned here too, because "over" already carries the direction.
  effortFoodSubOver: (kcal: string) => `a day · ${kcal} over what you burn`,
  effortPerDay: 'a day',
  effortProtein: 'Protein',
  effortProteinValue: (grams: number) => `${grams} g`,
  // Takes the grams for one meal, not the day's total: 120 g over four meals is passed as 30.
  effortProteinSub: (grams: number) => `a day · about ${grams} g a meal`,
  effortStrength: 'Weights',
  effortStrengthValue: { keep: '2 times', shape: '2–3 times', build: '3–4 times' },
  effortStrengthSub: {
    keep: 'a week, to keep your muscle',
    shape: 'a week, so that what goes is fat',
    build: 'a week, to build muscle',
  },
  effortTime: 'Time',
  effortTimeValue: (weeks: number) => counted(weeks, 'week', 'weeks'),
  effortTimeMonths: (months: number) => counted(months, 'month', 'months'),
  // Prints both ends as given, with no fallback for equal ends as in aboutMonths. A single figure
  // belongs to effortTimeMonths.
  effortTimeRange: (fewest: number, most: number) => `${fewest}–${most} months`,
  effortTimeSub: (date: string) => `until around ${date}`,
  effortTimeMuscleSub: 'about, for the muscle to come',

  optionsTitle: (percent: string) => `Ways to ${percent}%`,
  optionsIntro: 'Fat goes faster than muscle comes. The lower the weight you reach it at, the shorter the way.',
  // The minus sign is part of the text, so the amount must come without one; "-5" would show two
  // signs.
  optionFat: (fat: string, unit: string) => `−${fat} ${unit} fat, the muscle you have`,
  optionMuscle: (muscle: string, unit: string) => `Same weight, +${muscle} ${unit} muscle`,
  // The first amount is body weight, not fat as in optionFat. Going from 80 to 76 kg while adding
  // 2 kg of muscle reads "−4 kg weight, +2 kg muscle", although 6 kg of fat goes.
  optionBoth: (weight: string, muscle: string, unit: string) => `−${weight} ${unit} weight, +${muscle} ${unit} muscle`,
  optionWeeks: weeksEn,
  optionChosen: 'Your goal now',
  optionPick: 'Set this',
  optionsHow:
    'We count a quarter to half a kilo of muscle a month while not eating over what you burn: sooner if you are new to weights, later if you have trained for years. The weight is counted at half a percent a week. A body fat reading from a scale can be off by a few points.',
};

/**
 * The compiler checks keys and types against the English table, but not the meaning of the
 * arguments. Two string parameters swapped in one language would still compile, so keep the order
 * the same in both.
 */
const el: typeof en = {
  effortTitle: 'Τι χρειάζεται ο στόχος σου',
  effortLevel: {
    gentle: 'Ένας ήπιος στόχος',
    steady: 'Εφικτός με σταθερό ρυθμό',
    demanding: 'Απαιτητικός, αλλά γίνεται',
    veryHard: 'Ένας πολύ δύσκολος στόχος',
    unrealistic: 'Όπως είναι, δεν βγαίνει',
    unhealthy: 'Πιο κάτω από το υγιές',
  },
  effortLevelOver: 'Πιο πάνω από το υγιές',
  effortLevelMinor: 'Συζήτησέ το πρώτα με γιατρό',
  effortScale: (level) => `Πόσο δύσκολο είναι: ${level}`,
  effortDisclaimer: 'Εκτίμηση με γενικούς εμπειρικούς κανόνες, όχι ιατρική συμβουλή.',
  // The range carries its own preposition (από 4 έως 8 μήνες), so it reads correctly after a colon
  // or comma but not after another preposition.
  aboutMonths: (fewest, most) => (fewest < most ? `από ${fewest} έως ${most} μήνες` : monthsEl(most)),

  // Both Greek pace sentences use weeksEl, unlike the English pair, since neither template has a
  // word for "about" of its own.
  effortLead: (amount, unit, weekly, weeks) =>
    `Έχεις να χάσεις ${amount} ${unit}. Με ${weekly} ${unit} την εβδομάδα θέλει ${weeksEl(weeks)}.`,
  effortLeadGain: (amount, unit, weekly, weeks) =>
    `Έχεις να πάρεις ${amount} ${unit}. Με ${weekly} ${unit} την εβδομάδα, στη ζυγαριά θέλει ${weeksEl(weeks)}.`,
  effortLeadSlow: (amount, unit, weeks) =>
    `Έχεις να χάσεις ${amount} ${unit} σε περίπου ${weeks} εβδομάδες. Είναι τόσο λίγο που τρως σχεδόν όσο καις.`,
  effortLeadGainSlow: (amount, unit, weeks) =>
    `Έχεις να πάρεις ${amount} ${unit} σε περίπου ${weeks} εβδομάδες. Είναι τόσο λίγο που τρως σχεδόν όσο καις.`,
  effortLeadNoPace: (amount, unit) => `Έχεις να χάσεις ${amount} ${unit}.`,
  effortLeadGainNoPace: (amount, unit) => `Έχεις να πάρεις ${amount} ${unit}.`,
  effortLeadHold: 'Το βάρος σου είναι εκεί που το θέλεις. Αυτό που μένει είναι το λίπος.',
  effortGainMonths: (months) =>
    `Με σταθερή προπόνηση η μυϊκή μάζα αυξάνεται περίπου μισό κιλό τον μήνα, άρα υπολόγισε ${monthsEl(months)}. Πιο γρήγορη άνοδος προσθέτει λίπος, όχι μυς.`,

  effortFood: 'Φαγητό',
  effortFoodValue: (kcal) => `${kcal} kcal`,
  effortFoodSub: (kcal) => `τη μέρα · ${kcal} λιγότερες απ’ όσες καις`,
  effortFoodSubOver: (kcal) => `τη μέρα · ${kcal} περισσότερες απ’ όσες καις`,
  effortPerDay: 'τη μέρα',
  effortProtein: 'Πρωτεΐνη',
  effortProteinValue: (grams) => `${grams} g`,
  effortProteinSub: (grams) => `τη μέρα · γύρω στα ${grams} g ανά γεύμα`,
  effortStrength: 'Βάρη',
  effortStrengthValue: { keep: '2 φορές', shape: '2–3 φορές', build: '3–4 φορές' },
  effortStrengthSub: {
    keep: 'την εβδομάδα, για να κρατήσεις τους μυς σου',
    shape: 'την εβδομάδα, για να φεύγει μόνο λίπος',
    build: 'την εβδομάδα, για να χτίσεις μυς',
  },
  effortTime: 'Χρόνος',
  effortTimeValue: (weeks) => counted(weeks, 'εβδομάδα', 'εβδομάδες'),
  effortTimeMonths: (months) => counted(months, 'μήνας', 'μήνες'),
  effortTimeRange: (fewest, most) => `${fewest}–${most} μήνες`,
  // The article τις expects a day and month, as in 12 Μαΐου; a bare month name would not fit the
  // grammar.
  effortTimeSub: (date) => `περίπου ως τις ${date}`,
  effortTimeMuscleSub: 'περίπου, για να χτιστούν οι μύες',

  optionsTitle: (percent) => `Πώς να φτάσεις στο ${percent}%`,
  optionsIntro:
    'Το λίπος φεύγει πιο γρήγορα απ’ όσο χτίζονται οι μύες. Όσο χαμηλότερο το βάρος στο οποίο στοχεύεις, τόσο πιο γρήγορα θα φτάσεις.',
  optionFat: (fat, unit) => `−${fat} ${unit} λίπος, με τους μυς που έχεις`,
  optionMuscle: (muscle, unit) => `Ίδιο βάρος, +${muscle} ${unit} μυϊκή μάζα`,
  optionBoth: (weight, muscle, unit) => `−${weight} ${unit} βάρος, +${muscle} ${unit} μυϊκή μάζα`,
  optionWeeks: weeksEl,
  optionChosen: 'Ο τωρινός σου στόχος',
  optionPick: 'Βάλ’ το',
  optionsHow:
    'Υπολογίζουμε από ένα τέταρτο ως μισό κιλό μυϊκής μάζας τον μήνα, εφόσον δεν τρως περισσότερο απ’ όσο καις: πιο γρήγορα αν ξεκινάς τώρα τα βάρη, πιο αργά αν προπονείσαι χρόνια. Για το βάρος υπολογίζουμε μισό τοις εκατό την εβδομάδα. Η μέτρηση λίπους μιας ζυγαριάς μπορεί να πέφτει έξω μερικές μονάδες.',
};

/** What a goal takes, and other ways to it. */
export const effort = { en, el };
