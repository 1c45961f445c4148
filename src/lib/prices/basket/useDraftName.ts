import { useT, useUiLocale } from '@/i18n/useT';
import { formatDay } from '@/lib/time/format';
import { localDateOf } from '@/lib/time/localDate';

/** The name under which unsaved lines are kept when another basket takes their place. */
export function useDraftName(): string {
  return useT().basketsDraft(formatDay(localDateOf(), 'd MMM', useUiLocale()));
}
