/*
 * Turns the web font scale into style props and renders again when it changes. At a scale of 1 the
 * style passes through untouched.
 */
import { useSyncExternalStore } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { typography } from '@/platform/appearance/typography';
import { scaledSize, TEXT_MAX_SCALE } from './fontScale';

interface FontScalingProps {
  style?: StyleProp<TextStyle>;
  allowFontScaling?: boolean;
  maxFontSizeMultiplier?: number | null;
}

function useWebFontScale(): number {
  return useSyncExternalStore(typography.watchWebFontScale, typography.readWebFontScale);
}

/** The props that make a text follow the reader's font size, up to the cap. */
export function useFontScaling(props: FontScalingProps): FontScalingProps {
  // The default cap applies only when the prop is left out; an explicit null lifts it.
  const { style, allowFontScaling = true, maxFontSizeMultiplier = TEXT_MAX_SCALE } = props;
  const scale = useWebFontScale();
  if (scale === 1 || !allowFontScaling) return { style, maxFontSizeMultiplier };
  // The array makes `flatten` return an object even without a style. At a scale of 2, the cap of
  // 1.2 turns 17 points into 20.4.
  const size = scaledSize(StyleSheet.flatten([style]), scale, maxFontSizeMultiplier);
  return { style: [style, size], maxFontSizeMultiplier };
}
