import { useSettings } from '@/state/settings';
import { useCatalogIn } from '../load/useCatalogIn';

/** Draws the caller again whenever a meal item's score may have moved: with the user's care, and once the catalog is in. */
export function useLiveScores(): void {
  useSettings((settings) => settings.scoreCare);
  useCatalogIn(true);
}
