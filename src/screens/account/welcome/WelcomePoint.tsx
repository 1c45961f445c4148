/*
 * Lays out a round icon mark beside a text that takes the remaining width, so a long text wraps
 * next to the mark instead of pushing it out.
 */
import { StyleSheet, View } from 'react-native';
import { RoundMark } from '@/ui/figures/RoundMark';
import type { IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { sans } from '@/ui/theme/tokens';

interface WelcomePointProps {
  icon: IconName;
  text: string;
}

export function WelcomePoint({ icon, text }: WelcomePointProps) {
  return (
    <View style={styles.point}>
      <RoundMark icon={icon} size={40} tone="quiet" />
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  text: { ...sans(16), flex: 1, lineHeight: 22 },
});
