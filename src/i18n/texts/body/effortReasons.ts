/**
 * Words the reasons behind a goal's difficulty, in English and Greek, from health limits through
 * fat loss and muscle gain to problems with the date or pace. The entries are independent full
 * sentences, so several can be shown one after another. No condition is tested here: a sentence
 * states its claim as fact, and the caller must have established it first. Some entries carry
 * fixed rates or time limits in their text, which have to agree with the calculation that selects
 * them.
 */
const en = {
  effortMinor:
    'Under 18 the body is still growing, and these numbers are made for adults. Talk to a doctor before you eat less.',
  // Both weights are printed with the same unit, so healthy must already be converted: 50 and 54
  // with kg read "At 50 kg" and "around 54 kg".
  effortUnderweight: (weight: string, unit: string, healthy: string) =>
    `At ${weight} ${unit} your weight would be under the healthy range for your height. Healthy starts at around ${healthy} ${unit}.`,
  // The threshold is a weight for the user's height, not a body mass index, because the unit is
  // printed right after it.
  effortObese: (weight: string, unit: string, threshold: string) =>
    `At ${weight} ${unit} your weight would be past where obesity starts for your height, around ${threshold} ${unit}. If the gain is to be muscle, set a body fat goal too.`,
  // The percentage is the limit itself, not the user's goal. With a limit of 5 and a goal of 4,
  // passing the goal would wrongly read as "under 4%". Being a number, it is printed without any
  // language formatting.
  effortEssentialFat: (percent: number) =>
    `Body fat under ${percent}% is not healthy for the body. Pick a higher figure.`,
  // Also takes the limit rather than the goal. The straight apostrophe in the text is fine inside
  // backticks but would end a single-quoted string.
  effortLeanFat: (percent: number) =>
    `Body fat under ${percent}% is an athlete's level: few people hold it for long, and it takes a strict routine.`,

  // The fat figure assumes muscle is kept. At 80 kg and 25% there are 20 kg of fat and 60 kg of
  // the rest; 20% is reached at 60 / 0.8 = 75 kg, so the fat to lose is 5 kg.
  effortFatLoss: (from: string, to: string, fat: string, unit: string) =>
    `Going from ${from}% to ${to}% body fat means losing ${fat} ${unit} of fat while keeping the muscle you have. Protein and weights do that, not the deficit alone.`,
  // The weight is where the fat goal is met with muscle unchanged, not the goal weight. In the
  // example of 60 kg besides fat and a 20% goal, that is 75 kg, so a goal of 70 kg would go past
  // it.
  effortFatFirst: (percent: string, weight: string, unit: string) =>
    `If you keep your muscle you reach ${percent}% at about ${weight} ${unit} already. Below that you would be losing muscle too.`,

  // Opens with "So", which means it reads as a conclusion and needs a sentence before it.
  effortSplit: (weight: string, unit: string) =>
    `So the scale gets to ${weight} ${unit}. It is the body fat goal that does not work out.`,
  // Muscle is the extra compared with today. Someone at 80 kg and 30% has 56 kg besides fat; 70 kg
  // at 15% needs 59.5 kg, so 3.5 kg is passed.
  effortBuild: (weight: string, unit: string, percent: string, muscle: string) =>
    `At ${weight} ${unit}, ${percent}% body fat means ${muscle} ${unit} more muscle than today, while you are losing weight.`,
  // One figure serves for both the muscle gained and the fat lost, which holds when the goal
  // weight is close to today's. With a larger weight change the two differ and effortBuild fits
  // instead.
  effortBuildNear: (weight: string, unit: string, percent: string, muscle: string) =>
    `At ${weight} ${unit}, ${percent}% body fat means ${muscle} ${unit} more muscle than today, and as much less fat.`,
  // Expects a worded span such as "4 to 8 months", in the language of the table, as the sentence
  // adds no unit of its own.
  effortBuildMonths: (time: string) =>
    `It can be done, but muscle takes its own time: ${time} of weights and enough protein, longer than the scale takes. Sooner if you are new to weights, later if you have trained for years.`,
  effortBuildSlow: 'It can be done, slowly, with steady weight training.',
  // The arguments pair up crosswise: percentKept goes with weight, and percent with weightKept.
  // Passing 24, 70, 18, 64 and kg gives "24% at 70 kg, or 18% at 64 kg". Each pair keeps one of
  // the user's two goals and relaxes the other. At a quarter of a kilo a month, "more than two
  // years" means over 6 kg of muscle.
  effortBuildNo: (percentKept: number, weight: string, percent: string, weightKept: string, unit: string) =>
    `At about a quarter of a kilo of muscle a month that is more than two years. Closer to reach: ${percentKept}% at ${weight} ${unit}, or ${percent}% at ${weightKept} ${unit}.`,

  // At an unchanged weight fat lost equals muscle gained, so one amount covers both. For 80 kg
  // going from 25% to 20%, fat drops from 20 to 16 kg and the amount is 4.
  effortRecomp: (from: string, to: string, fat: string, unit: string) =>
    `To bring body fat from ${from}% to ${to}% at the same weight, about ${fat} ${unit} of fat has to go and as much muscle has to come.`,
  // Like effortBuildMonths, this takes the finished wording of the time and closes the sentence
  // after it.
  effortRecompMonths: (time: string) =>
    `It can be done, with weights, enough protein and calories that hold your weight, but slowly: ${time}.`,
  effortRecompYears:
    'At about a quarter of a kilo of muscle a month that is more than two years. A higher body fat goal works better.',

  // Says that the whole gain is muscle, so it fits when the amount of fat stays the same: 14 kg of
  // fat is 20% of 70 kg and about 18.7% of 75 kg, with 5 kg of muscle added.
  effortGainBuild: (weight: string, unit: string, percent: string, muscle: string) =>
    `At ${weight} ${unit}, ${percent}% body fat means ${muscle} ${unit} more muscle than today: all of the gain has to be muscle.`,
  // For a goal where fat must also drop. Going from 70 kg at 20% to 75 kg at 16% takes fat from 14
  // to 12 kg, so 7 kg of muscle comes for 5 kg on the scale.
  effortGainBuildFat: (weight: string, unit: string, percent: string, muscle: string, fat: string) =>
    `At ${weight} ${unit}, ${percent}% body fat means ${muscle} ${unit} more muscle than today and ${fat} ${unit} less fat: more muscle than the weight you put on.`,
  effortGainYears:
    'At about half a kilo of muscle a month that is more than two years. A goal nearer to today works better: less weight, or a higher body fat.',
  effortGainFatOk: (percent: string) =>
    `You reach ${percent}% body fat even if not all of the gain is muscle. Weights and a slow pace keep the fat from rising.`,

  effortGainTooFast:
    'The date asks for a faster gain than the body can turn into muscle. The extra would be fat, so the daily numbers keep to a slower pace and it takes longer.',
  effortDateTooSoon: 'The date is nearer than a safe pace allows, so it will take longer than that.',
  effortFastPace: 'The pace is at the fast end: it takes being consistent almost every day.',
  effortFloor: 'Your calories are already at the lowest the app goes, so it will go slower than the date asks.',
  effortLong: 'This is a road of months. Consistency counts, not hurry.',
};

