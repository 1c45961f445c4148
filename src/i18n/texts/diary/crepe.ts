const en = {
  crepeTitle: 'Crêpe',

  crepeOnePiece: 'One crêpe.',
};

const el: typeof en = {
  crepeTitle: 'Κρέπα',

  crepeOnePiece: 'Μία κρέπα.',
};

/** The crêpe builder. */
export const crepe = { en, el };
