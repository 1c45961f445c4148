/**
 * Holds the English and Greek statistics title and the platform names, keyed web, ios and android.
 */
const en = {
  statsTitle: 'Statistics',

  admActPlatformNames: { web: 'Website', ios: 'iPhone app', android: 'Android app' },
};

const el: typeof en = {
  statsTitle: 'Στατιστικά',

  admActPlatformNames: { web: 'Ιστότοπος', ios: 'Εφαρμογή iPhone', android: 'Εφαρμογή Android' },
};

/** Statistics, activity and cost. */
export const adminUsage = { en, el };
