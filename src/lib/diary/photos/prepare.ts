/*
 * Turns photos into JPEGs that keep within limits of size and weight, and makes thumbnails from
 * them. A captured photo has its dimensions settled and checked, is encoded once, and is encoded
 * again more strongly if the result is still heavy. One that can't be used is refused with an
 * error that carries a reason. Thumbnails go through the same measuring and encoding, but a
 * failure there gives an empty uri instead of an error.
 */
import {
  JPEG_QUALITY,
  MAX_IMAGE_BYTES,
  MAX_IMAGE_EDGE_PX,
  MIN_IMAGE_EDGE_PX,
  TARGET_IMAGE_BYTES,
} from '@/lib/config/constants';
import { fitWithin } from '@/platform/photos/fitWithin';
import { images } from '@/platform/photos/images';
import type { ImageSize, Jpeg } from '@/platform/photos/images.port';
import { fileSize } from './files';

const THUMB_EDGE_PX = 220;
const THUMB_QUALITY = 0.6;

interface Pass {
  edge: number;
  quality: number;
}

const FIRST_PASS: Pass = { edge: MAX_IMAGE_EDGE_PX, quality: JPEG_QUALITY };
const SECOND_PASS: Pass = { edge: 1024, quality: 0.7 };
const THUMB_PASS: Pass = { edge: THUMB_EDGE_PX, quality: THUMB_QUALITY };

/**
 * The keys are the reasons that callers can tell apart; the texts become the error's message.
 */
const REJECTIONS = {
  tooSmall: 'That photo is too small — fill the frame with the plate.',
  unreadable: 'Could not compress that photo. Try another picture of the plate.',
  tooLarge: 'That photo is too large after compress. Try again closer to the plate.',
};

export type PhotoRejection = keyof typeof REJECTIONS;

export class PhotoRejectedError extends Error {
  override readonly name = 'PhotoRejectedError';

  constructor(
    readonly reason: PhotoRejection,
    options?: ErrorOptions,
  ) {
    super(REJECTIONS[reason], options);
  }
}

export interface PreparedPhoto extends Jpeg {
  /** Absent when it could not be read. */
  byteLength?: number;
}

/**
 * Only the longer side counts, so a narrow photo passes when its length reaches the minimum.
 */
export function rejectIfTooSmall(width: number, height: number): void {
  if (Math.max(width, height) < MIN_IMAGE_EDGE_PX) throw new PhotoRejectedError('tooSmall');
}

/**
 * An unknown length counts as 0 and passes.
 */
function assertPhotoSize(byteLength = 0): void {
  if (byteLength > MAX_IMAGE_BYTES) throw new PhotoRejectedError('tooLarge');
}

function rejectAsUnreadable(cause: unknown): never {
  throw new PhotoRejectedError('unreadable', { cause });
}

/** Cameras and pickers report 0, 1 or nothing for a side that they don't know. A guess would distort the photo. */
export async function realSize(uri: string, width = 0, height = 0): Promise<ImageSize> {
  // One unknown side is enough to have both measured: 3024 by 0 is not taken as reported.
  return width > 1 && height > 1 ? { width, height } : images.measure(uri).catch(rejectAsUnreadable);
}

async function compressOnce({ uri, width, height }: Jpeg, { edge, quality }: Pass): Promise<PreparedPhoto> {
  const target = fitWithin({ width, height }, edge);
  // Without a target the encoder is asked for no resizing, so a photo that already fits only
  // changes in quality.
  const fits = target.width === width && target.height === height;
  const jpeg = await images.toJpeg(uri, quality, fits ? undefined : target);
  return { uri: jpeg.uri, width: jpeg.width, height: jpeg.height, byteLength: (await fileSize(jpeg.uri)) ?? undefined };
}

/** Compresses a photo to within the limits. Rejects only with a `PhotoRejectedError`. */
export async function prepareCapturedPhoto(uri: string, width?: number, height?: number): Promise<PreparedPhoto> {
  const size = await realSize(uri, width, height);
  rejectIfTooSmall(size.width, size.height);

  const first = await compressOnce({ uri, ...size }, FIRST_PASS).catch(rejectAsUnreadable);
  // The size checked before may be only what the caller reported, so the encoded result is checked
  // as well.
  rejectIfTooSmall(first.width, first.height);

  const isHeavy = (first.byteLength ?? 0) > TARGET_IMAGE_BYTES;
  // The second pass starts from the first one's output, not from the original. If it fails, the
  // first result stands, but must still pass the upper limit below.
  const photo = isHeavy ? await compressOnce(first, SECOND_PASS).catch(() => first) : first;
  assertPhotoSize(photo.byteLength);
  return photo;
}

/** The thumbnail's temporary uri, or "" when none could be made. */
export async function makeThumbnail(uri: string, width?: number, height?: number): Promise<string> {
  // Measuring is inside the `try` too, so an unreadable photo also ends as "" and the caller can
  // fall back on another copy.
  try {
    const size = await realSize(uri, width, height);
    return (await compressOnce({ uri, ...size }, THUMB_PASS)).uri;
  } catch {
    return '';
  }
}
