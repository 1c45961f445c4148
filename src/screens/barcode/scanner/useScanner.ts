/*
 * Joins the camera, the typed digits and the code lookup into the one object that the scanner's
 * views share. Camera reads and typed codes both end in `lookUp`, which ignores a call while
 * another is running.
 */
import { useState } from 'react';
import { hasValidCheckDigit } from '@/lib/barcode/barcode';
import { createScanGate } from '@/lib/barcode/scanGate';
import { lightPressFeedback } from '@/platform/device/haptics';
import { useCamera } from '@/ui/camera/useCamera';
import { type LookupHandlers, useCodeLookup } from './useCodeLookup';

/** As many digits as most packs have. Any other length could be the start of a longer code, so it waits for a press. */
export const FULL_CODE_DIGITS = 13;

export type Scanner = ReturnType<typeof useScanner>;

export function useScanner(handlers: LookupHandlers) {
  const camera = useCamera();
  const { lookingUp, miss, lookUp, isInFlight, forget } = useCodeLookup(handlers);
  const [gate] = useState(() => createScanGate());
  const [typing, setTyping] = useState(false);
  const [digits, setDigits] = useState('');

  return {
    camera,
    lookingUp,
    miss,
    typing,
    digits,

    read(data: string, type: string | null) {
      // The gate is asked last, so reads dropped during a lookup or a miss never reach it.
      if (isInFlight() || miss || !gate.accept(data, Date.now())) return;
      lightPressFeedback();
      void lookUp(data, type);
    },

    startTyping: () => setTyping(true),

    changeDigits(typed: string) {
      setDigits(typed);
      // Must come before `lookUp`, which would otherwise refuse the new code while an older lookup
      // is in flight.
      forget();
      if (typed.length === FULL_CODE_DIGITS && hasValidCheckDigit(typed)) void lookUp(typed);
    },

    lookUpDigits: () => void lookUp(digits),

    scanAgain() {
      gate.reset();
      forget();
      setTyping(false);
      setDigits('');
    },
  };
}
