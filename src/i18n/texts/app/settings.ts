/**
 * Supplies the settings screen and its erase dialog in English and Greek. Fixed labels are plain
 * strings, while a sentence with a value in it is a function, so each language can put the value
 * where its grammar wants it. The erase texts belong together: the body lists what goes, the word
 * is what has to be typed, and the last two report the outcome. The failure text says nothing was
 * changed, so it is true only of a failure that left all data in place.
 */
const en = {
  settingsTitle: 'Settings',
  settingsSubtitle: 'Sign in to keep meals and settings the same on every device.',
  ageYears: (years: number) => `${years} years old`,
  activityLevel: (level: string) => `${level} activity`,

  preferences: 'Preferences',
  units: 'Units',
  cuisineRegion: 'Cuisine',
  greece: 'Greece',
  med: 'Med.',
  global: 'Global',

  appSection: 'This app',
  appShell: 'Running as',
  appShellBrowser: 'A page in your browser',
  appShellInstalled: 'A web app on your home screen',
  appShellNative: (system: string) => `A React Native app for ${system}`,
  // The date arrives as finished text, so its format and language are settled before the call.
  lastChanged: (date: string) => `Last changed ${date}`,

  resetTitle: 'Erase everything',
  resetBody:
    'This removes every meal, photo, setting, correction and progress entry, on this phone and in your cloud diary. You stay signed in. It cannot be undone.',
  resetWord: 'ERASE',
  // With resetWord this reads “To confirm, type ERASE below.” Passing the word in keeps the prompt
  // from drifting away from the word that is asked for.
  resetTypeToConfirm: (word: string) => `To confirm, type ${word} below.`,
  resetConfirm: 'Erase everything',
  resetDone: 'Everything has been erased. This is a fresh diary.',
  resetFailed: 'Could not erase everything. Nothing was changed.',
};

/**
 * The functions here take their parameter types from typeof en. If one in en gains a parameter,
 * the Greek one still compiles without it and silently drops the value, so both have to be edited
 * by hand.
 */
const el: typeof en = {
  settingsTitle: 'Ρυθμίσεις',
  settingsSubtitle: 'Συνδέσου για να έχεις τα ίδια γεύματα και τις ίδιες ρυθμίσεις σε κάθε συσκευή.',
  ageYears: (years) => `${years} ετών`,
  // The level follows a colon, so its capital is lowered: “Μέτρια” gives “Δραστηριότητα: μέτρια”.
  // English starts with the level and leaves it as passed.
  activityLevel: (level) => `Δραστηριότητα: ${level.toLowerCase()}`,

  preferences: 'Προτιμήσεις',
  units: 'Μονάδες',
  cuisineRegion: 'Κουζίνα',
  greece: 'Ελλάδα',
  med: 'Μεσόγ.',
  global: 'Διεθνής',

  appSection: 'Η εφαρμογή',
  appShell: 'Τρέχει ως',
  appShellBrowser: 'Σελίδα στον browser σου',
  appShellInstalled: 'Εφαρμογή web στην αρχική σου οθόνη',
  appShellNative: (system) => `Εφαρμογή React Native για ${system}`,
  lastChanged: (date) => `Ενημερώθηκε: ${date}`,

  resetTitle: 'Διαγραφή όλων',
  resetBody:
    'Σβήνονται όλα τα γεύματα, οι φωτογραφίες, οι ρυθμίσεις, οι διορθώσεις και οι μετρήσεις σου, από αυτή τη συσκευή και από το ημερολόγιό σου στο cloud. Μένεις συνδεδεμένος/η. Η διαγραφή δεν αναιρείται.',
  resetWord: 'ΔΙΑΓΡΑΦΗ',
  // Meant for the Greek resetWord, ΔΙΑΓΡΑΦΗ. The prompt and the check of what was typed need the
  // word from the same language, or typing exactly what is shown would not match.
  resetTypeToConfirm: (word) => `Για επιβεβαίωση, γράψε ${word} παρακάτω.`,
  resetConfirm: 'Διαγραφή όλων',
  resetDone: 'Όλα διαγράφηκαν. Το ημερολόγιο ξεκινά από την αρχή.',
  resetFailed: 'Η διαγραφή δεν έγινε. Δεν άλλαξε τίποτα.',
};

/** The settings screen and the reset. */
export const settings = { en, el };
