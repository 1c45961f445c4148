import { useEffect } from 'react';
import type { Reader } from '../reply';
import { useReadings } from './readings';
import { refreshReadingAllowance } from './refreshAllowance';

/** Whether the service is set up without this reader. It is asked only where that matters and is not yet known. */
export function useReaderMissing(reader: Reader, matters = true): boolean {
  const mustAsk = useReadings(({ missing }) => matters && missing === null);
  const isMissing = useReadings(({ missing }) => matters && (missing?.includes(reader) ?? false));
  useEffect(() => {
    if (mustAsk) void refreshReadingAllowance();
  }, [mustAsk]);
  return isMissing;
}
