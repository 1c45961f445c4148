const en = {};

const el: typeof en = {};

/** Readings from the phone’s health store. */
export const health = { en, el };
