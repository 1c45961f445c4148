/*
 * A section's label in capitals, with the caller's `style` applied last.
 */
import { type } from '../theme/tokens';
import { CapsText } from './CapsText';
import type { TextProps } from './Text';

export function SectionLabel({ style, ...rest }: TextProps) {
  return <CapsText {...rest} style={[type.section, style]} />;
}
