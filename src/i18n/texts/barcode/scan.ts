const en = {
  packTitle: 'Which product is it?',
};

const el: typeof en = {
  packTitle: 'Ποιο προϊόν είναι;',
};

/** The scanner, and finding the product of an unknown pack. */
export const scan = { en, el };
