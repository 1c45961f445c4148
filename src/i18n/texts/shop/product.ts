const en = {};

const el: typeof en = {};

/** The product screen, its prices and their history. */
export const product = { en, el };
