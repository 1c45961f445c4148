/*
 * Draws one day of the calendar as a pressable cell with its number, a background for selection or
 * heat, a border for today and perhaps a dot. It decides nothing about the date itself: the flags,
 * the level and the outer size all come from the parent.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/useT';
import type { HeatLevel } from '@/lib/diary/summary';
import { type LocalDate, parseLocalDate } from '@/lib/time/localDate';
import { Touchable } from '../controls/Touchable';
import { Text } from '../text/Text';
import { colors, radius, sans } from '../theme/tokens';
import { HEAT_COLORS } from './heatColors';

/**
 * Has the same two fields as a heat color, so that either can fill the cell.
 */
const SELECTED = { fill: colors.oliveFill, ink: colors.onAccent };

interface DayCellProps {
  date: LocalDate;
  today: boolean;
  selected: boolean;
  /**
   * Has no effect on a selected day, where the dot is not drawn.
   */
  dotted: boolean;
  intensity: HeatLevel;
  onPress: () => void;
  /**
   * Must give the cell its height, because the colored part inside only stretches to fill it.
   */
  style: StyleProp<ViewStyle>;
  testID: string;
}

export function DayCell({ date, today, selected, dotted, intensity, onPress, style, testID }: DayCellProps) {
  const t = useT();
  // Selection wins over heat, so a selected day does not show its level; today's border is
  // separate and stays in both cases.
  const { fill, ink } = selected ? SELECTED : HEAT_COLORS[intensity];
  return (
    <Touchable aria-label={`${t.pickADay} ${date}`} selected={selected} onPress={onPress} style={style} testID={testID}>
      <View style={[styles.fill, { backgroundColor: fill }, today && styles.today]}>
        <View>
          <Text style={[styles.number, { color: ink }]}>{parseLocalDate(date).getDate()}</Text>
          {dotted && !selected ? <View style={styles.dot} /> : null}
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The margin lies inside the pressable area, so neighbouring days look 4 apart while presses
 * between them still land on a day.
 */
const styles = StyleSheet.create({
  fill: { flex: 1, alignItems: 'center', justifyContent: 'center', margin: 2, borderRadius: radius.sm },
  today: { borderWidth: 1.5, borderColor: colors.clay },
  number: sans(15, 'semibold'),
  // Out of the flow, so that the numbers of a week stand on one line.
  dot: {
    position: 'absolute',
    bottom: -5,
    alignSelf: 'center',
    width: 5,
    height: 5,
    borderRadius: radius.pill,
    backgroundColor: colors.olive,
  },
});
