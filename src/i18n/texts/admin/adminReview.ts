const en = {};

const el: typeof en = {};

/** Reviewing proposals and barcode links. */
export const adminReview = { en, el };
