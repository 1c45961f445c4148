import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { type DaySwipe, useDaySwipe } from './useDaySwipe';

export interface DayTurning {
  day: LocalDate;
  swipe: DaySwipe;
  /** Slides that day in from its side. */
  turnTo(date: LocalDate): void;
}

export function useDayTurning(day: LocalDate, setDay: (date: LocalDate) => void): DayTurning {
  const swipe = useDaySwipe(day, (step) => setDay(shiftLocalDate(day, step)));

  function turnTo(date: LocalDate) {
    if (date === day) return;
    swipe.arriveFrom(date > day ? 1 : -1);
    setDay(date);
  }

  return { day, swipe, turnTo };
}
