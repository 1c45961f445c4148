/*
 * Prepares the health series for charts: each measure gets its label, its rows in the shown units
 * and its own number formats. The formatting helpers at the end take such a measure and a value
 * that is already converted, so they must not be given raw kilograms or kilometres when imperial
 * units are shown. Units and locale are fixed when the list is built, and a change of either needs
 * a new list.
 */
import type { UiLocale } from '@/i18n/locale';
import { formatDecimal, groupDigits } from '@/i18n/numbers';
import { stringsFor } from '@/i18n/strings';
import type { HealthMetric } from '@/platform/health/health.port';
import type { Units } from '@/state/stored/profile';
import type { HealthSeries } from '../health/useHealth';
import type { DayValue } from '../series/dayValue';
import { kgToDisplay, weightUnit } from '../units';

const MILES_PER_KM = 0.6214;
const THOUSAND = 1000;

/** A measure that can be charted. */
export interface BodyMetric {
  id: HealthMetric;
  label: string;
  /** In the units that are shown. */
  rows: DayValue[];
  unit: string;
  bars: boolean;
  value(value: number): string;
  tick(value: number): string;
}

function converted(days: readonly DayValue[], convert: (value: number) => number): DayValue[] {
  return days.map(({ date, value }) => ({ date, value: convert(value) }));
}

/** Only the measures that have measurements. */
export function bodyMetrics(series: HealthSeries, units: Units, locale: UiLocale): BodyMetric[] {
  const t = stringsFor(locale);
  const decimal = (value: number) => formatDecimal(value, 1, locale);
  const whole = (value: number) => groupDigits(Math.round(value), locale);
  // The axis has little room: 12345 steps are about "12.3K" on a tick, while the value itself is
  // written in full.
  const thousands = (value: number) => (value >= THOUSAND ? `${decimal(value / THOUSAND)}K` : whole(value));
  const line = { bars: false, value: decimal, tick: decimal };
  const counts = { bars: true, value: whole, tick: thousands };

  const weights = converted(series.weightKg, (kg) => kgToDisplay(kg, units));
  // In kilometres the rows are the series' own array, not a copy, so they must not be changed in
  // place.
  const walks =
    units === 'imperial'
      ? { rows: converted(series.walkKm, (km) => km * MILES_PER_KM), unit: 'mi' }
      : { rows: series.walkKm, unit: 'km' };

  const metrics: BodyMetric[] = [
    { id: 'weightKg', label: t.bodyMetricWeight, rows: weights, unit: weightUnit(units), ...line },
    { id: 'bodyFatPct', label: t.bodyMetricFat, rows: series.bodyFatPct, unit: '%', ...line },
    { id: 'steps', label: t.bodyMetricSteps, rows: series.steps, unit: '', ...counts },
    { id: 'walkKm', label: t.bodyMetricWalk, ...walks, ...line, bars: true },
    { id: 'activeKcal', label: t.bodyMetricActive, rows: series.activeKcal, unit: t.kcalUnit, ...counts },
  ];
  // Runs last, so the order of the list above is the order of the measures that remain.
  return metrics.filter(({ rows }) => rows.length > 0);
}

/** "72.5 kg", but "21%". */
export function withUnit({ value: format, unit }: BodyMetric, value: number): string {
  // The function is renamed because the number to be formatted is also called value.
  return unit === '%' || unit === '' ? `${format(value)}${unit}` : `${format(value)} ${unit}`;
}

/** "−2.4 kg" */
export function signedChange(metric: BodyMetric, change: number): string {
  if (change === 0) return withUnit(metric, 0);
  // The sign is written here and the number passed without its own, so a loss doesn't get two.
  return `${change > 0 ? '+' : '−'}${withUnit(metric, Math.abs(change))}`;
}
