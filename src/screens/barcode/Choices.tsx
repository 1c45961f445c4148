import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { space } from '@/ui/theme/tokens';

interface ChoicesProps {
  children: ReactNode;
}

/** Buttons or rows that belong together, closer than the parts of a page. */
export function Choices({ children }: ChoicesProps) {
  return <View style={styles.choices}>{children}</View>;
}

const styles = StyleSheet.create({
  choices: { gap: space.sm },
});
