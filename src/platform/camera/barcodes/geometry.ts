import type { ImageSize } from '../../photos/images.port';

const FRAME_WIDTH_SHARE = 0.8;
const FRAME_HEIGHT_SHARE = 0.5;
const LARGEST_FRAME = 320;

export interface Box extends ImageSize {
  x: number;
  y: number;
}

/** The square in which the user holds the barcode. */
export function reticleFor({ width, height }: ImageSize): Box {
  const side = Math.round(Math.min(FRAME_WIDTH_SHARE * width, FRAME_HEIGHT_SHARE * height, LARGEST_FRAME));
  return { x: Math.round((width - side) / 2), y: Math.round((height - side) / 2), width: side, height: side };
}

/** The part of a picture that a region of a view shows, when the picture covers the view and is centred in it. */
export function coverCrop(source: ImageSize, view: ImageSize, region: Box): Box {
  if (Math.min(source.width, source.height, view.width, view.height) <= 0) {
    return { x: 0, y: 0, width: Math.max(0, source.width), height: Math.max(0, source.height) };
  }
  const scale = Math.max(view.width / source.width, view.height / source.height);

  function along(side: keyof ImageSize, from: number): [start: number, length: number] {
    const overhang = (source[side] * scale - view[side]) / 2;
    const start = upTo((from + overhang) / scale, source[side]);
    return [Math.round(start), Math.round(upTo(region[side] / scale, source[side] - start))];
  }

  const [x, width] = along('width', region.x);
  const [y, height] = along('height', region.y);
  return { x, y, width, height };
}

function upTo(value: number, limit: number): number {
  return Math.min(Math.max(0, value), limit);
}
