/**
 * Explains quality scores to the user: the band names, how a score is built, and how meal and day
 * scores are averaged. No score is calculated here; the texts only describe the arithmetic, so a
 * change to the scoring rules has to be carried into both languages by hand. The keys of
 * qualityBand and productBandFrom match, so one band key finds both its name and its range. Two
 * functions put in numbers, and one of them switches its explanation when there are no calories.
 */
const en = {
  qualityLabel: 'Quality score',
  qualityEstimate: 'estimated from its kind of product',
  qualityTapHint: 'Shows why this food scored what it did',
  qualityWhy: 'Why',
  qualityDisclaimer: 'A guide for choosing, not medical advice.',
  productOutOf: '/100',
  productTotal: 'Total',

  qualityBand: {
    great: 'Great choice',
    good: 'Good',
    ok: 'Sometimes',
    treat: 'Treat',
  },
  dayBandOk: 'So-so',
  productBandFrom: {
    great: '75 and up',
    good: '60 to 74',
    ok: '40 to 59',
    treat: 'under 40',
  },

  productHow: 'How it is scored',
  qualityHowAll: 'How any score is made',
  qualityHow:
    'Every food starts at 50 and moves on its own label: protein for its calories, counted as much as the body can use of it; how processed it is, with minimally processed food up and ultra-processed down; sugar, salt and saturated fat against the thresholds of the labels’ traffic lights; fibre; how dense in calories it is; and alcohol, by how strong it is. What a label cannot show counts too, and only that: the vitamins of vegetables and fruit, the good fats of olive oil, nuts and fish, the nitrites of cold cuts. It has no ingredient list to read, so it is a judgement, and it says why.',
  // Picks the explanation by whether there is a calorie weight. Zero, negative and NaN all fail
  // the test and get the plain-average text. Above zero the figure is rounded but held at 1 or
  // more, so 420.6 reads as 421, and 0.3, which rounds to 0, reads as 1 instead of claiming an
  // average over 0 kcal.
  mealQualityHow: (kcal: number) =>
    kcal > 0
      ? `This meal's score is the average of its foods' scores, weighted by the calories each one gave — over ${Math.max(1, Math.round(kcal))} kcal.`
      : 'This meal has no calories to weigh its foods by, so its score is the plain average of their scores.',

  dayQualityTitle: 'How you ate',
  dayQualityBest: 'Pulled it up',
  dayQualityWorst: 'Pulled it down',
  dayScoreFoods: 'What made up the day',
  dayScoreHow:
    'The day’s score is the average of its foods, each counted by its share of the calories. A big portion moves it more than a small one.',
  // Expects a percentage already scaled and rounded: 25 gives '25% of the day', while 0.25 would
  // give '0.25% of the day'.
  dayScoreShare: (percent: number) => `${percent}% of the day`,
  dayScoreUp: 'raised the day',
  dayScoreDown: 'lowered the day',
};

/**
 * The band ranges are typed text in both languages: 75 and up, 60 to 74, 40 to 59, under 40. They
 * meet without gaps for whole scores, so moving one limit means editing two neighbouring texts in
 * each language.
 */
const el: typeof en = {
  qualityLabel: 'Βαθμός ποιότητας',
  qualityEstimate: 'εκτίμηση από το είδος του προϊόντος',
  qualityTapHint: 'Δείχνει γιατί η τροφή πήρε αυτόν τον βαθμό',
  qualityWhy: 'Γιατί',
  qualityDisclaimer: 'Βοήθεια για τις επιλογές σου, όχι ιατρική συμβουλή.',
  productOutOf: '/100',
  productTotal: 'Σύνολο',

  qualityBand: {
    great: 'Πολύ καλή επιλογή',
    good: 'Καλή',
    ok: 'Πού και πού',
    treat: 'Λιχουδιά',
  },
  dayBandOk: 'Έτσι κι έτσι',
  productBandFrom: {
    great: '75 και πάνω',
    good: '60 έως 74',
    ok: '40 έως 59',
    treat: 'κάτω από 40',
  },

  productHow: 'Πώς βαθμολογήθηκε',
  qualityHowAll: 'Πώς βγαίνει κάθε βαθμός',
  qualityHow:
    'Κάθε τροφή ξεκινά από το 50 και ανεβαίνει ή πέφτει με βάση την ετικέτα της: την πρωτεΐνη που αξιοποιεί το σώμα, σε σχέση με τις θερμίδες· το πόσο επεξεργασμένη είναι, με τις ελάχιστα επεξεργασμένες να κερδίζουν και τις υπερεπεξεργασμένες να χάνουν· τη ζάχαρη, το αλάτι και τα κορεσμένα λιπαρά, με τα όρια των «φαναριών» στις ετικέτες· τις φυτικές ίνες· το πόσο πυκνή είναι σε θερμίδες· και το αλκοόλ, ανάλογα με το πόσο δυνατό είναι. Από όσα δεν δείχνει η ετικέτα μετράνε μόνο τα εξής: οι βιταμίνες των λαχανικών και των φρούτων, τα καλά λιπαρά του ελαιόλαδου, των ξηρών καρπών και του ψαριού, τα νιτρώδη των αλλαντικών. Ο βαθμός δεν βασίζεται σε λίστα συστατικών, άρα είναι εκτίμηση και συνοδεύεται από την εξήγησή της.',
  // Same test and same floor of 1 as in English, written out again, so the two must be changed
  // together.
  mealQualityHow: (kcal) =>
    kcal > 0
      ? `Ο βαθμός του γεύματος είναι ο μέσος όρος των βαθμών των τροφών του, σταθμισμένος με τις θερμίδες που έδωσε η καθεμία — σε ${Math.max(1, Math.round(kcal))} kcal.`
      : 'Το γεύμα δεν έχει θερμίδες για να σταθμίσει τις τροφές του, οπότε ο βαθμός του είναι ο απλός μέσος όρος των βαθμών τους.',

  dayQualityTitle: 'Πώς έφαγες',
  dayQualityBest: 'Ανέβασαν τον βαθμό',
  dayQualityWorst: 'Έριξαν τον βαθμό',
  dayScoreFoods: 'Τι είχε η μέρα',
  dayScoreHow:
    'Ο βαθμός της μέρας είναι ο μέσος όρος των βαθμών των τροφών της· η καθεμία μετράει όσο το μερίδιό της στις θερμίδες. Μια μεγάλη μερίδα τον επηρεάζει περισσότερο από μια μικρή.',
  dayScoreShare: (percent) => `${percent}% της μέρας`,
  dayScoreUp: 'ανέβασε τον βαθμό',
  dayScoreDown: 'έριξε τον βαθμό',
};

/** The quality score of a food, a meal and a day. */
export const quality = { en, el };
