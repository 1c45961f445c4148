/** Written on every meal, so that a stored meal tells which logic made it. */
export const ANALYSIS_VERSION = 2;
export const MODEL_ID = 'gemini-3.8-flash';

export const MIN_IMAGE_EDGE_PX = 480;
export const MAX_IMAGE_EDGE_PX = 1280;
/** A photo still larger than this after compression is compressed once more. */
export const TARGET_IMAGE_BYTES = 1.5 * 1024 * 1024;
export const MAX_IMAGE_BYTES = 8 * 1024 * 1024;
export const JPEG_QUALITY = 0.8;
