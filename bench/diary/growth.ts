/*
 * Checks that work on a diary stays about as fast when the diary grows, by comparing its median
 * time on a short and on a long one.
 */
import type { MealRepository } from '@/lib/diary/store/repository';
import { medians } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import { diaryOfDays } from './diaries';

const MONTH_DAYS = 30;
/**
 * Ten years of 365 days and three leap days; at four meals a day, 14,612 meals against the month's
 * 120.
 */
const TEN_YEARS_DAYS = 3653;
const MAX_GROWTH = 1.5;
const ROUNDS = 200;

type Work = (diary: MealRepository) => Promise<unknown>;

/** Times the work on a fresh diary of one month and on one of ten years. */
export async function reportGrowth(label: string, work: Work, prepare?: Work): Promise<void> {
  const month = await diaryOfDays(MONTH_DAYS);
  const tenYears = await diaryOfDays(TEN_YEARS_DAYS);
  // Runs before the timing, so preparation does not count.
  for (const diary of [month, tenYears]) await prepare?.(diary);
  const ms = await medians({ month: () => work(month), tenYears: () => work(tenYears) }, ROUNDS);

  report(`${label}, with ten years of diary`, ms('tenYears'), 'ms');
  reportAtMost(`${label}, against one month of diary`, ms('tenYears') / ms('month'), MAX_GROWTH, '×');
}
