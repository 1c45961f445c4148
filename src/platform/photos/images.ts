/*
 * Measures photos and converts them to JPEG with Expo's manipulator. Both go through `withImage`,
 * which renders the source, lends the image to a callback and then releases it.
 */
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import type { ImageSize, Images } from './images.port';

/** A decoded photo takes tens of megabytes, too much to leave to the garbage collector. */
async function withImage<Result>(
  source: string,
  resizeTo: ImageSize | undefined,
  read: (image: ImageRef) => Promise<Result>,
): Promise<Result> {
  const context = ImageManipulator.manipulate(source);
  let image: ImageRef | undefined;
  try {
    if (resizeTo) context.resize(resizeTo);
    image = await context.renderAsync();
    // Without this `await`, the image would be released while `read` is still saving it.
    return await read(image);
  } finally {
    // There is no image yet when the rendering failed, but the context must still go.
    image?.release();
    context.release();
  }
}

export const images: Images = {
  measure: (source) => withImage(source, undefined, async ({ width, height }) => ({ width, height })),
  toJpeg: (source, quality, resizeTo) =>
    withImage(source, resizeTo, (image) => image.saveAsync({ format: SaveFormat.JPEG, compress: quality })),
};
