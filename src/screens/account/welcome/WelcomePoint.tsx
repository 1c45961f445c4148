import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans } from '@/ui/theme/tokens';

interface WelcomePointProps {
  icon: IconName;
  text: string;
}

export function WelcomePoint({ icon, text }: WelcomePointProps) {
  return (
    <View style={styles.point}>
      <View style={styles.badge}>
        <Icon name={icon} size={20} color={colors.olive} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  badge: { padding: 10, borderRadius: radius.pill, backgroundColor: colors.oliveSoft },
  text: { ...sans(16), flex: 1, lineHeight: 22 },
});
