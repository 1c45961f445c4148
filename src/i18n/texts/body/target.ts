/*
 * Explains the daily calorie target: the reason for it, its source, and what the diary still lacks
 * before it can supply one. A reason is built from fragments, with an opening such as
 * whyGoalDated, perhaps the body fat piece, then a closing piece. The fragments carry their own
 * leading spaces and punctuation, so they join with nothing between them. Amounts and dates arrive
 * as formatted text, while counts arrive as numbers because they decide between singular and
 * plural.
 */
import { counted } from '../../grammar';

const en = {
  targetChange: 'Change it',
  targetPromptBody: 'Add your weight, height and birth year to get a daily target.',
  targetPromptAction: 'Set my target',

  // Left without a full stop because more text can follow. With '5', 'kg' and '1 June', then
  // whyBodyFat('30', '25') and whyTherefore, it reads "To lose 5 kg by 1 June and bring body fat
  // from 30% to 25%, these are your daily numbers."
  whyGoalDated: (amount: string, unit: string, date: string) => `To lose ${amount} ${unit} by ${date}`,
  whyGoalPaced: (amount: string, unit: string, date: string) =>
    `To lose ${amount} ${unit} at a steady pace — around ${date}`,
  whyGoalUndated: (amount: string, unit: string) => `To lose ${amount} ${unit}`,
  whyGoalGain: (amount: string, unit: string) => `To put on ${amount} ${unit}`,
  whyGoalReached: 'You are at your goal weight',
  // A finished message with its own full stop, unlike the openings above, so no closing piece
  // belongs after it.
  whyReachedFatLeft: (from: string, to: string) =>
    `You have reached your weight. To bring body fat from ${from}% to ${to}%, keep to these calories, the protein and the weights.`,

  targetSourceTitle: 'Where the target comes from',
  targetSourceAuto: 'Automatic',
  targetSourceAutoHint: 'From your details and your goal',
  targetSourceDiary: 'From your diary',
  // The noun is fixed in the plural, so the wording suits counts of two and more.
  targetSourceDiaryHint: (days: number) => `What ${days} logged days and your weigh-ins show`,
  targetSourceOwn: 'My own number',
  targetSourceOwnHint: (kcal: number) => `Not under ${kcal} kcal a day`,
  targetSourceOwnField: 'kcal a day',

  adaptiveNeeds: 'Not enough to tell yet. It needs',
  // Hands both forms to the helper with the count. The result continues the sentence begun by
  // adaptiveNeeds, so it starts in lower case and has no full stop.
  adaptiveNeedDays: (count: number) => counted(count, 'more logged day', 'more logged days'),
  adaptiveNeedWeighIns: (count: number) => counted(count, 'more weigh-in', 'more weigh-ins'),
  // Only the day count is inflected, as "weigh-ins" stays plural whatever the gap: the number is
  // the extra days needed between weigh-ins, not the whole span.
  adaptiveNeedSpan: (days: number) => `weigh-ins ${counted(days, 'day', 'days')} further apart`,

  // Pieces that are appended to another text.
  listAnd: ' and ',
  // The leading space is needed: without it the piece would run into the last word of the opening.
  whyBodyFat: (from: string, to: string) => ` and bring body fat from ${from}% to ${to}%`,
  whyTherefore: ', these are your daily numbers.',
  whyHold: '. These numbers hold it there.',
};

const el: typeof en = {
  targetChange: 'Άλλαξέ τον',
  targetPromptBody: 'Γράψε βάρος, ύψος και έτος γέννησης για να έχεις ημερήσιο στόχο.',
  targetPromptAction: 'Βάλε στόχο',

  whyGoalDated: (amount, unit, date) => `Για να χάσεις ${amount} ${unit} ως τις ${date}`,
  // Puts the date in brackets where English uses a dash, so that a body fat piece can still follow
  // and read as part of the same sentence.
  whyGoalPaced: (amount, unit, date) => `Για να χάσεις ${amount} ${unit} με σταθερό ρυθμό (περίπου ως τις ${date})`,
  whyGoalUndated: (amount, unit) => `Για να χάσεις ${amount} ${unit}`,
  whyGoalGain: (amount, unit) => `Για να πάρεις ${amount} ${unit}`,
  whyGoalReached: 'Είσαι στο βάρος που ήθελες',
  whyReachedFatLeft: (from, to) =>
    `Έφτασες στο βάρος που ήθελες. Για να πάει το λίπος από ${from}% σε ${to}%, κράτα αυτές τις θερμίδες, την πρωτεΐνη και τα βάρη.`,

  targetSourceTitle: 'Από πού βγαίνει ο στόχος',
  targetSourceAuto: 'Αυτόματα',
  targetSourceAutoHint: 'Από τα στοιχεία και τον στόχο σου',
  targetSourceDiary: 'Από το ημερολόγιό σου',
  targetSourceDiaryHint: (days) => `Ό,τι δείχνουν ${days} μέρες καταγραφής και τα ζυγίσματά σου`,
  targetSourceOwn: 'Δικός μου αριθμός',
  targetSourceOwnHint: (kcal) => `Όχι κάτω από ${kcal} kcal τη μέρα`,
  targetSourceOwnField: 'kcal τη μέρα',

  adaptiveNeeds: 'Δεν φτάνουν ακόμη τα δεδομένα. Χρειάζεσαι',
  adaptiveNeedDays: (count) => counted(count, 'ακόμη μέρα καταγραφής', 'ακόμη μέρες καταγραφής'),
  adaptiveNeedWeighIns: (count) => counted(count, 'ακόμη ζύγισμα', 'ακόμη ζυγίσματα'),
  // The count sits in the middle of the phrase, which is why the helper gets only the noun and not
  // the whole text.
  adaptiveNeedSpan: (days) => `ζυγίσματα που να απέχουν ${counted(days, 'μέρα', 'μέρες')} περισσότερο`,

  listAnd: ' και ',
  whyBodyFat: (from, to) => ` και να πάει το λίπος από ${from}% σε ${to}%`,
  whyTherefore: ', αυτοί είναι οι ημερήσιοι αριθμοί σου.',
  whyHold: '. Αυτοί οι αριθμοί σε κρατούν εκεί.',
};

/** The daily target: why it is what it is, and where it comes from. */
export const target = { en, el };
