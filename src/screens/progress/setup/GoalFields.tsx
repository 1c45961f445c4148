/*
 * Edits the goal weight and the goal body fat side by side and writes each change straight to the
 * settings. Weight is shown in the chosen units but stored in kilograms, so it is converted on the
 * way in and out. Through its ref the parent can end both edits at once and learn whether both
 * were accepted.
 */
import { useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { goalFatCheck, goalWeightCheck } from '@/lib/body/form/checks';
import { goalWeightPatch } from '@/lib/body/goal/goalEntry';
import { goalWeightRange } from '@/lib/body/targets/ranges';
import { displayToKg, fieldWeight } from '@/lib/body/units';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { Group } from '@/ui/page/Group';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { DecimalField, type DecimalFieldHandle, type DecimalFieldProps } from '../form/DecimalField';

interface GoalFieldsProps extends Pick<DecimalFieldProps, 'ref'> {
  today: LocalDate;
}

export function GoalFields({ ref, today }: GoalFieldsProps) {
  const t = useT();
  const settings = useSettings();
  const { units, goalWeightKg, goalBodyFatPct, setSettings } = settings;
  // The weight at the start of the goal counts for the range along with the current one.
  const range = goalWeightRange(settings.heightCm, settings.currentWeightKg, settings.goalStartWeightKg);
  // The settings as they were when the step opened. `setGoalWeight` works from them each time, so
  // several changes in a row build on the same beginning and not on each other.
  const [before] = useState(settings);
  const weightField = useRef<DecimalFieldHandle>(null);
  const fatField = useRef<DecimalFieldHandle>(null);

  useImperativeHandle(ref, () => ({
    // The `map` ends both edits before `every` looks at the answers. Calling `endEdit` inside
    // `every` would stop at a refused weight and leave the body fat field open. A field that is
    // not mounted gives undefined, which counts as not accepted.
    endEdit: () => [weightField, fatField].map((field) => field.current?.endEdit()).every(Boolean),
  }));

  function setGoalWeight(weight: number | null) {
    // Null, for an emptied field, passes through unconverted.
    setSettings(goalWeightPatch(before, weight && displayToKg(weight, units), false, today));
  }

  return (
    <Group>
      <View style={styles.pair}>
        <View style={styles.half}>
          <DecimalField
            ref={weightField}
            label={units === 'imperial' ? t.goalWeightKg : t.goalWeightKgMetric}
            stored={goalWeightKg && fieldWeight(goalWeightKg, units)}
            onChangeNumber={setGoalWeight}
            {...goalWeightCheck(t, units, range)}
          />
        </View>
        <View style={styles.half}>
          <DecimalField
            ref={fatField}
            label={t.goalBodyFat}
            stored={goalBodyFatPct}
            onChangeNumber={(pct) => setSettings({ goalBodyFatPct: pct })}
            {...goalFatCheck(t)}
          />
        </View>
      </View>
      <Muted>{t.goalFatHint}</Muted>
    </Group>
  );
}

const styles = StyleSheet.create({
  pair: { flexDirection: 'row', gap: space.sm },
  half: { flex: 1 },
});
