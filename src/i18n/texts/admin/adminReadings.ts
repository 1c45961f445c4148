const en = {};

const el: typeof en = {};

/** The AI’s readings. */
export const adminReadings = { en, el };
