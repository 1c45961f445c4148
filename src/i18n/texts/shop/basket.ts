const en = {};

const el: typeof en = {};

/** The basket, its comparison across chains and the saved baskets. */
export const basket = { en, el };
