/**
 * Follows an app update in words, in English and Greek: checking, loading with a file count, ready
 * to restart, restarting, or already current. A failed check has its own text and a retry line, so
 * it is not mistaken for being up to date.
 */
const en = {
  // The date and time come in as one formatted string, printed unchanged.
  thisVersion: (dateAndTime: string) => `This version: ${dateAndTime}`,
  getLatest: 'Get latest version',
  updateChecking: 'Checking for a new version…',
  updateDownloading: 'Loading the new version',
  // Counts files, not bytes or percent: 3 and 12 give “3 of 12 files”. Both parameters are
  // numbers, so swapping them would still compile.
  updateProgress: (done: number, total: number) => `${done} of ${total} files`,
  updateReadyTitle: 'A new version is available',
  updateReadyHint: 'Tap to restart with it',
  updateRestarting: 'Restarting…',
  updateCurrent: 'You have the latest version',
  updateFailed: 'Could not check — are you online?',
  updateRetry: 'Tap to try again',
};

const el: typeof en = {
  thisVersion: (dateAndTime) => `Αυτή η έκδοση: ${dateAndTime}`,
  getLatest: 'Λήψη της τελευταίας έκδοσης',
  updateChecking: 'Έλεγχος για νέα έκδοση…',
  updateDownloading: 'Κατεβαίνει η νέα έκδοση',
  updateProgress: (done, total) => `${done} από ${total} αρχεία`,
  updateReadyTitle: 'Υπάρχει νέα έκδοση',
  updateReadyHint: 'Πάτα για να ξεκινήσει η νέα έκδοση',
  updateRestarting: 'Επανεκκίνηση…',
  updateCurrent: 'Έχεις την τελευταία έκδοση',
  updateFailed: 'Δεν έγινε έλεγχος — είσαι συνδεδεμένος;',
  updateRetry: 'Πάτα για να δοκιμάσεις ξανά',
};

/** The app’s version and its updates. */
export const updates = { en, el };
