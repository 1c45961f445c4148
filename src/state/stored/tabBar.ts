import type { StringTable } from '@/i18n/strings';
import { FEATURES } from '@/lib/config/features';
import { isOneOf, unique } from '@/lib/values/lists';

const TABS = ['index', 'log', 'ideas', 'progress', 'shop', 'settings'] as const;

/** A tab's route name. */
export type Tab = (typeof TABS)[number];

const LABEL_KEYS = {
  index: 'tabToday',
  log: 'tabLog',
  ideas: 'tabIdeas',
  progress: 'tabProgress',
  shop: 'tabPrices',
  settings: 'tabSettings',
} as const satisfies Record<Tab, keyof StringTable>;

const KEPT_TABS: readonly Tab[] = ['index', 'settings'];

/** The tabs on offer, in their usual order. */
export const ALL_TABS: readonly Tab[] = TABS.filter(tabOffered);

/** The bar until the user changes it. */
export const BAR_TABS: readonly Tab[] = ['index', 'log', 'progress', 'shop', 'settings'];

export function tabOffered(tab: string): boolean {
  return tab !== 'ideas' || FEATURES.ideas;
}

/** A kept tab can be moved but never hidden. */
export function isKept(tab: Tab): boolean {
  return KEPT_TABS.includes(tab);
}

export function tabLabel(strings: StringTable, tab: Tab): string {
  return strings[LABEL_KEYS[tab]];
}

export function hiddenTabs(bar: readonly Tab[]): Tab[] {
  return ALL_TABS.filter((tab) => !bar.includes(tab));
}

export function parseTabBar(value: unknown): Tab[] {
  if (!Array.isArray(value)) return [...BAR_TABS];
  return unique([...value.filter((tab) => isOneOf(ALL_TABS, tab)), ...KEPT_TABS]);
}

/** Swaps the tab with the one `step` places away, if there is one. */
export function moveTab(bar: readonly Tab[], tab: Tab, step: number): Tab[] {
  const moved = [...bar];
  const from = bar.indexOf(tab);
  const other = bar[from + step];
  if (from >= 0 && other) {
    moved[from] = other;
    moved[from + step] = tab;
  }
  return moved;
}

/** Hides a shown tab, or shows a hidden one before the first tab that usually follows it. */
export function toggleTab(bar: readonly Tab[], tab: Tab): Tab[] {
  if (bar.includes(tab)) return bar.filter((shown) => shown !== tab || isKept(tab));
  // There is always such a tab: Settings comes last and is kept.
  const place = bar.findIndex((shown) => TABS.indexOf(shown) > TABS.indexOf(tab));
  return [...bar.slice(0, place), tab, ...bar.slice(place)];
}
