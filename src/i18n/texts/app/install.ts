const en = {};

const el: typeof en = {};

/** Putting the web app on the home screen. */
export const install = { en, el };
