/*
 * Explains the pace in paragraphs followed by a disclaimer. The text comes from paceNote, which is
 * given the person's settings and the daily targets, so it follows a change in either.
 */
import { useT } from '@/i18n/useT';
import { paceNote } from '@/lib/body/goal/paceNote';
import type { DailyTargets } from '@/lib/body/targets/dailyTargets';
import { useSettings } from '@/state/settings';
import { Muted } from '@/ui/text/Muted';
import { Paragraph } from '../Paragraph';
import { TitledGroup } from '../TitledGroup';

interface PaceNoteProps {
  targets: DailyTargets | null;
}

export function PaceNote({ targets }: PaceNoteProps) {
  const t = useT();
  const weightKg = useSettings((settings) => settings.currentWeightKg);
  const units = useSettings((settings) => settings.units);
  const birthYear = useSettings((settings) => settings.birthYear);
  const sex = useSettings((settings) => settings.sex);
  // Stands after the hooks, which must run in the same order on each draw.
  if (weightKg === null) return null;

  // The text is its own key, so no two paragraphs may be alike.
  return (
    <TitledGroup title={t.paceTitle}>
      {paceNote(t, weightKg, { units, birthYear, sex }, targets).map((paragraph) => (
        <Paragraph key={paragraph}>{paragraph}</Paragraph>
      ))}
      <Muted>{t.paceDisclaimer}</Muted>
    </TitledGroup>
  );
}
