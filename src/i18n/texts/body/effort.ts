const en = {};

const el: typeof en = {};

/** What a goal takes. */
export const effort = { en, el };
