const en = {
  progressPhoto: 'Progress photo',
  compare: 'Compare',

  kcalPerDay: 'kcal/day',
  rangeName: {
    goal: 'Whole journey',
    month: '1 month',
    quarter: '3 months',
    year: '1 year',
    all: 'All',
  },
  changeIn: {
    goal: 'since the start',
    month: 'in 1 month',
    quarter: 'in 3 months',
    year: 'in 1 year',
    all: 'overall',
  },
};

const el: typeof en = {
  progressPhoto: 'Φωτογραφία προόδου',
  compare: 'Σύγκριση',

  kcalPerDay: 'kcal/μέρα',
  rangeName: {
    goal: 'Όλη η πορεία',
    month: '1 μήνας',
    quarter: '3 μήνες',
    year: '1 χρόνος',
    all: 'Όλα',
  },
  changeIn: {
    goal: 'από την αρχή',
    month: 'σε 1 μήνα',
    quarter: 'σε 3 μήνες',
    year: 'σε 1 χρόνο',
    all: 'συνολικά',
  },
};

/** The Progress screen, its charts and its photos. */
export const progress = { en, el };
