/** On each side of a shop screen's content. */
export const SHOP_PADDING = 16;

/** On each side of a wide layout's column. */
export const WIDE_INSET = 22;

/** The edge of a list row's photo. */
export const ROW_PHOTO = 112;

/** The edge of a wide tile's photo. */
export const TILE_PHOTO = 56;

/** The height of the photo across a phone tile. */
export const BAND_HEIGHT = 128;

export const TILE_GAP = 12;

/** The basket's panel, and its distance from the results. */
export const PANEL = { width: 360, gap: 24 };
