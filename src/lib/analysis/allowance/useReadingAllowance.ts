import { useEffect } from 'react';
import { readingsUsedUp, useReadings } from './readings';
import { refreshReadingAllowance } from './refreshAllowance';

interface ReadingAllowance {
  usedUp: boolean;
  usedUpUntil: string | null;
  lastOne: boolean;
  noModel: boolean;
}

/** For a screen that offers a reading. It asks the service again when the screen opens. */
export function useReadingAllowance(): ReadingAllowance {
  const left = useReadings((readings) => readings.left);
  const usedUpUntil = useReadings((readings) => readings.usedUpUntil);
  const noModel = useReadings((readings) => readings.missing?.includes('model') ?? false);
  useEffect(() => void refreshReadingAllowance(), []);

  const usedUp = readingsUsedUp(usedUpUntil);
  return { usedUp, usedUpUntil, lastOne: !usedUp && left === 1, noModel };
}
