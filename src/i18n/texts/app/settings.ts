const en = {};

const el: typeof en = {};

/** The settings screen and the reset. */
export const settings = { en, el };
