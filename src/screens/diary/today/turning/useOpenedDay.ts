import { router, useLocalSearchParams } from 'expo-router';
import { dayOfParam } from '@/lib/diary/days/turning';
import { useToday } from '@/lib/time/useToday';
import { type DayTurning, useDayTurning } from './useDayTurning';

/** The day of the `/day` route. It lives in the address. */
export function useOpenedDay(): DayTurning {
  const day = dayOfParam(useLocalSearchParams().date, useToday());
  return useDayTurning(day, (date) => router.setParams({ date }));
}
