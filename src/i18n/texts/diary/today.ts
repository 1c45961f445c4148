const en = {};

const el: typeof en = {};

/** The Today screen and its meal cards. */
export const today = { en, el };
