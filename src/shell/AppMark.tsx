/*
 * Draws the app's icon as a rounded square that screen readers skip.
 */
import { Image, type ImageStyle, type StyleProp } from 'react-native';

const ICON = require('../../assets/icon.png');
/**
 * Corner radius as a share of the side: a size of 100 gives 26.
 */
const CORNER_SHARE = 0.26;

interface AppMarkProps {
  size: number;
  style?: StyleProp<ImageStyle>;
}

export function AppMark({ size, style }: AppMarkProps) {
  const shape = { width: size, height: size, borderRadius: Math.round(size * CORNER_SHARE) };
  return <Image source={ICON} aria-hidden accessibilityIgnoresInvertColors style={[shape, style]} />;
}
