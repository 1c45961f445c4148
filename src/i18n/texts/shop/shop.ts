const en = {};

const el: typeof en = {};

/** The shop: browsing, search, filters and the choice of chains. */
export const shop = { en, el };
