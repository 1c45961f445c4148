const en = {
  statsTitle: 'Statistics',
};

const el: typeof en = {
  statsTitle: 'Στατιστικά',
};

/** Statistics, activity and cost. */
export const adminUsage = { en, el };
