const en = {
  crepeTitle: 'Crêpe',
};

const el: typeof en = {
  crepeTitle: 'Κρέπα',
};

/** The crêpe builder. */
export const crepe = { en, el };
