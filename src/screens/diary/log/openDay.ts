/*
 * Pushes the day screen for one date, keeping the current screen underneath.
 */
import { router } from 'expo-router';
import type { LocalDate } from '@/lib/time/localDate';

export function openDay(date: LocalDate): void {
  router.push({ pathname: '/day', params: { date } });
}
