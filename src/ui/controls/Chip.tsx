/*
 * A small pill with a label, either plain or pressable. The frame and content are built once and
 * then put into a `View` or a `Touchable`, so both kinds look the same. The chip keeps no state:
 * `selected` comes from the owner.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icon/Icon';
import { Text } from '../text/Text';
import { colors, radius, raised, sans } from '../theme/tokens';
import { Touchable } from './Touchable';

/**
 * Only above and below, so that chips side by side do not reach into each other's touch area.
 */
const HIT_SLOP = { top: 5, bottom: 5 };

interface ChipProps {
  label: string;
  selected?: boolean;
  /** Without it the chip is only a label. */
  onPress?: () => void;
  /** For a chip that is switched on and off by itself, not chosen among others. */
  checkbox?: boolean;
  icon?: IconName;
  testID?: string;
}

export function Chip({ label, selected = false, onPress, checkbox, icon, testID }: ChipProps) {
  const frame = { style: [styles.chip, selected && styles.selected], testID };
  const content = (
    <>
      {icon ? <Icon name={icon} size={15} color={selected ? colors.oliveDark : colors.oliveMid} /> : null}
      <Text style={[styles.label, selected && styles.selectedLabel]}>{label}</Text>
    </>
  );

  if (!onPress) return <View {...frame}>{content}</View>;
  // A checkbox reports `aria-checked`; any other chip hands `selected` to `Touchable`, also when
  // false, so that an unchosen chip is still announced as one that can be chosen.
  const state = checkbox ? ({ role: 'checkbox', 'aria-checked': selected } as const) : { selected };
  return (
    <Touchable {...frame} {...state} onPress={onPress} hitSlop={HIT_SLOP} pressedOpacity={0.8}>
      {content}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  chip: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '100%',
    paddingHorizontal: 14,
    paddingVertical: 9,
    borderRadius: radius.pill,
  },
  selected: { backgroundColor: colors.oliveSoft, borderColor: colors.olive },
  label: { ...sans(14, 'semibold'), flexShrink: 1, color: colors.inkSoft },
  selectedLabel: { color: colors.oliveDark },
});
