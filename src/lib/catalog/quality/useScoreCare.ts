/*
 * Reads the user's `scoreCare` setting as a `Care`, through `careOf`.
 */
import { useSettings } from '@/state/settings';
import { type Care, careOf } from './preferences/care';

export function useScoreCare(): Care {
  return useSettings((settings) => careOf(settings.scoreCare));
}
