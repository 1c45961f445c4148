/*
 * Draws a pill-shaped button that pairs an icon and a one-line summary with a downward chevron.
 * The caller owns the choice and whatever opens on a press.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';

interface MenuPillProps {
  icon: IconName;
  text: string;
  /**
   * Spoken in place of the visible text, so it can say more than the shortened summary does.
   */
  label: string;
  /** Something is chosen behind it. */
  highlighted: boolean;
  /**
   * When left out, the style's maxWidth is undefined and sets no limit. With a limit, the text
   * shrinks and is cut to one line, so both icons keep their size.
   */
  maxWidth?: number;
  onPress: () => void;
}

/** Sums up a choice, and opens the dialog that changes it. */
export function MenuPill({ icon, text, label, highlighted, maxWidth, onPress }: MenuPillProps) {
  const color = highlighted ? colors.olive : colors.inkSoft;
  return (
    <Touchable aria-label={label} onPress={onPress} style={[styles.pill, highlighted && styles.on, { maxWidth }]}>
      <Icon name={icon} size={17} color={color} />
      <Text numberOfLines={1} style={[styles.text, { color }]}>
        {text}
      </Text>
      <Icon name="chevron-down" size={13} color={color} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    ...raised,
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: space.sm,
    borderRadius: radius.pill,
  },
  on: { borderColor: colors.olive, backgroundColor: colors.oliveSoft },
  text: { ...sans(14, 'semibold'), flexShrink: 1 },
});