/**
 * Arguments keep the English order even where the Greek sentence is built differently, so one call
 * works for both languages.
 */
const el: typeof en = {
  effortMinor:
    'Πριν από τα 18 το σώμα ακόμη αναπτύσσεται και αυτοί οι αριθμοί είναι για ενηλίκους. Μίλα με γιατρό πριν μειώσεις το φαγητό.',
  effortUnderweight: (weight, unit, healthy) =>
    `Στα ${weight} ${unit} το βάρος σου θα ήταν κάτω από το υγιές για το ύψος σου. Το υγιές βάρος ξεκινά γύρω στα ${healthy} ${unit}.`,
  effortObese: (weight, unit, threshold) =>
    `Στα ${weight} ${unit} το βάρος σου θα περνούσε το όριο της παχυσαρκίας για το ύψος σου, που είναι γύρω στα ${threshold} ${unit}. Αν θέλεις τα κιλά να είναι μύες, βάλε και στόχο λίπους.`,
  effortEssentialFat: (percent) => `Λίπος κάτω από ${percent}% βλάπτει την υγεία. Διάλεξε μεγαλύτερο ποσοστό.`,
  effortLeanFat: (percent) =>
    `Λίπος κάτω από ${percent}% είναι επίπεδο αθλητή: λίγοι το κρατούν για καιρό και θέλει αυστηρό πρόγραμμα.`,

  effortFatLoss: (from, to, fat, unit) =>
    `Για να πάει το λίπος από ${from}% σε ${to}%, πρέπει να χάσεις ${fat} ${unit} λίπους κρατώντας τους μυς που έχεις. Αυτό γίνεται με πρωτεΐνη και βάρη, όχι μόνο με το έλλειμμα.`,
  effortFatFirst: (percent, weight, unit) =>
    `Αν κρατήσεις τους μυς σου, φτάνεις στο ${percent}% ήδη γύρω στα ${weight} ${unit}. Πιο κάτω θα έχανες και μυς.`,

  effortSplit: (weight, unit) =>
    `Η ζυγαριά λοιπόν φτάνει στα ${weight} ${unit}. Αυτό που δεν βγαίνει είναι ο στόχος λίπους.`,
  effortBuild: (weight, unit, percent, muscle) =>
    `Στα ${weight} ${unit}, το ${percent}% λίπους σημαίνει ${muscle} ${unit} περισσότερη μυϊκή μάζα από σήμερα, ενώ χάνεις βάρος.`,
  effortBuildNear: (weight, unit, percent, muscle) =>
    `Στα ${weight} ${unit}, το ${percent}% λίπους σημαίνει ${muscle} ${unit} περισσότερη μυϊκή μάζα από σήμερα και αντίστοιχα λιγότερο λίπος.`,
  effortBuildMonths: (time) =>
    `Γίνεται, αλλά οι μύες θέλουν τον χρόνο τους: ${time} με βάρη και αρκετή πρωτεΐνη, περισσότερο απ’ όσο θέλει η ζυγαριά. Πιο γρήγορα αν ξεκινάς τώρα τα βάρη, πιο αργά αν προπονείσαι χρόνια.`,
  effortBuildSlow: 'Γίνεται σιγά σιγά, αν κάνεις βάρη συστηματικά.',
  // The same crosswise pairing as in English has to be kept here; three of the arguments beside
  // each other are strings, so a mix-up would compile.
  effortBuildNo: (percentKept, weight, percent, weightKept, unit) =>
    `Με περίπου ένα τέταρτο του κιλού μυϊκής μάζας τον μήνα, θέλει πάνω από δύο χρόνια. Πιο εφικτό είναι το ${percentKept}% στα ${weight} ${unit} ή το ${percent}% στα ${weightKept} ${unit}.`,

  effortRecomp: (from, to, fat, unit) =>
    `Για να πάει το λίπος από ${from}% σε ${to}% στο ίδιο βάρος, πρέπει να φύγουν γύρω στα ${fat} ${unit} λίπους και να μπουν άλλα τόσα σε μυϊκή μάζα.`,
  effortRecompMonths: (time) =>
    `Γίνεται, με βάρη, αρκετή πρωτεΐνη και θερμίδες που κρατούν σταθερό το βάρος σου, αλλά αργά: ${time}.`,
  effortRecompYears:
    'Με περίπου ένα τέταρτο του κιλού μυϊκής μάζας τον μήνα, θέλει πάνω από δύο χρόνια. Καλύτερα βάλε ψηλότερο στόχο λίπους.',

  effortGainBuild: (weight, unit, percent, muscle) =>
    `Στα ${weight} ${unit}, το ${percent}% λίπους σημαίνει ${muscle} ${unit} περισσότερη μυϊκή μάζα από σήμερα: ό,τι πάρεις πρέπει να είναι μύες.`,
  effortGainBuildFat: (weight, unit, percent, muscle, fat) =>
    `Στα ${weight} ${unit}, το ${percent}% λίπους σημαίνει ${muscle} ${unit} περισσότερη μυϊκή μάζα από σήμερα και ${fat} ${unit} λιγότερο λίπος: οι μύες πρέπει να αυξηθούν περισσότερο από το βάρος σου.`,
  effortGainYears:
    'Με περίπου μισό κιλό μυϊκής μάζας τον μήνα, θέλει πάνω από δύο χρόνια. Καλύτερα βάλε έναν στόχο πιο κοντινό: λιγότερο βάρος ή μεγαλύτερο ποσοστό λίπους.',
  effortGainFatOk: (percent) =>
    `Φτάνεις στο ${percent}% λίπους ακόμη κι αν δεν είναι μύες όλο το βάρος που θα πάρεις. Τα βάρη και ο αργός ρυθμός δεν αφήνουν το λίπος να ανέβει.`,

  effortGainTooFast:
    'Για να προλάβεις την ημερομηνία, θα έπρεπε να παίρνεις βάρος πιο γρήγορα απ’ όσο το σώμα χτίζει μυς. Το παραπάνω θα ήταν λίπος, γι’ αυτό οι ημερήσιοι αριθμοί κρατούν πιο αργό ρυθμό και θα χρειαστεί περισσότερος χρόνος.',
  effortDateTooSoon:
    'Η ημερομηνία είναι πιο κοντά απ’ όσο επιτρέπει ένας ασφαλής ρυθμός, άρα θα χρειαστεί περισσότερος χρόνος.',
  effortFastPace: 'Ο ρυθμός είναι από τους γρήγορους: θέλει συνέπεια σχεδόν κάθε μέρα.',
  effortFloor:
    'Οι θερμίδες σου είναι ήδη στο χαμηλότερο όριο της εφαρμογής, άρα θα φτάσεις μετά την ημερομηνία που έβαλες.',
  effortLong: 'Θα πάρει μήνες. Μετράει η συνέπεια, όχι η βιασύνη.',
};

/** Why a goal is as hard as it is. */
export const effortReasons = { en, el };
