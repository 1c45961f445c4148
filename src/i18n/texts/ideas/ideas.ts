const en = {
  ideaTitle: 'Meal idea',

  ideaAte: 'I ate this',
};

const el: typeof en = {
  ideaTitle: 'Ιδέα για γεύμα',

  ideaAte: 'Το έφαγα',
};

/** Meal ideas. */
export const ideas = { en, el };
