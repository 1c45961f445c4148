import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { StringTable } from '@/i18n/strings';
import { formatTime } from '@/lib/time/format';
import { localDateOf } from '@/lib/time/localDate';

/** When readings come back, which is never more than a day away. Empty when `at` is no instant. */
export function readingsBackText(t: StringTable, at: string, now = new Date()): string {
  const instant = parseISO(at);
  if (!isValid(instant)) return '';
  const sentence = localDateOf(instant) === localDateOf(now) ? t.readingsBackToday : t.readingsBackTomorrow;
  return sentence(formatTime(at));
}
