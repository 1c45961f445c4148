/*
 * Gives the checks for the body fields in the current language and units.
 */
import { useT } from '@/i18n/useT';
import { useSettings } from '@/state/settings';
import { type BodyChecks, bodyChecks } from './checks';

export function useBodyChecks(): BodyChecks {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  return bodyChecks(t, units);
}
