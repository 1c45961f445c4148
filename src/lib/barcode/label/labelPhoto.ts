import { prepareCapturedPhoto } from '@/lib/diary/photos/prepare';
import { isDataUrl } from '@/lib/values/text/dataUrl';
import { photoStore } from '@/platform/photos/store/photoStore';

/** The photo within the image limits, as a JPEG data URL. Rejects when it is refused or can't be read. */
export async function labelPhotoData(uri: string, width?: number, height?: number): Promise<string> {
  const prepared = await prepareCapturedPhoto(uri, width, height);
  return isDataUrl(prepared.uri) ? prepared.uri : photoStore.readAsDataUrl(prepared.uri);
}
