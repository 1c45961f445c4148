import { createId } from '@/lib/ids/createId';
import { nowIso } from '@/lib/time/instant';
import { fitWithin } from '@/platform/photos/fitWithin';
import { images } from '@/platform/photos/images';
import { photoStore } from '@/platform/photos/store/photoStore';
import { useSettings } from '@/state/settings';
import type { Pose } from '@/state/stored/progressPhotos';

export const PROGRESS_PHOTO_QUALITY = 0.85;
const LONGEST_EDGE_PX = 2048;

/** Records a copy of its own, for what the picker hands over does not last. Rejects when the source is no image. */
export async function keepProgressPhoto(source: string, pose: Pose): Promise<void> {
  const size = fitWithin(await images.measure(source), LONGEST_EDGE_PX);
  const jpeg = await images.toJpeg(source, PROGRESS_PHOTO_QUALITY, size);
  const uri = photoStore.uriOf('progress', `${createId()}.jpg`);
  await photoStore.copy(jpeg.uri, uri);

  const { currentWeightKg, currentBodyFatPct, addProgressPhoto } = useSettings.getState();
  addProgressPhoto({ uri, pose, capturedAt: nowIso(), weightKg: currentWeightKg, bodyFatPct: currentBodyFatPct });
}
