/*
 * Runs the search for a product from a photo of its pack, as a small state machine. A photo from
 * the camera or the library goes through read to a list of choices, and choose proposes the link,
 * logs the product and either leaves or makes the table offer. Failures before the list lead back
 * to the start page with a warning. The stage says what to show; busy and chosen guard the one
 * choice.
 */
import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { webCameraErrorMessage } from '@/lib/analysis/cameraErrorMessage';
import { labelFailureText } from '@/lib/barcode/label/failureTexts';
import { labelPhotoData } from '@/lib/barcode/label/labelPhoto';
import { logProduct } from '@/lib/barcode/label/mealLabels';
import { proposeLink } from '@/lib/barcode/proposals/links/proposeLink';
import { matchPackPhoto, type PackChoice } from '@/lib/barcode/proposals/links/readPack';
import type { Food } from '@/lib/catalog/food';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { isTypicalTable } from '@/lib/catalog/shelf/typicalTable';
import { JPEG_QUALITY } from '@/lib/config/constants';
import { track } from '@/lib/usage/track';
import { pickPhotos } from '@/platform/photos/library';
import type { PickedPhoto } from '@/platform/photos/library.port';
import { searchForBarcode } from '@/shell/navigation/searchLinks';
import { useLeave } from '../useLeave';

/**
 * Each stage carries just the data it needs. The photo is null for the first part of reading,
 * before it has been converted.
 */
type PackStage =
  | { name: 'camera' }
  | { name: 'start'; warning: string | null }
  | { name: 'reading'; photo: string | null }
  | { name: 'pick'; photo: string; choices: PackChoice[]; warning: string | null }
  | { name: 'offer'; food: Food; mealId: string };

export type Pack = ReturnType<typeof usePack>;

/** Without a barcode there is nothing to propose, and no action does anything. */
export function usePack(code: string | null) {
  const t = useT();
  const locale = useUiLocale();
  const queryClient = useQueryClient();
  const leave = useLeave();
  const [stage, setStage] = useState<PackStage>({ name: 'camera' });
  const [busy, setBusy] = useState(false);
  // Stays set: after a choice the list never comes back, and two presses can come before one render.
  const chosen = useRef(false);

  const start = (warning: string | null) => setStage({ name: 'start', warning });

  // Sets the reading stage twice: at once without a photo, so the wait is visible, then with the
  // converted one. A failed conversion and a failed match both end on the start page, with
  // different texts.
  async function read({ uri, width, height }: PickedPhoto) {
    if (!code) return;
    setStage({ name: 'reading', photo: null });
    const photo = await labelPhotoData(uri, width, height).catch(() => null);
    if (!photo) return start(t.packReadFailed);

    setStage({ name: 'reading', photo });
    try {
      // A problem is not a failure: the list still opens, with the problem as its warning.
      const { choices, problem } = await matchPackPhoto(photo, code, locale);
      setStage({ name: 'pick', photo, choices, warning: problem });
    } catch (failure) {
      start(labelFailureText(t, failure, t.packReaderDown));
    }
  }

  // An empty pick gives no first photo, so nothing is read and the stage stays as it was.
  function pickFromLibrary() {
    pickPhotos({ quality: JPEG_QUALITY }).then(
      ([photo]) => photo && read(photo),
      (failure) => start(webCameraErrorMessage(failure, locale)),
    );
  }

  // The ref is checked and set before anything is awaited, so a second press returns even if busy
  // has not yet been rendered. Neither is reset, as each path ends in leaving or in the offer.
  async function choose({ food, sameSize }: PackChoice, at: number) {
    if (!code || chosen.current) return;
    chosen.current = true;
    setBusy(true);
    track('pack_pick', { code, at, sameSize });
    // Only a shelf food with a typical table leads to the offer, and only then is the pack shot
    // kept.
    const lacksTable = isPkFood(food) && isTypicalTable(food);
    // Comes before logging and does not depend on it: the link is proposed even when the product
    // cannot be logged.
    proposeLink(code, food, t, { keepShot: lacksTable });

    // A failed log becomes null and leads to the product's page, even for a food that lacks its
    // table, because the offer needs a meal id.
    const logged = await logProduct(food, queryClient).catch(() => null);
    if (!logged) leave(`/product/${food.id}`);
    else if (lacksTable) setStage({ name: 'offer', food, mealId: logged.mealId });
    else leave(`/meal/${logged.mealId}`);
  }

  return {
    stage,
    busy,
    start,
    openCamera: () => setStage({ name: 'camera' }),
    read,
    pickFromLibrary,
    choose,
    // Replaces the route, so the way back from the label page or the list skips the pack screen.
    toLabel: () => code && router.replace({ pathname: '/label', params: { code } }),
    toList: () => code && router.replace(searchForBarcode(code)),
  };
}
