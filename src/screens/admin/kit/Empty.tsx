/*
 * Shows a muted line of text with a little room above and below it.
 */
import { StyleSheet } from 'react-native';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';

interface EmptyProps {
  children: string;
}

export function Empty({ children }: EmptyProps) {
  return <Muted style={styles.empty}>{children}</Muted>;
}

const styles = StyleSheet.create({
  empty: { paddingVertical: space.xs },
});
