import { useT, useUiLocale } from '@/i18n/useT';
import { formatDateShort } from '@/lib/time/format';
import { useToday } from '@/lib/time/useToday';

/** The name under which unsaved lines are kept when another basket takes their place. */
export function useDraftName(): string {
  return useT().basketsDraft(formatDateShort(useToday(), useUiLocale()));
}
