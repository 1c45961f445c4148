/*
 * Headline text; the caller's `style` overrides the preset where both speak.
 */
import { type } from '../theme/tokens';
import { Text, type TextProps } from './Text';

export function Headline({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[type.headline, style]} />;
}
