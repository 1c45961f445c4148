const en = {};

const el: typeof en = {};

/** The console’s home and the state of the catalog. */
export const adminHome = { en, el };
