const en = {};

const el: typeof en = {};

/** The meal screen, its amounts, its time and its photo. */
export const meal = { en, el };
