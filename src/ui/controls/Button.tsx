/*
 * The app's labelled button, built on `Touchable`. Its look is put together from two tables, one
 * for colours and one for measures, so a variant and a size can be combined freely. While loading
 * it is disabled and shows a spinner where the icon and label were.
 */
import { ActivityIndicator, StyleSheet } from 'react-native';
import { Icon, type IconName } from '../icon/Icon';
import { Text } from '../text/Text';
import { colors, radius, sans, space } from '../theme/tokens';
import { Touchable, type TouchableProps } from './Touchable';

/**
 * `color` serves the label, the icon and the spinner alike, so it must stand out against the
 * `surface` of the same entry.
 */
const VARIANTS = {
  primary: { color: colors.onAccent, surface: { backgroundColor: colors.oliveFill } },
  secondary: {
    color: colors.oliveDark,
    surface: { backgroundColor: colors.oliveSoft, borderWidth: 1, borderColor: colors.sage },
  },
  ghost: { color: colors.oliveDark, surface: { borderWidth: 1, borderColor: colors.lineStrong } },
  danger: { color: colors.onAccent, surface: { backgroundColor: colors.dangerFill } },
  clay: { color: colors.onAccent, surface: { backgroundColor: colors.clayFill } },
};

/**
 * The small size makes up for its height with touch room: 40 plus 4 above and 4 below gives 48.
 * `fontSize` also sets the icon's size.
 */
const SIZES = {
  md: { fontSize: 17, hitSlop: 0, box: { minHeight: 52, paddingHorizontal: space.lg } },
  sm: { fontSize: 15, hitSlop: 4, box: { minHeight: 40, paddingHorizontal: space.md } },
};

export interface ButtonProps extends Omit<TouchableProps, 'children'> {
  label: string;
  variant?: keyof typeof VARIANTS;
  size?: keyof typeof SIZES;
  icon?: IconName;
  loading?: boolean;
}

export function Button(props: ButtonProps) {
  const { label, variant = 'primary', size = 'md', icon, loading = false, disabled, style, ...rest } = props;
  const { color, surface } = VARIANTS[variant];
  const { fontSize, hitSlop, box } = SIZES[size];
  const inactive = disabled || loading;

  // The order of props matters. Those before `rest` are defaults that a caller may replace;
  // `disabled` comes after it, so a loading button stays disabled whatever was passed.
  // `aria-label` keeps the name while the spinner stands in for the text. The caller's style, a
  // value or a function of the pressed state, is applied last and wins.
  return (
    <Touchable
      aria-label={label}
      aria-busy={loading}
      hitSlop={hitSlop}
      pressedOpacity={0.9}
      {...rest}
      disabled={inactive}
      style={(state) => [
        styles.button,
        surface,
        box,
        inactive && styles.inactive,
        state.pressed && styles.pressed,
        typeof style === 'function' ? style(state) : style,
      ]}
    >
      {loading ? (
        <ActivityIndicator aria-hidden color={color} />
      ) : (
        <>
          {icon ? <Icon name={icon} size={fontSize} color={color} /> : null}
          <Text style={[sans(fontSize, 'bold'), styles.label, { color }]}>{label}</Text>
        </>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.xs,
    paddingVertical: space.xxs,
    borderRadius: radius.pill,
  },
  inactive: { opacity: 0.45 },
  pressed: { transform: [{ scale: 0.988 }] },
  label: { flexShrink: 1, letterSpacing: 0.2, textAlign: 'center' },
});
