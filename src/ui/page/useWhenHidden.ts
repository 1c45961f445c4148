import { useEffect, useEffectEvent } from 'react';
import { foreground } from '@/platform/app/foreground';

/** For work that must not wait: an app that leaves the foreground may never come back, and no field gets a blur. */
export function useWhenHidden(act: () => void): void {
  const onHidden = useEffectEvent(act);
  useEffect(() => foreground.watch((active) => active || onHidden()), []);
}
