const en = {
  packTitle: 'Which product is it?',

  packReading: 'Looking for it on the shelf…',
};

const el: typeof en = {
  packTitle: 'Ποιο προϊόν είναι;',

  packReading: 'Το ψάχνουμε στο ράφι…',
};

/** Finding the product of an unknown pack. */
export const scan = { en, el };
