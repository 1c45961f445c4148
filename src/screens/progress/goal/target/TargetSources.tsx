/*
 * Lets the user choose where the daily target comes from: the automatic estimate, the diary or a
 * number of their own. All three end up in one setting, maintenanceKcal, where null stands for
 * automatic. The selected source is worked out from that setting and the diary's figure, unless
 * the own field has been opened, which takes precedence. A typed target is turned back into the
 * maintenance that would produce it before it is stored.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { MaintenanceEstimate } from '@/lib/body/maintenance/adaptiveMaintenance';
import { maintenanceFor, needsText, targetFor, targetSourceOf } from '@/lib/body/maintenance/targetSource';
import { calorieFloor, type DailyTargets } from '@/lib/body/targets/dailyTargets';
import type { GoalMath } from '@/lib/body/targets/goalMath';
import { digitsOf } from '@/lib/body/typedNumbers';
import { useSettings } from '@/state/settings';
import { Field } from '@/ui/controls/Field';
import { space } from '@/ui/theme/tokens';
import { PlanChoice } from '../../form/PlanChoice';
import { TitledGroup } from '../TitledGroup';

interface TargetSourcesProps {
  targets: DailyTargets;
  math: GoalMath | null;
  adaptive: MaintenanceEstimate;
}

export function TargetSources({ targets, math, adaptive }: TargetSourcesProps) {
  const t = useT();
  const floor = useSettings((settings) => calorieFloor(settings.sex));
  const stored = useSettings((settings) => settings.maintenanceKcal);
  const setSettings = useSettings((settings) => settings.setSettings);
  const [ownOpen, setOwnOpen] = useState(false);
  const [draft, setDraft] = useState<string | null>(null);

  const diaryKcal = adaptive.maintenanceKcal;
  // The stored number alone can't tell an own choice that equals another source, so an opened
  // field wins until a different source is chosen.
  const source = ownOpen ? 'own' : targetSourceOf(stored, diaryKcal);
  // Without a diary figure the hint says what is still missing, and otherwise how many logged days
  // it rests on.
  const diaryHint =
    diaryKcal === null
      ? `${t.adaptiveNeeds} ${needsText(t, adaptive.missing)}.`
      : t.targetSourceDiaryHint(adaptive.loggedDays);
  // Shows the target that a maintenance would lead to, not the maintenance itself, so the choices
  // can be compared with the figure above.
  const figureOf = (maintenanceKcal: number) => `${targetFor(maintenanceKcal, math, floor)} ${t.kcalUnit}`;

  // Closes the own field first, or it would keep the selection. Null means automatic, which is why
  // the diary row is disabled while it has no figure to pass.
  function choose(maintenanceKcal: number | null) {
    setOwnOpen(false);
    setSettings({ maintenanceKcal });
  }

  // Stores nothing yet: the field opens on the current target, rounded, and the setting changes
  // only on typing.
  function chooseOwn() {
    setOwnOpen(true);
    setDraft(null);
  }

  function typeOwn(text: string) {
    // Otherwise a number that happens to be near the diary's would take the field away in mid-typing.
    setOwnOpen(true);
    // The draft keeps the digits as typed, even when they give no usable maintenance. Leaving the
    // field clears it, and the field shows the target in force again.
    const digits = digitsOf(text);
    setDraft(digits);
    // The reverse of targetFor, using the same math and floor. Null means that the number can't be
    // used, as may happen halfway through typing, and then the last stored maintenance stays.
    const maintenanceKcal = maintenanceFor(Number(digits), math, floor);
    if (maintenanceKcal !== null) setSettings({ maintenanceKcal });
  }

  return (
    <TitledGroup title={t.targetSourceTitle}>
      <View role="radiogroup" aria-label={t.targetSourceTitle} style={styles.choices}>
        <PlanChoice
          icon="sparkles-outline"
          label={t.targetSourceAuto}
          hint={t.targetSourceAutoHint}
          figure={figureOf(targets.estimatedMaintenance)}
          on={source === 'auto'}
          onPress={() => choose(null)}
        />
        <PlanChoice
          icon="book-outline"
          label={t.targetSourceDiary}
          hint={diaryHint}
          figure={diaryKcal === null ? undefined : figureOf(diaryKcal)}
          on={source === 'diary'}
          disabled={diaryKcal === null}
          onPress={() => choose(diaryKcal)}
        />
        <PlanChoice
          icon="pencil-outline"
          label={t.targetSourceOwn}
          hint={t.targetSourceOwnHint(floor)}
          on={source === 'own'}
          onPress={chooseOwn}
        />
      </View>
      {source === 'own' ? (
        <Field
          label={t.targetSourceOwnField}
          inputMode="numeric"
          maxLength={4}
          value={draft ?? String(Math.round(targets.kcal))}
          onChangeText={typeOwn}
          onBlur={() => setDraft(null)}
        />
      ) : null}
    </TitledGroup>
  );
}

const styles = StyleSheet.create({
  choices: { gap: space.xs },
});
