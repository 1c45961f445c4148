const en = {};

const el: typeof en = {};

/** The quality score of a food, a meal and a day. */
export const quality = { en, el };
