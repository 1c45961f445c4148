import { useDeferredValue } from 'react';
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { type DaySwipe, useDaySwipe } from './useDaySwipe';

export interface DayTurning {
  day: LocalDate;
  /** The day whose meals are on the page. It follows `day` once they are drawn, so a press never waits for them. */
  drawnDay: LocalDate;
  swipe: DaySwipe;
  /** Slides that day in from its side. */
  turnTo(date: LocalDate): void;
}

export function useDayTurning(day: LocalDate, setDay: (date: LocalDate) => void): DayTurning {
  const drawnDay = useDeferredValue(day);
  const swipe = useDaySwipe(drawnDay, day === drawnDay, (step) => setDay(shiftLocalDate(day, step)));

  function turnTo(date: LocalDate) {
    if (date === day) return;
    swipe.arriveFrom(date > day ? 1 : -1);
    setDay(date);
  }

  return { day, drawnDay, swipe, turnTo };
}
