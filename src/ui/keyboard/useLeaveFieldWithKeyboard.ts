import { useEffect } from 'react';
import { keyboard } from '@/platform/input/keyboard';

/** The back gesture hides the keyboard but leaves its field focused, so that the edit would never end. */
export function useLeaveFieldWithKeyboard(): void {
  useEffect(
    () =>
      keyboard.watch((frame) => {
        if (!frame) keyboard.dismiss();
      }),
    [],
  );
}
