import { groupBy, sumBy } from '@/lib/values/lists';
import { AREA_ORDER, AREA_PATHS, type Area } from './tables/areaPaths';
import type { ScreenViews } from './wire';

export interface AreaTotal {
  area: Area;
  n: number;
  /** Of its most visited screen: the same person may be behind the counts of several. */
  people: number;
  guests: boolean;
  screens: { path: string; n: number }[];
}

export function areaOf(path: string): Area {
  return AREA_ORDER.find((area) => AREA_PATHS[area].includes(path)) ?? 'other';
}

function totalOf(area: Area, screens: readonly ScreenViews[]): AreaTotal {
  return {
    area,
    n: sumBy(screens, ({ n }) => n),
    people: Math.max(...screens.map(({ people }) => people)),
    guests: screens.some(({ guests }) => guests),
    screens: screens.map(({ path, n }) => ({ path, n })).sort((a, b) => b.n - a.n),
  };
}

/** The areas that were viewed, and the screens in each, the most viewed first. */
export function byArea(screens: readonly ScreenViews[]): AreaTotal[] {
  return [...groupBy(screens, ({ path }) => areaOf(path))]
    .map(([area, ofArea]) => totalOf(area, ofArea))
    .sort((a, b) => b.n - a.n || AREA_ORDER.indexOf(a.area) - AREA_ORDER.indexOf(b.area));
}
