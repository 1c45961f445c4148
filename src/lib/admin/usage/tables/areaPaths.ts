/**
 * Sorts the app's routes into areas for the usage report. The order here also breaks ties between
 * equally viewed areas, and "other" lists no paths because it is the fallback for unlisted ones.
 */
export const AREA_ORDER = ['diary', 'logging', 'prices', 'progress', 'suggest', 'settings', 'entry', 'other'] as const;

/**
 * An area added to the list needs its entry in AREA_PATHS, or that record no longer compiles.
 */
export type Area = (typeof AREA_ORDER)[number];

/** Route patterns, as screen events report them. */
export const AREA_PATHS: Readonly<Record<Area, readonly string[]>> = {
  diary: ['/', '/day', '/log', '/meal/[id]', '/day-score', '/photo/[id]'],
  logging: ['/add-food', '/capture', '/describe-food', '/scan', '/label', '/product/[id]', '/crepe'],
  prices: ['/prices', '/price/[id]', '/shop', '/shop/basket', '/shop/household', '/basket', '/household'],
  progress: ['/progress', '/progress-compare', '/progress-photo', '/goal'],
  suggest: ['/suggest', '/idea'],
  settings: ['/settings', '/account', '/about-you', '/tab-bar'],
  entry: ['/welcome', '/sign-in', '/join'],
  other: [],
};
