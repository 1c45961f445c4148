/*
 * Derives the `Care` for scoring from the stored settings through a selector.
 */
import { type Care, careOf } from '@/lib/catalog/quality/care';
import { useSettings } from '@/state/settings';

export function useScoreCare(): Care {
  return useSettings((settings) => careOf(settings.scoreCare));
}
