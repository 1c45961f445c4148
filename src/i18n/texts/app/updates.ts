const en = {
  updateFailed: 'Could not check — are you online?',
};

const el: typeof en = {
  updateFailed: 'Δεν έγινε έλεγχος — είσαι συνδεδεμένος;',
};

/** The app’s version and its updates. */
export const updates = { en, el };
