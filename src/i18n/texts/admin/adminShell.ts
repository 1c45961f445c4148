/**
 * Holds the English and Greek wording for the admin title, its sign-in and the choice of reporting
 * period.
 */
const en = {
  adminTitle: 'Admin',

  admSignInTitle: 'Velmaris Admin',
  admEmail: 'Email',
  admYou: 'You',
  admDisabled: 'Disabled',
  admPeriods: {
    d7: 'Last 7 days',
    d30: 'Last 30 days',
    d90: 'Last 90 days',
    month: 'This month',
    lastMonth: 'Last month',
    year: 'Last 12 months',
    custom: 'Custom',
  },
};

/**
 * The period keys must match the English ones, because the same key picks the label in either
 * language. The labels need not translate word for word: "custom" reads "Άλλη περίοδος", another
 * period.
 */
const el: typeof en = {
  adminTitle: 'Διαχείριση',

  admSignInTitle: 'Διαχείριση Velmaris',
  admEmail: 'Email',
  admYou: 'Εσύ',
  admDisabled: 'Απενεργοποιημένος',
  admPeriods: {
    d7: 'Τελευταίες 7 μέρες',
    d30: 'Τελευταίες 30 μέρες',
    d90: 'Τελευταίες 90 μέρες',
    month: 'Αυτός ο μήνας',
    lastMonth: 'Προηγούμενος μήνας',
    year: 'Τελευταίοι 12 μήνες',
    custom: 'Άλλη περίοδος',
  },
};

/** The console’s frame, its sign-in, its admins and the words that its pages share. */
export const adminShell = { en, el };
