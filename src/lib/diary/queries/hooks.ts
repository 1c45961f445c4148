import {
  keepPreviousData,
  type QueryClient,
  type UseQueryResult,
  usePrefetchQuery,
  useQuery,
  useQueryClient,
} from '@tanstack/react-query';
import { useEffect } from 'react';
import type { Meal } from '@/lib/meal/records';
import { type LocalDate, shiftLocalDate } from '@/lib/time/localDate';
import { type Period, periodBounds, shiftPeriod } from '@/lib/time/period';
import { whenIdle } from '@/platform/launch/idle';
import { resolveMealThumb } from '../photos/addresses';
import { LOGGED_HISTORY_DAYS, type RecentDay } from '../store/repository';
import { mealInDayLists } from './cache';
import { dayQuery, historyQuery, mealQuery, rangeQuery, recentDaysQuery } from './reads';

const MARKED_DAYS_LIMIT = 400;
const NEIGHBOURS = [-1, 1];

/** Long enough that paging quickly through the periods prefetches nothing on the way. */
const PERIOD_PREFETCH_DELAY_MS = 250;

async function prefetchDay(queryClient: QueryClient, date: LocalDate): Promise<void> {
  const query = dayQuery(date);
  // A day that is held is good enough until the diary changes: turning to it reads it again anyway.
  await queryClient.prefetchQuery({ ...query, staleTime: Number.POSITIVE_INFINITY });
  await Promise.allSettled((queryClient.getQueryData(query.queryKey) ?? []).map(resolveMealThumb));
}

function periodQuery(anchor: LocalDate, period: Period) {
  const { start, end } = periodBounds(anchor, period);
  return rangeQuery(start, end);
}

/** Starts to read a day's meals, for a screen that will ask for them only once it has time to draw them. */
export function useDayAhead(date: LocalDate): void {
  usePrefetchQuery(dayQuery(date));
}

export function useMeals(date: LocalDate): UseQueryResult<Meal[]> {
  return useQuery(dayQuery(date));
}

/** For a screen that turns from day to day: the last day stays until the next is read, and both neighbours are ready. */
export function useTurningMeals(date: LocalDate): UseQueryResult<Meal[]> {
  const queryClient = useQueryClient();
  const result = useQuery({ ...dayQuery(date), placeholderData: keepPreviousData });
  useEffect(
    () =>
      // Whatever is asked for on the screen comes first.
      whenIdle(() => {
        for (const step of NEIGHBOURS) void prefetchDay(queryClient, shiftLocalDate(date, step));
      }),
    [queryClient, date],
  );
  return result;
}

/** A meal that is opened from its day shows at once, from that day's list. */
export function useMeal(id: string): UseQueryResult<Meal | null> {
  const queryClient = useQueryClient();
  return useQuery({ ...mealQuery(id), enabled: id !== '', placeholderData: () => mealInDayLists(queryClient, id) });
}

/** Reads nothing while nobody needs to know. */
export function useRecentDays(needed: boolean): UseQueryResult<RecentDay[]> {
  return useQuery({ ...recentDaysQuery(MARKED_DAYS_LIMIT), enabled: needed });
}

export function useLoggedHistory(days = LOGGED_HISTORY_DAYS): UseQueryResult<Meal[]> {
  return useQuery(historyQuery(days));
}

/** Reads nothing while either end is "". */
export function useMealsInRange(start: LocalDate, end: LocalDate): UseQueryResult<Meal[]> {
  return useQuery({ ...rangeQuery(start, end), enabled: Boolean(start && end) });
}

/** Like `useTurningMeals`, for the week, month or year around the anchor. A year is too much to read on a guess. */
export function usePeriodMeals(anchor: LocalDate, period: Period): UseQueryResult<Meal[]> {
  const queryClient = useQueryClient();
  const result = useQuery({ ...periodQuery(anchor, period), placeholderData: keepPreviousData });
  useEffect(() => {
    if (period === 'year') return;
    const timer = setTimeout(() => {
      for (const step of NEIGHBOURS) {
        void queryClient.prefetchQuery(periodQuery(shiftPeriod(anchor, period, step), period));
      }
    }, PERIOD_PREFETCH_DELAY_MS);
    return () => clearTimeout(timer);
  }, [queryClient, anchor, period]);
  return result;
}
