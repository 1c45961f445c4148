/*
 * Lists the ways to log a food as rows, taking their icons, texts and actions from `LOG_WAYS`. A
 * press tells the caller first and then opens the way.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '../../controls/Touchable';
import { RoundMark } from '../../figures/RoundMark';
import { Icon } from '../../icon/Icon';
import { rowStyles } from '../../rows/rowStyles';
import { Text } from '../../text/Text';
import { colors, radius, raised, sans, space } from '../../theme/tokens';
import { LOG_WAYS, type Way } from './ways';

interface LogWayListProps {
  /** Called before the way opens, for a caller that has to close itself. */
  onPick?: () => void;
  /** Shows only these, in the usual order. */
  ways?: readonly Way[];
}

export function LogWayList({ onPick, ways }: LogWayListProps) {
  const t = useT();
  // Filtering the full list keeps its order, whatever the order of `ways`. Leaving `ways` out
  // shows every row, but an empty array shows none, since `includes` then gives false and not
  // undefined.
  const shown = LOG_WAYS.filter(({ way }) => ways?.includes(way) ?? true);

  // The order matters to a caller that closes itself: its closing starts before the new screen is
  // pushed.
  function pick(open: () => void) {
    onPick?.();
    open();
  }

  return (
    <View style={styles.list}>
      {shown.map(({ way, icon, label, hint, open }, position) => (
        <Touchable
          key={way}
          aria-label={t[label]}
          onPress={() => pick(open)}
          pressedOpacity={1}
          style={({ pressed }) => [styles.row, position > 0 && rowStyles.ruled, pressed && styles.pressed]}
          testID={`log-way-${way}`}
        >
          <RoundMark icon={icon} size={44} tone="quiet" />
          <View style={styles.texts}>
            <Text style={sans(17, 'bold')}>{t[label]}</Text>
            <Text style={styles.hint}>{t[hint]}</Text>
          </View>
          <Icon name="chevron-forward" size={18} color={colors.muted} />
        </Touchable>
      ))}
    </View>
  );
}

/**
 * The hidden overflow clips a pressed row's background to the rounded corners of the list.
 */
const styles = StyleSheet.create({
  list: { ...raised, overflow: 'hidden', borderRadius: radius.md },
  row: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: space.sm,
  },
  pressed: { backgroundColor: colors.paperSunken },
  texts: { flex: 1, gap: 1 },
  hint: { ...sans(14), color: colors.muted },
});
