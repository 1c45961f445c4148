/*
 * Ties a label flow that lives outside React to the screen that shows it. The hook creates the
 * flow, loads it, subscribes to its store and hands the stages one object of state and actions.
 * Saving and logging resolve to an exit, which is turned into navigation here.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { useT, useUiLocale } from '@/i18n/useT';
import { webCameraErrorMessage } from '@/lib/analysis/cameraErrorMessage';
import { createLabelFlow } from '@/lib/barcode/label/flow/labelFlow';
import { MOST_PHOTOS } from '@/lib/barcode/label/flow/machine';
import type { LabelPurpose } from '@/lib/barcode/label/flow/purpose';
import type { Exit } from '@/lib/barcode/label/flow/sending';
import { JPEG_QUALITY } from '@/lib/config/constants';
import { pickPhotos } from '@/platform/photos/library';
import { useLeave } from '../useLeave';

export interface StageProps {
  flow: ReturnType<typeof useLabelFlow>;
}

/** Keeps the purpose that it was first given. */
export function useLabelFlow(purpose: LabelPurpose) {
  const t = useT();
  const locale = useUiLocale();
  const queryClient = useQueryClient();
  const leave = useLeave();
  // The initializer counts on the first render only, so a later purpose, translation or locale
  // does not reach the flow.
  const [flow] = useState(() => createLabelFlow(purpose, { t, locale, queryClient }));
  const state = useStore(flow.store);
  const { fire, addAssets, read } = flow;

  // An effect may return nothing but a cleanup function, so void discards what load returns.
  useEffect(() => void flow.load(), [flow]);

  function pickFromLibrary() {
    // The limit is the room that is left: with 2 photos held, MOST_PHOTOS - 2. The second handler
    // catches a failed pick, not a failure inside addAssets.
    pickPhotos({ quality: JPEG_QUALITY, limit: MOST_PHOTOS - state.photos.length }).then(addAssets, (failure) =>
      fire('photosFailed', webCameraErrorMessage(failure, locale)),
    );
  }

  // A null exit leaves the user on the current screen.
  function follow(exit: Exit | null) {
    if (exit) leave(exit.to === 'meal' ? `/meal/${exit.id}` : `/product/${exit.id}`);
  }

  return {
    state,
    fire,
    addAssets,
    pickFromLibrary,
    read,
    save: () => flow.save().then(follow),
    logSent: () => flow.logSent().then(follow),
  };
}
