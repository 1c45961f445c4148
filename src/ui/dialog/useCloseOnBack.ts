import { useEffect, useEffectEvent } from 'react';
import { backButton } from '@/platform/app/backButton';

let openOverlays = 0;

export function isOverlayOpen(): boolean {
  return openOverlays > 0;
}

/** For whatever lies over a screen without being a route: while it is open, Back closes it and nothing more. */
export function useCloseOnBack(open: boolean, onClose: () => void): void {
  const close = useEffectEvent(onClose);
  useEffect(() => {
    if (!open) return;
    const release = backButton.claim(() => close());
    openOverlays++;
    return () => {
      openOverlays--;
      release();
    };
  }, [open]);
}
