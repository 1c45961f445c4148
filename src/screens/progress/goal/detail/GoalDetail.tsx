/*
 * Gives one row that leads to the person's details and one that folds the explanations in and out.
 * The fold starts closed, and its parts are mounted only while it is open. Some of their figures
 * come from the plan passed in, others they read from the settings themselves.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { healthRisks } from '@/lib/body/effort/effort';
import type { Plan } from '@/lib/body/usePlan';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Group } from '@/ui/page/Group';
import { RowContent } from '@/ui/rows/RowContent';
import { rowStyles } from '@/ui/rows/rowStyles';
import { SettingsRow } from '@/ui/rows/SettingsRow';
import { PaceNote } from './PaceNote';
import { StartingPoint } from './StartingPoint';
import { WhatItMeans } from './WhatItMeans';

interface GoalDetailProps {
  plan: Plan;
}

/** The link to the person's details, and what is kept folded away until it is asked for. */
export function GoalDetail({ plan: { today, math, targets, effort } }: GoalDetailProps) {
  const t = useT();
  const [open, setOpen] = useState(false);

  // The pace note needs a goal of losing weight and no health risks. When `math` is null the note
  // is left out too, while WhatItMeans is still drawn and handles the null itself.
  return (
    <>
      <Group flush>
        <SettingsRow first icon="person-outline" label={t.planYourDetails} onPress={() => router.push('/about-you')} />
        <Touchable aria-expanded={open} onPress={() => setOpen(!open)} style={[rowStyles.row, rowStyles.ruled]}>
          <RowContent icon="list-outline" label={open ? t.planLessDetails : t.planMoreDetails} />
          <FoldChevron open={open} />
        </Touchable>
      </Group>
      {open ? (
        <>
          <StartingPoint today={today} />
          {math?.direction === 'lose' && healthRisks(effort).length === 0 ? <PaceNote targets={targets} /> : null}
          <WhatItMeans math={math} targets={targets} />
        </>
      ) : null}
    </>
  );
}
