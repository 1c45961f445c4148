import { useDeferredValue } from 'react';
import { useDayAhead, useTurningMeals } from '@/lib/diary/queries/hooks';
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { type DaySwipe, useDaySwipe } from './useDaySwipe';

export interface DayTurning {
  day: LocalDate;
  /** The day whose meals are on the page. It follows `day` once they are read and drawn, so a press never waits for them. */
  drawnDay: LocalDate;
  meals: ReturnType<typeof useTurningMeals>;
  swipe: DaySwipe;
  /** Slides that day in from its side. */
  turnTo(date: LocalDate): void;
}

export function useDayTurning(day: LocalDate, setDay: (date: LocalDate) => void): DayTurning {
  useDayAhead(day);
  const nextDay = useDeferredValue(day);
  const meals = useTurningMeals(nextDay);
  const drawnDay = useLastWhile(nextDay, !meals.isPlaceholderData);
  const swipe = useDaySwipe(drawnDay, day === drawnDay, (step) => setDay(shiftLocalDate(day, step)));

  function turnTo(date: LocalDate) {
    if (date === day) return;
    swipe.arriveFrom(date > day ? 1 : -1);
    setDay(date);
  }

  return { day, drawnDay, meals, swipe, turnTo };
}
