/**
 * Holds the short button labels, the loading and scroll texts and the names of languages and
 * themes, once in English and once in Greek under the same keys. Both tables leave as one object,
 * so a caller picks a language first and then a key.
 */
const en = {
  cancel: 'Cancel',
  ok: 'OK',
  done: 'Done',
  save: 'Save',
  close: 'Close',
  delete: 'Delete',
  retry: 'Retry',
  tryAgain: 'Try again',
  back: 'Back',
  add: 'Add',
  undo: 'Undo',
  openSettings: 'Open Settings',
  loading: 'Loading…',
  scrollPrevious: 'Show the ones before',
  scrollNext: 'Show more',

  language: 'Language',
  english: 'English',
  greek: 'Ελληνικά',
  themeLight: 'Light',
  themeDark: 'Dark',
};

/**
 * typeof en makes the compiler demand each key of en here and refuse extra ones, while any string
 * is accepted as the value. english and greek read the same in both tables, so each language is
 * listed under its own name.
 */
const el: typeof en = {
  cancel: 'Άκυρο',
  ok: 'OK',
  done: 'Έτοιμο',
  save: 'Αποθήκευση',
  close: 'Κλείσιμο',
  delete: 'Διαγραφή',
  retry: 'Ξανά',
  tryAgain: 'Δοκίμασε ξανά',
  back: 'Πίσω',
  add: 'Προσθήκη',
  undo: 'Αναίρεση',
  openSettings: 'Άνοιξε τις Ρυθμίσεις',
  loading: 'Φόρτωση…',
  scrollPrevious: 'Δείξε τα προηγούμενα',
  scrollNext: 'Δείξε περισσότερα',

  language: 'Γλώσσα',
  english: 'English',
  greek: 'Ελληνικά',
  themeLight: 'Φωτεινό',
  themeDark: 'Σκούρο',
};

/** Words that many screens share, and those of the kit. */
export const common = { en, el };
