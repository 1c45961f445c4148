import type { StringTable } from '@/i18n/strings';
import { dotted } from '@/lib/values/text/dotted';
import type { Filters } from './filters';

export interface FilterLabels {
  /** "3/9 · Offers" */
  summary: string;
  /** "Filters: 3 of 9, Offers" */
  spoken: string;
  /** A choice of chains counts as one. */
  count: number;
}

export function chainsLabel(t: StringTable, chosen: readonly string[], all: number): string {
  return chosen.length > 0 && all > 0 ? t.chainsSome(chosen.length, all) : t.chainsAll;
}

export function shortChainsLabel(t: StringTable, chosen: readonly string[], all: number): string {
  return chosen.length > 0 && all > 0 ? `${chosen.length}/${all}` : t.chainsAllShort;
}

export function filterLabels(t: StringTable, filters: Filters, chosen: readonly string[], all: number): FilterLabels {
  const { offers, organic, vegan } = filters;
  const words = [offers && t.offersBadge, organic && t.organicBadge, vegan && t.veganBadge].filter(Boolean);
  return {
    summary: dotted(shortChainsLabel(t, chosen, all), ...words),
    spoken: `${t.filtersTitle}: ${[chainsLabel(t, chosen, all), ...words].join(', ')}`,
    count: words.length + Number(chosen.length > 0),
  };
}

export function filterListHeading(t: StringTable, { offers, organic, vegan }: Filters, count: number): string {
  if (offers) return t.offersList(count);
  if (organic && vegan) return t.organicVeganList(count);
  return organic ? t.organicList(count) : t.veganList(count);
}
