/*
 * Turns the current route and language into the browser page's title, and describes the page anew
 * when either changes. A route without a title of its own leaves the app's name alone.
 */
import { useSegments } from 'expo-router';
import { useEffect } from 'react';
import type { StringTable } from '@/i18n/strings';
import { useT, useUiLocale } from '@/i18n/useT';
import { isOneOf } from '@/lib/values/lists';
import { describePage } from '@/platform/page/page';
import { ALL_TABS, tabLabel } from '@/state/stored/tabBar';
import { STACK_ROUTES } from './tables/stackRoutes';

/**
 * `['(tabs)']` alone means the `index` tab, and `['(tabs)', 'shop', 'basket']` takes the label of
 * `shop`. Other segments are joined to match a row: `['meal', '[id]']` looks up `meal/[id]`, which
 * has no title.
 */
function screenTitle(segments: readonly string[], t: StringTable): string | undefined {
  const [first, tab = 'index'] = segments;
  if (first === '(tabs)' && isOneOf(ALL_TABS, tab)) return tabLabel(t, tab);
  const title = STACK_ROUTES[segments.join('/')]?.title;
  return title && t[title];
}

/** Keeps the browser page's title and language in step with the app. */
export function PageDescription() {
  const language = useUiLocale();
  const screen = screenTitle(useSegments(), useT());
  const title = screen ? `${screen} · Velmaris` : 'Velmaris';

  useEffect(() => describePage({ title, language }), [title, language]);

  return null;
}
