/**
 * Holds the English and Greek wording for a weight goal's date and for the advice on pace,
 * exported as one object keyed by language. Fixed text is a plain string; an arrow function slots
 * in values that the caller has already worked out, so no rate, date or limit is calculated here.
 * The Greek table takes its type from the English one, so a new key goes into en first and the
 * compiler then asks for it in el. Figures written into the prose, such as half a percent or the
 * ages 50 and 65, have to match the code that picks the message.
 */
const en = {
  goalWhen: 'By when',
  goalNoDate: 'At a gentle pace',
  goalDateChip: 'Other date',
  goalPickDate: 'Pick a date',
  // The rate is fixed in the sentence while the date is passed in, so the two agree only if the
  // caller projects with that same half percent: at 80 kg it means 0.4 kg a week.
  goalGentleDate: (date: string) =>
    `About half a percent of your weight a week. At that pace you get there around ${date}.`,
  // A gain is worded at half the rate of a loss: 0.25% of 80 kg is 0.2 kg a week. Showing the loss
  // text for a gain would promise double the pace.
  goalGentleDateGain: (date: string) =>
    `About a quarter of a percent of your weight a week, the pace that can be muscle. At that pace you get there around ${date}.`,
  goalNoDateHint: 'No date to chase: about half a percent of your weight a week, a moderate and steady pace.',
  // Gives no percentage, because with calories held at the floor the pace follows from what the
  // body burns. The date has to be projected from that pace.
  goalAtFloor: (date: string) =>
    `Your calories are already at the lowest the app goes. At that pace you get there around ${date}.`,
  goalNoDeficit: 'The app sets you no target below what you burn, so these calories do not lower your weight.',
  goalDateGone: 'The date you chose has passed. The plan goes on at a gentle pace. Pick a new date if you want one.',
  // The date to pass is the one reached at the capped rate, not the one the user picked, which the
  // sentence calls only "that date".
  goalTooFast: (date: string) =>
    `That date needs a faster loss than is safe, so the target is capped. At a safe rate you would get there around ${date}.`,

  paceTitle: 'A note on pace',
  // Expects half and one percent of the user's weight, already formatted: 80 kg gives '0.4' and
  // '0.8', read as "0.4–0.8 kg". Passing strings lets each language bring its own decimal mark.
  paceRate: (low: string, high: string, unit: string) =>
    `Half to one percent of bodyweight a week is the range most guidance lands on — for you, ${low}–${high} ${unit}. Faster than that, more of what goes is muscle, and the weight tends to come back.`,
  // The grams print just as JavaScript writes the number, so round them first; the value per kilo
  // comes as formatted text. For 80 kg, 128 and '1.6' read as "128 g (1.6 g/kg)".
  paceProtein: (grams: number, perKg: string) =>
    `Protein is what keeps muscle while you lose: roughly 1.6–2.2 g per kg a day, spread across meals. Your target is set at ${grams} g (${perKg} g/kg). Lifting something heavy a few times a week does the rest.`,
  paceAgeYoung: 'Under about 50, the faster end of that range is workable if protein and training are in place.',
  paceAgeMid:
    'From about 50, muscle is harder to keep and easier to lose: stay nearer the slower end, and treat the protein target as a floor.',
  paceAgeOlder:
    'Past about 65, a slow pace and full protein matter more than the deficit — strength is what protects independence, not the number on the scale.',
  // The limit is a parameter so that the sentence follows the number in force. A value of 1200
  // prints as "1200", without a thousands mark.
  paceFloor: (kcal: number) =>
    `The app never sets a target below ${kcal} kcal: under that it is hard to meet protein and micronutrient needs at all.`,
  paceDisclaimer:
    'General guidance, not medical advice. A pregnancy, a medical condition or medication changes all of this — ask a doctor.',

  goalWhatItMeans: 'What that means',
  toGoLabel: 'To go',
  goalDeficit: 'Deficit',
  goalSurplus: 'Surplus',
  planGoalReached: 'You are at your goal weight. These calories hold you there.',
  planGainNote:
    'A small surplus on purpose: gaining faster than this mostly adds fat. Weights are what turn it into muscle.',
};

/**
 * The annotation turns a missing, misspelt or extra key into a compile error and gives the arrow
 * functions their parameter types. It does not check that a function uses what it is given: a
 * translation that forgets the date still compiles.
 */
