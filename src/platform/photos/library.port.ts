import type { ImageSize } from './images.port';

/** Its uri is a source for `images` and the photo store. A side that is not known is 0. */
export interface PickedPhoto extends ImageSize {
  uri: string;
}

interface PickOptions {
  /** From 0 to 1. A browser hands over the file as it is. */
  quality: number;
  /** How many photos may be chosen; one unless it is given. */
  limit?: number;
}

/** Opens the photo library. A cancelled pick gives no photos. Call it straight from a press, or a browser refuses. */
export type PickPhotos = (options: PickOptions) => Promise<PickedPhoto[]>;
