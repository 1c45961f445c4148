/*
 * Draws a quiet link of an icon and a label in one shared colour, which is the danger colour on
 * request. What the link doesn't use itself goes on to the touchable.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface FooterLinkProps {
  icon: IconName;
  label: string;
  danger?: boolean;
  disabled: boolean;
  onPress: () => void;
  testID?: string;
}

/**
 * disabled stays among the passed props because it is needed twice: the touchable gets it, and the
 * style dims the link by it.
 */
export function FooterLink({ icon, label, danger, ...touchable }: FooterLinkProps) {
  const color = danger ? colors.danger : colors.inkSoft;
  return (
    <Touchable {...touchable} hitSlop={8} style={[styles.link, touchable.disabled && styles.disabled]}>
      <Icon name={icon} size={17} color={color} />
      <Text style={[styles.label, { color }]}>{label}</Text>
    </Touchable>
  );
}

/**
 * The minimum height keeps the link easy to hit though its text is just 15 in size.
 */
const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44 },
  disabled: { opacity: 0.45 },
  label: sans(15, 'semibold'),
});
