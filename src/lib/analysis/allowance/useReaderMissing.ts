import { useEffect } from 'react';
import type { Reader } from '../reply';
import { useReadings } from './readings';
import { refreshReadingAllowance } from './refreshAllowance';

/** Whether the service is set up without this reader. It is asked only where that matters and is not yet known. */
export function useReaderMissing(reader: Reader, matters = true): boolean {
  const missing = useReadings((readings) => readings.missing);
  const mustAsk = matters && missing === null;
  useEffect(() => {
    if (mustAsk) void refreshReadingAllowance();
  }, [mustAsk]);
  return matters && (missing?.includes(reader) ?? false);
}
