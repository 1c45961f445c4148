/*
 * Wraps the native text so that it follows the reader's font size.
 */
import type { ComponentPropsWithRef } from 'react';
import { Text as NativeText } from 'react-native';
import { useFontScaling } from './useFontScaling';

export type TextProps = ComponentPropsWithRef<typeof NativeText>;

export function Text(props: TextProps) {
  const scaling = useFontScaling(props);
  // The scaling comes last, because its `style` already contains the caller's.
  return <NativeText {...props} {...scaling} />;
}
