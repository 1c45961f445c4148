import { useEffect, useState } from 'react';
import { foreground } from '@/platform/app/foreground';

/** How often the app has come back to the foreground since the caller mounted: a dependency for effects. */
export function useReturnsToApp(): number {
  const [returns, setReturns] = useState(0);
  useEffect(() => foreground.watch((active) => active && setReturns((count) => count + 1)), []);
  return returns;
}
