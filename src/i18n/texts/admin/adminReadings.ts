const en = {
  admOutcomes: { all: 'All', failed: 'Failed' },
};

const el: typeof en = {
  admOutcomes: { all: 'Όλες', failed: 'Απέτυχαν' },
};

/** The AI’s readings. */
export const adminReadings = { en, el };
