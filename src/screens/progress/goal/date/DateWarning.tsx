import { useT, useUiLocale } from '@/i18n/useT';
import { type GoalEffort, healthRisks } from '@/lib/body/effort/effort';
import { dateWarningText } from '@/lib/body/goal/goalDate';
import type { GoalMath } from '@/lib/body/targets/goalMath';
import type { LocalDate } from '@/lib/time/localDate';
import { Banner } from '@/ui/notices/Banner';

interface DateWarningProps {
  math: GoalMath | null;
  effort: GoalEffort | null;
  today: LocalDate;
  /** Also warns of a gain that is too fast, for a page that has no effort card to say so. */
  ofGainToo?: boolean;
}

export function DateWarning({ math, effort, today, ofGainToo }: DateWarningProps) {
  const t = useT();
  const locale = useUiLocale();
  // No date makes such a goal safe, so none is proposed.
  if (!math || healthRisks(effort).length > 0) return null;

  const ofGain = ofGainToo && math.tooAggressive ? t.effortGainTooFast : null;
  const warning = dateWarningText(math, today, locale) ?? ofGain;
  return warning ? <Banner tone="warning">{warning}</Banner> : null;
}
