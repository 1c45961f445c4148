/*
 * Draws an icon and a label in a row. With `onPress` the row is a link that ends in a chevron;
 * without it the same content stands in a plain view, so that nothing promises a press.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface NoteRowProps {
  icon: IconName;
  label: string;
  onPress?: () => void;
  /**
   * An alert gets another icon colour and a bold label, and has no effect on whether the row can
   * be pressed.
   */
  tone?: 'quiet' | 'alert';
}

export function NoteRow({ icon, label, onPress, tone = 'quiet' }: NoteRowProps) {
  const alert = tone === 'alert';
  const note = (
    <>
      <Icon name={icon} size={18} color={alert ? colors.clayFill : colors.oliveMid} />
      <Text style={[styles.label, alert && styles.alert]}>{label}</Text>
    </>
  );

  if (!onPress) return <View style={styles.row}>{note}</View>;
  return (
    <Touchable role="link" onPress={() => onPress()} style={styles.row}>
      {note}
      <Icon name="chevron-forward" size={16} color={colors.muted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 36, paddingVertical: 4 },
  label: { ...sans(15), flexShrink: 1, color: colors.inkSoft },
  alert: sans(15, 'bold'),
});
