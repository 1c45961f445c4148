import { useMemo, useRef, useState } from 'react';
import { lightPressFeedback } from '@/platform/device/haptics';
import { sideDrag } from '@/ui/swipe/sideDrag';

export const CAMERA_MODES = ['photo', 'barcode'] as const;
export type CameraMode = (typeof CAMERA_MODES)[number];

const TAKES_OVER_AT = 24;
const SWITCHES_AT = 40;

/** The mode, the way to choose one, and the handlers of the view on which a swipe chooses it. */
export function useCameraMode() {
  const [mode, setMode] = useState<CameraMode>('photo');
  // The handlers must last through a drag, so they can't close over the state.
  const current = useRef(mode);

  const controls = useMemo(() => {
    function choose(chosen: CameraMode) {
      if (chosen === current.current) return;
      current.current = chosen;
      lightPressFeedback();
      setMode(chosen);
    }

    const swipe = sideDrag({
      takes: (dx, dy) => Math.abs(dx) > Math.max(TAKES_OVER_AT, 2 * Math.abs(dy)),
      onRelease(dx) {
        if (Math.abs(dx) > SWITCHES_AT) choose(dx < 0 ? 'barcode' : 'photo');
      },
    });
    return { choose, swipe };
  }, []);

  return { mode, ...controls };
}
