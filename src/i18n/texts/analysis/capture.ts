const en = {};

const el: typeof en = {};

/** The camera and the photos it takes. */
export const capture = { en, el };
