const en = {};

const el: typeof en = {};

/** The sections and aisles of the price shelf. */
export const aisles = { en, el };
