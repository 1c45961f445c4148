/*
 * Draws a section's heading line: a small round icon beside a title that is announced as a level 2
 * heading. The title takes the rest of the row, so a long one wraps beside the icon.
 */
import { StyleSheet, View } from 'react-native';
import { RoundMark } from '@/ui/figures/RoundMark';
import type { IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { serif } from '@/ui/theme/tokens';

interface PlanHeadProps {
  icon: IconName;
  title: string;
}

export function PlanHead({ icon, title }: PlanHeadProps) {
  return (
    <View style={styles.head}>
      <RoundMark icon={icon} size={34} />
      <Text role="heading" aria-level={2} style={styles.title}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { ...serif(20), flex: 1, lineHeight: 26 },
});
