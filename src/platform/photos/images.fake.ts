import type { ImageSize, Images } from './images.port';
import { bytesOf, storedPhotos } from './store/photoStore.fake';

const JPEG_SIGNATURE = '\xff\xd8\xff';

let fileCount = 0;

/** A data URL that starts like a JPEG, and holds nothing but its size. */
export function fakeJpeg({ width, height }: ImageSize, byteLength = 100): string {
  return `data:image/jpeg;base64,${btoa(`${JPEG_SIGNATURE}${width}x${height}`.padEnd(byteLength))}`;
}

/** A temporary file, such as the camera leaves behind. */
export function fakeJpegFile(size: ImageSize, byteLength?: number): string {
  const uri = `file:///temporary/${++fileCount}.jpg`;
  storedPhotos.set(uri, fakeJpeg(size, byteLength));
  return uri;
}

async function measure(source: string): Promise<ImageSize> {
  const [, width, height] = /(\d+)x(\d+)/.exec(bytesOf(source).toString('latin1')) ?? [];
  if (!width || !height) throw new Error(`No image at ${source}`);
  return { width: Number(width), height: Number(height) };
}

export const images: Images = {
  measure,
  async toJpeg(source, _quality, resizeTo) {
    const sourceSize = await measure(source);
    const size = resizeTo ?? sourceSize;
    return { uri: fakeJpegFile(size), ...size };
  },
};
