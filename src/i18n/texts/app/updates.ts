const en = {};

const el: typeof en = {};

/** The app’s version and its updates. */
export const updates = { en, el };