const el: typeof en = {
  goalWhen: 'Ως πότε',
  goalNoDate: 'Με ήπιο ρυθμό',
  goalDateChip: 'Άλλη ημερομηνία',
  goalPickDate: 'Διάλεξε ημερομηνία',
  // "Στις" is a feminine plural article, which suits a date that opens with the day number, as in
  // "στις 12 Ιουνίου". A month on its own would not agree with it.
  goalGentleDate: (date) =>
    `Περίπου μισό τοις εκατό του βάρους σου την εβδομάδα. Με αυτόν τον ρυθμό φτάνεις γύρω στις ${date}.`,
  goalGentleDateGain: (date) =>
    `Περίπου 0,25% του βάρους σου την εβδομάδα, όσο προλαβαίνει να γίνει μυϊκή μάζα. Με αυτόν τον ρυθμό φτάνεις γύρω στις ${date}.`,
  goalNoDateHint:
    'Χωρίς να κυνηγάς ημερομηνία: περίπου μισό τοις εκατό του βάρους σου την εβδομάδα, ένας μέτριος και σταθερός ρυθμός.',
  goalAtFloor: (date) =>
    `Οι θερμίδες σου είναι ήδη στο κατώτατο όριο της εφαρμογής. Με αυτόν τον ρυθμό φτάνεις γύρω στις ${date}.`,
  goalNoDeficit: 'Η εφαρμογή δεν σου βάζει στόχο κάτω από όσα καις, οπότε με αυτές τις θερμίδες δεν χάνεις βάρος.',
  goalDateGone: 'Η ημερομηνία που διάλεξες πέρασε. Το πλάνο συνεχίζει με ήπιο ρυθμό. Αν θέλεις, διάλεξε νέα.',
  goalTooFast: (date) =>
    `Αυτή η ημερομηνία θέλει πιο γρήγορη απώλεια απ’ όσο είναι ασφαλές, γι’ αυτό ο ημερήσιος στόχος σταματά στο όριο. Με ασφαλή ρυθμό θα έφτανες γύρω στις ${date}.`,

  paceTitle: 'Δυο λόγια για τον ρυθμό',
  // Pass the bounds with a decimal comma, such as '0,4' and '0,8', to match the figures written
  // into the Greek prose.
  paceRate: (low, high, unit) =>
    `Οι περισσότερες οδηγίες συμφωνούν σε μισό ως ένα τοις εκατό του βάρους την εβδομάδα — για σένα, ${low}–${high} ${unit}. Με πιο γρήγορο ρυθμό χάνεται περισσότερη μυϊκή μάζα και το βάρος συνήθως επιστρέφει.`,
  paceProtein: (grams, perKg) =>
    `Η πρωτεΐνη κρατά τους μυς όσο χάνεις βάρος: περίπου 1,6–2,2 g ανά κιλό τη μέρα, μοιρασμένα στα γεύματα. Ο στόχος σου είναι ${grams} g (${perKg} g/kg). Τα υπόλοιπα τα κάνουν τα βάρη, μερικές φορές την εβδομάδα.`,
  paceAgeYoung:
    'Ως τα 50 περίπου, βγαίνει και ο πιο γρήγορος από αυτούς τους ρυθμούς, αρκεί να υπάρχουν πρωτεΐνη και προπόνηση.',
  paceAgeMid:
    'Από τα 50 περίπου, οι μύες κρατιούνται πιο δύσκολα και χάνονται πιο εύκολα: μείνε πιο κοντά στον αργό ρυθμό και μην πέφτεις κάτω από τον στόχο πρωτεΐνης.',
  paceAgeOlder:
    'Μετά τα 65 περίπου, ο αργός ρυθμός και η επαρκής πρωτεΐνη μετράνε περισσότερο από το έλλειμμα — την ανεξαρτησία την προστατεύει η δύναμη, όχι το νούμερο στη ζυγαριά.',
  paceFloor: (kcal) =>
    `Η εφαρμογή δεν βάζει ποτέ στόχο κάτω από ${kcal} kcal: πιο χαμηλά δύσκολα καλύπτονται οι ανάγκες σε πρωτεΐνη και μικροθρεπτικά συστατικά.`,
  paceDisclaimer:
    'Γενικές οδηγίες, όχι ιατρική συμβουλή. Μια εγκυμοσύνη, μια πάθηση ή μια φαρμακευτική αγωγή τα αλλάζει όλα αυτά — ρώτα γιατρό.',

  goalWhatItMeans: 'Τι σημαίνει αυτό',
  toGoLabel: 'Ακόμη',
  goalDeficit: 'Έλλειμμα',
  goalSurplus: 'Πλεόνασμα',
  planGoalReached: 'Είσαι στο βάρος που ήθελες. Αυτές οι θερμίδες σε κρατούν εκεί.',
  planGainNote:
    'Το πλεόνασμα είναι σκόπιμα μικρό: πιο γρήγορη άνοδος προσθέτει κυρίως λίπος. Σε μυς το μετατρέπουν τα βάρη.',
};

/** A goal’s date and the pace that it asks for. */
export const pace = { en, el };
