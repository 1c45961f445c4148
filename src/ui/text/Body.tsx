/*
 * Body text whose own `style` comes last and so wins.
 */
import { type } from '../theme/tokens';
import { Text, type TextProps } from './Text';

export function Body({ style, ...rest }: TextProps) {
  return <Text {...rest} style={[type.body, style]} />;
}
