/*
 * Turns milliseconds into translated text in seconds; undefined stays undefined, while 0 is still
 * written.
 */
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import { SECOND_MS } from '@/lib/time/instant';

/** Writes a duration, when there is one. */
export function useSeconds(): (ms: number | undefined) => string | undefined {
  const t = useT();
  const { decimal } = useFormat();
  return (ms) => (ms === undefined ? undefined : t.admSeconds(decimal(ms / SECOND_MS)));
}
