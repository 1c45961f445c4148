import type { Images } from './images.port';
import { readBlob } from './store/photoBlobs';

// A plain canvas: Expo's manipulator resamples pixel by pixel on the page's thread, and leaks `blob:` addresses.

async function withBitmap<Result>(source: string, read: (bitmap: ImageBitmap) => Result): Promise<Result> {
  const bitmap = await createImageBitmap(await readBlob(source));
  try {
    return read(bitmap);
  } finally {
    bitmap.close();
  }
}

export const images: Images = {
  measure: (source) => withBitmap(source, ({ width, height }) => ({ width, height })),

  toJpeg: (source, quality, resizeTo) =>
    withBitmap(source, (bitmap) => {
      const { width, height } = resizeTo ?? bitmap;
      const canvas = Object.assign(document.createElement('canvas'), { width, height });
      const context = canvas.getContext('2d');
      if (!context) throw new Error('The browser gave no canvas to draw on');
      // What is transparent would turn black in a JPEG.
      context.fillStyle = 'white';
      context.fillRect(0, 0, width, height);
      context.imageSmoothingQuality = 'high';
      context.drawImage(bitmap, 0, 0, width, height);
      return { uri: canvas.toDataURL('image/jpeg', quality), width, height };
    }),
};
