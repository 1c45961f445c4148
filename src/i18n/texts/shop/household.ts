const en = {};

const el: typeof en = {};

/** The household simulator. */
export const household = { en, el };
