/*
 * Quieter secondary text, with the caller's `style` applied over the preset.
 */
import { type } from '../theme/tokens';
import { Text, type TextProps } from './Text';

export function Muted({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[type.muted, style]} />;
}
