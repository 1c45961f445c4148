/*
 * A small label in capitals, which `CapsText` makes from string children.
 */
import { type } from '../theme/tokens';
import { CapsText } from './CapsText';
import type { TextProps } from './Text';

export function Kicker({ style, ...rest }: TextProps) {
  return <CapsText {...rest} style={[type.kicker, style]} />;
}
