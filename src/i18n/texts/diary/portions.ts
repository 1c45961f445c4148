const en = {};

const el: typeof en = {};

/** How much of a plate was eaten, and what was added to it. */
export const portions = { en, el };
