const en = {};

const el: typeof en = {};

/** The steps and reasons behind a food’s score. */
export const qualityReasons = { en, el };
