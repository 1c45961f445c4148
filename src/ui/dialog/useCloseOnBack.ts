import { useEffect, useEffectEvent } from 'react';
import { backButton } from '@/platform/app/backButton';

/** For whatever lies over a screen without being a route: while it is open, Back closes it and nothing more. */
export function useCloseOnBack(open: boolean, onClose: () => void): void {
  const close = useEffectEvent(onClose);
  useEffect(() => (open ? backButton.claim(() => close()) : undefined), [open]);
}
