import { useLoadedCatalog } from '@/lib/catalog/load/useLoadedCatalog';
import { useScoreCare } from './useScoreCare';

/** Draws the caller again whenever a meal item's score may have moved: with the user's care, and once the catalog is in. */
export function useLiveScores(): void {
  useScoreCare();
  useLoadedCatalog(true);
}
