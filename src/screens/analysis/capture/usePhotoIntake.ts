/*
 * Takes a photo from the camera or the library, logs it as a meal and moves on to that meal. Both
 * entry points end in log, which handles its own failures, so their catch blocks see only what
 * goes wrong while getting the photo.
 */
import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { webCameraErrorMessage } from '@/lib/analysis/cameraErrorMessage';
import { JPEG_QUALITY } from '@/lib/config/constants';
import { logErrorText } from '@/lib/diary/actions/failureTexts';
import { logPhotoAsMeal } from '@/lib/diary/actions/logCapture';
import { realSize } from '@/lib/diary/photos/prepare';
import type { PhotoTaker } from '@/platform/camera/camera.port';
import { pickPhotos } from '@/platform/photos/library';
import type { PickedPhoto } from '@/platform/photos/library.port';
import { useCapture } from '@/state/capture';

export type PhotoIntake = ReturnType<typeof usePhotoIntake>;

/** Logs a shot or a picked photo as a meal and opens it. After a success it stays busy, as the screen is leaving. */
export function usePhotoIntake() {
  const t = useT();
  const locale = useUiLocale();
  const queryClient = useQueryClient();
  // Filled by the live camera while it is mounted and null otherwise, hence the optional calls
  // below.
  const taker = useRef<PhotoTaker>(null);
  const [busy, setBusy] = useState(false);
  const [error, setError] = useState<string | null>(null);

  // Makes the screen usable again after an attempt that logged nothing. The camera is resumed
  // first, then the error is shown, or cleared with null.
  function getReady(errorText: string | null) {
    taker.current?.resume();
    setBusy(false);
    setError(errorText);
  }

  async function log({ uri, width, height }: PickedPhoto) {
    setBusy(true);
    setError(null);
    try {
      // A file that is no picture has no size, and is refused here before it becomes a meal.
      const { mealId } = await logPhotoAsMeal({ uri, ...(await realSize(uri, width, height)), queryClient });
      // Done only after the meal is logged, so a failed attempt leaves the chosen day alone.
      useCapture.getState().turnToday();
      // Replaces the camera in the history, so going back from the meal doesn't return to it.
      router.replace(`/meal/${mealId}`);
    } catch (refusal) {
      getReady(logErrorText(t, refusal));
    }
  }

  async function takePhoto() {
    setBusy(true);
    try {
      // Gives undefined when no camera is mounted; the else branch then ends the busy state
      // without an error.
      const photo = await taker.current?.takePhoto(JPEG_QUALITY);
      if (photo) await log(photo);
      else getReady(null);
    } catch (failure) {
      getReady(webCameraErrorMessage(failure, locale));
    }
  }

  // Not busy while the picker is open. Closing it without a choice yields no photo, and the state
  // stays as it was.
  async function pickFromLibrary() {
    try {
      const [photo] = await pickPhotos({ quality: JPEG_QUALITY });
      if (photo) await log(photo);
    } catch (failure) {
      // Busy was never set at this point and no shot was taken, so the error text is all there is
      // to update.
      setError(webCameraErrorMessage(failure, locale));
    }
  }

  return { taker, busy, error, takePhoto, pickFromLibrary };
}
