/*
 * Puts the theme and language switches side by side. Where ThemeSwitch returns null, the language
 * switch stands alone, and the row's gap adds no space because it applies only between children.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LanguageSwitch } from './LanguageSwitch';
import { ThemeSwitch } from './ThemeSwitch';

interface SiteSwitchesProps {
  /** Spells the language's name out. */
  full?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function SiteSwitches({ full, style }: SiteSwitchesProps) {
  return (
    <View style={[styles.row, style]}>
      <ThemeSwitch />
      <LanguageSwitch full={full} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
