/*
 * Wraps the native input so that typed text follows the reader's font size under the same cap as
 * other text.
 */
import type { ComponentPropsWithRef } from 'react';
import { TextInput as NativeTextInput } from 'react-native';
import { useFontScaling } from './useFontScaling';

/** What a `ref` receives: `useRef<TextInputHandle>(null)`. */
export type TextInputHandle = NativeTextInput;

export type TextInputProps = ComponentPropsWithRef<typeof NativeTextInput>;

export function TextInput(props: TextInputProps) {
  const scaling = useFontScaling(props);
  // Spread last, or the caller's unscaled `style` would replace the scaled one.
  return <NativeTextInput {...props} {...scaling} />;
}
