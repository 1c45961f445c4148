import Ionicons from '@expo/vector-icons/Ionicons';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type IconName = keyof typeof Ionicons.glyphMap;

interface IconProps {
  name: IconName;
  size: number;
  color: string;
  style?: StyleProp<ViewStyle>;
}

/** Silent to screen readers: the control around it carries the label. The box holds its place while the font loads. */
export function Icon({ name, size, color, style }: IconProps) {
  return (
    <View aria-hidden style={[styles.box, { width: size, height: size }, style]}>
      <Ionicons name={name} size={size} color={color} style={{ lineHeight: size }} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
});
