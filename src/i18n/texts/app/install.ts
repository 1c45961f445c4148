/**
 * Supplies the wording for adding the web app to a phone’s home screen, from the first offer to
 * the step-by-step sheet. The steps form three paths: Share, the add entry, then Add; the browser
 * menu, the add entry, then a confirmation; or, inside another app, first leaving for the browser.
 * Share has two hints because the button sits in Safari’s toolbar in one case and by the address
 * bar in the other. The closing notes split on sign-in: a signed-in person has to sign in once
 * more there, and a signed-out one would otherwise keep two diaries.
 */
const en = {
  installTitle: 'Velmaris on your home screen',
  installBody: 'Opens full screen, like an app, one tap away.',
  installBodyInApp: 'Open this page in your browser to add it to your home screen.',
  installAction: 'Install',
  installHow: 'Show me how',
  installNotNow: 'Not now',
  installDone: 'Added — find Velmaris on your home screen.',
  installRow: 'Add to home screen',
  installRowOneTap: 'One tap',
  installRowHow: 'How to',

  installSheetTitle: 'Add to home screen',
  installStepShare: 'Tap Share',
  installStepShareSafariHint: 'In Safari’s toolbar, or behind its ⋯ button.',
  installStepShareBrowserHint: 'Next to the address bar.',
  installStepAddHome: 'Choose “Add to Home Screen”',
  installStepAddHomeHint: 'Scroll down the list if you don’t see it.',
  installStepAdd: 'Tap Add',
  installStepAddHint: 'At the top right.',
  installStepAndroidMenu: 'Open the browser menu',
  installStepAndroidMenuHint: 'The ⋮ at the top right.',
  installStepAndroidAdd: 'Choose “Add to Home screen” or “Install app”',
  installStepAndroidConfirm: 'Confirm, and it’s there',
  installStepOpenBrowser: 'Open this page in your browser',
  installStepOpenBrowserHint: 'You are inside another app. Look for “Open in browser” in its ⋯ menu.',
  installStepThere: 'There, add it to your home screen — the page shows you how.',
  installNoteSignedIn:
    'The first time you open it from the home screen, sign in once more with your email. Your diary is in your account.',
  installNoteSignedOut:
    'The home-screen app keeps a diary of its own. Sign in, here and there, and both are the same diary.',
};

/**
 * Texts inside « » quote menu entries, so they have to follow the phone’s wording and not the
 * style of this table. That is why the Share path says «Προσθήκη στην οθόνη Αφετηρίας» while the
 * browser-menu path says «Προσθήκη στην αρχική οθόνη»; making them alike would send the reader
 * looking for an entry under another name. The ⋯ and ⋮ signs stand for buttons as they are drawn
 * and stay the same in both languages.
 */
const el: typeof en = {
  installTitle: 'Το Velmaris στην αρχική οθόνη',
  installBody: 'Ανοίγει σε πλήρη οθόνη, σαν εφαρμογή, με ένα πάτημα.',
  installBodyInApp: 'Άνοιξε αυτή τη σελίδα στον browser σου για να την προσθέσεις στην αρχική οθόνη.',
  installAction: 'Εγκατάσταση',
  installHow: 'Δείξε μου πώς',
  installNotNow: 'Όχι τώρα',
  installDone: 'Προστέθηκε — θα βρεις το Velmaris στην αρχική σου οθόνη.',
  installRow: 'Προσθήκη στην αρχική οθόνη',
  installRowOneTap: 'Με ένα πάτημα',
  installRowHow: 'Οδηγίες',

  installSheetTitle: 'Προσθήκη στην αρχική οθόνη',
  installStepShare: 'Πάτα «Κοινοποίηση»',
  installStepShareSafariHint: 'Στη γραμμή εργαλείων του Safari ή πίσω από το κουμπί ⋯.',
  installStepShareBrowserHint: 'Δίπλα στη γραμμή διευθύνσεων.',
  installStepAddHome: 'Διάλεξε «Προσθήκη στην οθόνη Αφετηρίας»',
  installStepAddHomeHint: 'Αν δεν το βλέπεις, κατέβα πιο κάτω στη λίστα.',
  installStepAdd: 'Πάτα «Προσθήκη»',
  installStepAddHint: 'Πάνω δεξιά.',
  installStepAndroidMenu: 'Άνοιξε το μενού του browser',
  installStepAndroidMenuHint: 'Το ⋮ πάνω δεξιά.',
  installStepAndroidAdd: 'Διάλεξε «Προσθήκη στην αρχική οθόνη» ή «Εγκατάσταση εφαρμογής»',
  installStepAndroidConfirm: 'Επιβεβαίωσε, και αυτό ήταν',
  installStepOpenBrowser: 'Άνοιξε τη σελίδα στον browser σου',
  installStepOpenBrowserHint: 'Βρίσκεσαι μέσα σε άλλη εφαρμογή. Ψάξε στο μενού ⋯ το «Άνοιγμα σε πρόγραμμα περιήγησης».',
  installStepThere: 'Εκεί, πρόσθεσέ τη στην αρχική οθόνη — η σελίδα θα σου δείξει πώς.',
  installNoteSignedIn:
    'Την πρώτη φορά που θα το ανοίξεις από την αρχική οθόνη, συνδέσου ξανά με το email σου. Το ημερολόγιό σου είναι στον λογαριασμό σου.',
  installNoteSignedOut:
    'Η εφαρμογή στην αρχική οθόνη κρατά δικό της ημερολόγιο. Συνδέσου και εδώ και εκεί, για να έχεις το ίδιο και στα δύο.',
};

/** Putting the web app on the home screen. */
export const install = { en, el };
