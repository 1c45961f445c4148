const en = {
  med: 'Med.',
  ageYears: (years: number) => `${years} years old`,
  activityLevel: (level: string) => `${level} activity`,

  resetWord: 'ERASE',
};

const el: typeof en = {
  med: 'Μεσόγ.',
  ageYears: (years) => `${years} ετών`,
  activityLevel: (level) => `Δραστηριότητα: ${level.toLowerCase()}`,

  resetWord: 'ΔΙΑΓΡΑΦΗ',
};

/** The settings screen and the reset. */
export const settings = { en, el };
