/*
 * Draws one row of the admin navigation as a pressable link with an icon, a one-line label and an
 * optional count. It holds no state: the caller says whether the row is current, and that one flag
 * sets the text and icon color, the background and the state passed on through currentState.
 */
import { StyleSheet } from 'react-native';
import { currentState } from '@/platform/input/selectedState';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import { CountBadge } from '../kit/CountBadge';

interface NavLinkProps {
  icon: IconName;
  label: string;
  onPress: () => void;
  current?: boolean;
  /**
   * Zero is treated like a missing count, so no badge is drawn for either.
   */
  badge?: number;
  /**
   * Shrinks the icon from 20 to 17, the text from 16 to 14 and the minimum height from 44 to 38.
   */
  small?: boolean;
}

export function NavLink({ icon, label, onPress, current = false, badge, small }: NavLinkProps) {
  const color = current ? colors.oliveDark : colors.inkSoft;
  return (
    <Touchable
      role="link"
      {...currentState(current)}
      onPress={onPress}
      style={[styles.link, small && styles.small, current && styles.current]}
    >
      <Icon name={icon} size={small ? 17 : 20} color={color} />
      <Text numberOfLines={1} style={[sans(small ? 14 : 16, 'semibold'), styles.label, { color }]}>
        {label}
      </Text>
      {badge ? <CountBadge count={badge} /> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    minHeight: 44,
    paddingHorizontal: space.sm,
    borderRadius: radius.sm,
  },
  small: { minHeight: 38 },
  current: { backgroundColor: colors.oliveSoft },
  label: { flex: 1 },
});
