/*
 * Stacks a PlanHead and the section's content with one even gap, so that whatever is passed as
 * children gets the same heading and spacing.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/ui/icon/Icon';
import { space } from '@/ui/theme/tokens';
import { PlanHead } from './PlanHead';

interface PlanSectionProps {
  icon: IconName;
  title: string;
  children: ReactNode;
}

export function PlanSection({ icon, title, children }: PlanSectionProps) {
  return (
    <View style={styles.section}>
      <PlanHead icon={icon} title={title} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.sm },
});
