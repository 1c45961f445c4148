/**
 * Supplies the English and Greek labels for AI readings: their kinds, their outcomes, whose they
 * are, what was sent and answered, and the summary of failures and models. Kind labels sit in a
 * group keyed by kind, so a kind's key leads straight to its text. The Greek object is typed from
 * the English one, so a kind added to only one of them is a type error.
 */
const en = {
  admKinds: {
    photo: 'Meal photo',
    describe: 'Meal in words',
    amend: 'Meal edit',
    'voice-search': 'Voice search',
    'voice-describe': 'Voice description',
    label: 'Pack label',
    pack: 'Pack front',
    'product-names': 'Product names (nightly)',
    'web-labels': 'Product labels (web search)',
    other: 'Other',
  },
  admOutcomes: { all: 'All', failed: 'Failed' },
  admFailed: 'Failed',
  admKind: 'Kind',
  admAllKinds: 'All kinds',
  admOnlyPerson: (name: string) => `Only ${name}`,
  admEveryone: 'Show everyone',
  admNoReadings: 'No readings in this period.',
  // Takes text, not a number, which leaves rounding and the decimal mark to the caller: "2.5"
  // becomes "2.5 s".
  admSeconds: (seconds: string) => `${seconds} s`,

  admSent: 'Sent',
  admAnswered: 'AI answered',
  admHeard: 'Heard',
  admMediaWebOnly: 'Open the admin page on the web to see and hear what was sent.',
  admOnlyThisPerson: 'Only this person’s readings',

  admQualityTech: 'Failures and models',
  admSumFailures: 'Failures',
  admSumModels: 'Models',
  // The noun is fixed in the plural, so the sentence fits totals above one. The total comes in as
  // ready-made text.
  admSumLimited: (count: string) => `The latest of ${count} readings in the period.`,
};

/**
 * The hyphenated kinds have to be quoted here and read with brackets, as in
 * admKinds['voice-search'].
 */
const el: typeof en = {
  admKinds: {
    photo: 'Φωτογραφία γεύματος',
    describe: 'Γεύμα με λόγια',
    amend: 'Διόρθωση γεύματος',
    'voice-search': 'Φωνητική αναζήτηση',
    'voice-describe': 'Φωνητική περιγραφή',
    label: 'Ετικέτα συσκευασίας',
    pack: 'Μπροστινή όψη συσκευασίας',
    'product-names': 'Ονόματα προϊόντων (νυχτερινά)',
    'web-labels': 'Ετικέτες προϊόντων (αναζήτηση στο web)',
    other: 'Άλλο',
  },
  admOutcomes: { all: 'Όλες', failed: 'Απέτυχαν' },
  admFailed: 'Απέτυχε',
  admKind: 'Είδος',
  admAllKinds: 'Όλα τα είδη',
  // The colon spares the name an article, which in Greek would have to match the person's gender.
  admOnlyPerson: (name) => `Μόνο: ${name}`,
  admEveryone: 'Δείξε όλα τα άτομα',
  admNoReadings: 'Καμία ανάλυση σε αυτή την περίοδο.',
  admSeconds: (seconds) => `${seconds} δλ.`,

  admSent: 'Στάλθηκε',
  admAnswered: 'Απάντηση AI',
  admHeard: 'Ακούστηκε',
  admMediaWebOnly: 'Άνοιξε τη διαχείριση στο web για να δεις και να ακούσεις τι στάλθηκε.',
  admOnlyThisPerson: 'Μόνο οι αναλύσεις αυτού του ατόμου',

  admQualityTech: 'Αποτυχίες και μοντέλα',
  admSumFailures: 'Αποτυχίες',
  admSumModels: 'Μοντέλα',
  admSumLimited: (count) => `Οι πιο πρόσφατες από τις ${count} αναλύσεις της περιόδου.`,
};

/** The AI’s readings. */
export const adminReadings = { en, el };
