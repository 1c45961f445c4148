import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LanguageSwitch } from './LanguageSwitch';
import { ThemeSwitch } from './ThemeSwitch';

interface SiteSwitchesProps {
  style?: StyleProp<ViewStyle>;
}

export function SiteSwitches({ style }: SiteSwitchesProps) {
  return (
    <View style={[styles.row, style]}>
      <ThemeSwitch />
      <LanguageSwitch />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
