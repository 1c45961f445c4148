const en = {};

const el: typeof en = {};

/** Recipes. */
export const recipes = { en, el };
