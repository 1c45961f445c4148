/*
 * Title text, where the caller's `style` wins over the preset.
 */
import { type } from '../theme/tokens';
import { Text, type TextProps } from './Text';

export function Title({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[type.title, style]} />;
}
