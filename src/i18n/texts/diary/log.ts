const en = {};

const el: typeof en = {};

/** The Log screen. */
export const log = { en, el };
