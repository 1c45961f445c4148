const en = {
  progressPhoto: 'Progress photo',
  compare: 'Compare',
};

const el: typeof en = {
  progressPhoto: 'Φωτογραφία προόδου',
  compare: 'Σύγκριση',
};

/** The Progress screen, its charts and its photos. */
export const progress = { en, el };
