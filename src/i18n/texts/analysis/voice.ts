const en = {};

const el: typeof en = {};

/** Voice input. */
export const voice = { en, el };
