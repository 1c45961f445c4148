/*
 * Large figures of equal width, open to the caller's `style` overrides.
 */
import { type } from '../theme/tokens';
import { Text, type TextProps } from './Text';

export function Numeral({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[type.numeral, style]} />;
}
