/*
 * Bold text that can be pressed, without a surface; its touch room of 10 is a default that the
 * caller's props may replace.
 */
import { Text } from '../text/Text';
import { colors, sans } from '../theme/tokens';
import { Touchable, type TouchableProps } from './Touchable';

interface TextButtonProps extends Omit<TouchableProps, 'children'> {
  label: string;
  color?: string;
  size?: number;
}

/** A button that is only its bold label. */
export function TextButton({ label, color = colors.olive, size = 15, ...rest }: TextButtonProps) {
  return (
    <Touchable hitSlop={10} {...rest}>
      <Text style={[sans(size, 'bold'), { color }]}>{label}</Text>
    </Touchable>
  );
}
