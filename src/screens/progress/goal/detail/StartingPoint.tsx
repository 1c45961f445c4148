/*
 * Shows the weight and the day from which the goal is counted, and lets the user move that start
 * to today. The button writes both into the settings, the line follows, and the button disappears
 * because the start date then equals today.
 */
import { StyleSheet } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { formatWeight, weightUnit } from '@/lib/body/units';
import { formatLocalDateInSentence } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { useSettings } from '@/state/settings';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { sans } from '@/ui/theme/tokens';
import { TitledGroup } from '../TitledGroup';

interface StartingPointProps {
  today: LocalDate;
}

export function StartingPoint({ today }: StartingPointProps) {
  const t = useT();
  const locale = useUiLocale();
  const units = useSettings((settings) => settings.units);
  const date = useSettings((settings) => settings.goalStartDate);
  const kg = useSettings((settings) => settings.goalStartWeightKg);
  // The sentence needs both the date and the weight, so with either one missing nothing is drawn.
  if (date === null || kg === null) return null;

  // The current weight is read at the moment of the press, so no redraw is needed to keep up with
  // it. If it is null, the start weight becomes null and the whole section goes away.
  function startFromToday() {
    const { currentWeightKg, setSettings } = useSettings.getState();
    setSettings({ goalStartDate: today, goalStartWeightKg: currentWeightKg });
  }

  return (
    <TitledGroup title={t.goalStartTitle}>
      <Text style={styles.line}>
        {t.goalStartLine(formatWeight(kg, units), weightUnit(units), formatLocalDateInSentence(date, locale))}
      </Text>
      <Muted>{t.goalStartHint}</Muted>
      {date === today ? null : (
        <Button label={t.goalStartReset} variant="secondary" size="sm" onPress={startFromToday} />
      )}
    </TitledGroup>
  );
}

const styles = StyleSheet.create({
  line: sans(17, 'semibold'),
});
