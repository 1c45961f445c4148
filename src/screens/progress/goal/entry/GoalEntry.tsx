/*
 * Renders the two goal inputs, weight and body fat, as rows of one group. The state of each input
 * lives in the GoalField it is given: the row shows its text and message and reports focus, typing
 * and blur back to it. Only the names, examples and units are decided here, from the units
 * setting.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { weightUnit } from '@/lib/body/units';
import { useSettings } from '@/state/settings';
import { Field } from '@/ui/controls/Field';
import { Group } from '@/ui/page/Group';
import { rowStyles } from '@/ui/rows/rowStyles';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import { PlanSection } from '../../form/PlanSection';
import type { GoalField } from './useGoalField';

/**
 * The first two keys are the values of the units setting, so EXAMPLES[units] finds the weight
 * example directly. They serve as placeholders only and are not stored.
 */
const EXAMPLES = { metric: '78', imperial: '170', fat: '16' };

interface GoalEntryProps {
  weight: GoalField;
  fat: GoalField;
}

/**
 * The spoken weight label depends on the units because it names the unit, while the visible name
 * stays the same and the unit stands after the input.
 */
export function GoalEntry({ weight, fat }: GoalEntryProps) {
  const t = useT();
  const units = useSettings((settings) => settings.units);

  return (
    <PlanSection icon="flag-outline" title={t.goalWhat}>
      <Group flush>
        <GoalRow
          first
          field={weight}
          name={t.goalWeightRow}
          label={units === 'imperial' ? t.goalWeightKg : t.goalWeightKgMetric}
          example={EXAMPLES[units]}
          unit={weightUnit(units)}
        />
        <GoalRow
          field={fat}
          name={t.goalFatRow}
          label={t.goalBodyFat}
          hint={t.goalFatHint}
          example={EXAMPLES.fat}
          unit="%"
        />
      </Group>
    </PlanSection>
  );
}

interface GoalRowProps {
  field: GoalField;
  name: string;
  /** For screen readers: the name with its unit. */
  label: string;
  /**
   * Gives way to the field's message while there is one, so the two never show together.
   */
  hint?: string;
  example: string;
  unit: string;
  /**
   * The first row has no rule above it, since nothing precedes it in the group.
   */
  first?: boolean;
}

/**
 * Focus, change and blur must all reach the field. Its enter takes the checkpoint that its leave
 * goes back to when the number is refused, so an input that skipped enter would have nothing fresh
 * to undo to. A non-null message also colours the border.
 */
function GoalRow({ field, name, label, hint, example, unit, first }: GoalRowProps) {
  return (
    <View style={[rowStyles.row, !first && rowStyles.ruled]}>
      <View style={styles.texts}>
        <Text style={styles.name}>{name}</Text>
        {field.message ? (
          <Text role="alert" style={styles.message}>
            {field.message}
          </Text>
        ) : null}
        {hint && !field.message ? <Text style={styles.hint}>{hint}</Text> : null}
      </View>
      <Field
        decimal
        inline
        labelHidden
        ref={field.input}
        label={label}
        placeholder={example}
        value={field.text}
        onFocus={field.enter}
        onChangeText={field.change}
        onBlur={field.leave}
        style={[styles.input, field.message !== null && styles.refused]}
      />
      <Text style={styles.unit}>{unit}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: 1 },
  name: sans(16, 'semibold'),
  message: { ...sans(14, 'semibold'), lineHeight: 19, color: colors.warning },
  hint: { ...sans(14), lineHeight: 19, color: colors.muted },
  input: { width: 84 },
  refused: { borderColor: colors.warning },
  unit: { ...sans(15, 'semibold'), minWidth: 20, color: colors.muted },
});
