import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/useT';

interface LoadingProps {
  label?: string;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Tells a screen reader what the skeletons inside it tell the eye. */
export function Loading({ label, ...view }: LoadingProps) {
  const t = useT();
  return <View {...view} accessible role="progressbar" aria-busy aria-label={label ?? t.loading} />;
}
