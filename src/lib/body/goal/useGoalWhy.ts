/*
 * Gives a component the sentence from goalWhy in the interface language, following the settings,
 * and null while the maths or the targets are missing.
 */
import { useUiLocale } from '@/i18n/useT';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import type { GoalMath } from '../targets/goalMath';
import { goalWhy } from './goalWhy';

export function useGoalWhy(math: GoalMath | null, hasTargets: boolean, today: LocalDate): string | null {
  const locale = useUiLocale();
  return useSettings((settings) => (math && hasTargets ? goalWhy(math, settings, today, locale) : null));
}
