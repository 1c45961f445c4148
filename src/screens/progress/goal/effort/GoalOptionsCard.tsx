/*
 * Lists goal weights that lead to the same body fat, each with what it asks and what it takes. The
 * card hands its shared props on to the rows, and each row builds its own texts in the units of
 * the settings. A row is either the chosen option, which can't be pressed, or an offer that
 * reports its weight through onPick.
 */
import { StyleSheet, View } from 'react-native';
import { formatDecimal } from '@/i18n/numbers';
import { useT } from '@/i18n/useT';
import type { GoalOption } from '@/lib/body/effort/goalOptions';
import { optionAsks, optionTakes } from '@/lib/body/effort/words/options';
import { formatWeightWithUnit } from '@/lib/body/units';
import { dotted } from '@/lib/values/text/dotted';
import { useSettings } from '@/state/settings';
import { Touchable } from '@/ui/controls/Touchable';
import { Group } from '@/ui/page/Group';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, serif, space, tabular } from '@/ui/theme/tokens';
import { Paragraph } from '../Paragraph';

interface GoalOptionsCardProps {
  options: readonly GoalOption[];
  goalFatPct: number;
  onPick: (kg: number) => void;
}

/**
 * The rest props carry goalFatPct and onPick to the rows unchanged. Rows are keyed by kg, so two
 * options must not share a weight.
 */
export function GoalOptionsCard({ options, ...row }: GoalOptionsCardProps) {
  const t = useT();
  return (
    <Group>
      <Paragraph>{t.optionsIntro}</Paragraph>
      {options.map((option) => (
        <OptionRow key={option.kg} option={option} {...row} />
      ))}
      <Muted>{t.optionsHow}</Muted>
    </Group>
  );
}

interface OptionRowProps extends Omit<GoalOptionsCardProps, 'options'> {
  option: GoalOption;
}

function OptionRow({ option, goalFatPct, onPick }: OptionRowProps) {
  const t = useT();
  const units = useSettings((settings) => settings.units);
  const weight = formatWeightWithUnit(option.kg, units);
  const asks = optionAsks(t, option, units);
  const takes = optionTakes(t, option);
  // Both kinds of row are read out as one phrase, so the separate texts are joined here. The
  // chosen row adds its state to the end.
  const label = `${weight}, ${asks}, ${takes}`;

  // Built once, so that a chosen and an offered row show the same three lines and differ only in
  // their wrapper and closing text.
  const lines = (
    <View style={styles.lines}>
      <Text style={styles.weight}>{dotted(weight, `${formatDecimal(goalFatPct)}%`)}</Text>
      <Text style={styles.asks}>{asks}</Text>
      <Text style={styles.takes}>{takes}</Text>
    </View>
  );

  // The current choice is a plain view, because picking it again would only start a needless edit.
  if (option.chosen) {
    return (
      <View accessible role="group" aria-label={`${label}, ${t.optionChosen}`} style={styles.row}>
        {lines}
        <Text style={styles.chosen}>{t.optionChosen}</Text>
      </View>
    );
  }
  // Reports option.kg itself and not the formatted weight, so rounding or pounds on screen don't
  // reach the caller.
  return (
    <Touchable aria-label={label} onPress={() => onPick(option.kg)} style={[styles.row, styles.offered]}>
      {lines}
      <Text style={styles.pick}>{t.optionPick}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { ...raised, flexDirection: 'row', alignItems: 'center', gap: space.sm, padding: 14, borderRadius: radius.sm },
  offered: { backgroundColor: colors.paper },
  lines: { flex: 1, gap: 2 },
  weight: { ...serif(19), ...tabular },
  asks: { ...sans(15), color: colors.inkSoft },
  takes: { ...sans(14), color: colors.muted },
  chosen: { ...sans(13), maxWidth: 90, textAlign: 'right', color: colors.muted },
  pick: { ...sans(15, 'bold'), color: colors.olive },
});
