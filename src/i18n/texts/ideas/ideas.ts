const en = {
  ideaTitle: 'Meal idea',
};

const el: typeof en = {
  ideaTitle: 'Ιδέα για γεύμα',
};

/** Meal ideas. */
export const ideas = { en, el };
