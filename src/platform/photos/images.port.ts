export interface ImageSize {
  width: number;
  height: number;
}

export interface Jpeg extends ImageSize {
  /** A temporary file on the phone, a data URL in a browser. */
  uri: string;
}

/** Both take any source that the photo store takes, and reject when it is no readable image. */
export interface Images {
  /** The size in pixels, the way up that the image is shown. */
  measure(source: string): Promise<ImageSize>;
  /** The quality runs from 0 to 1. */
  toJpeg(source: string, quality: number, resizeTo?: ImageSize): Promise<Jpeg>;
}
