import { useT, useUiLocale } from '@/i18n/useT';
import { formatDateShort } from '@/lib/time/format';
import { localDateOf } from '@/lib/time/localDate';

/** The name under which unsaved lines are kept when another basket takes their place. */
export function useDraftName(): string {
  return useT().basketsDraft(formatDateShort(localDateOf(), useUiLocale()));
}
