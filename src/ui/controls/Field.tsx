/*
 * A text input with its label, and below it either an error or a hint. The label always names the
 * input for screen readers, even when it is not drawn above. Other input props pass through to
 * `TextInput`, with presets for decimal and email entry.
 */
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Muted } from '../text/Muted';
import { Text } from '../text/Text';
import { TextInput, type TextInputProps } from '../text/TextInput';
import { colors, radius, raised, sans, space, type, weights } from '../theme/tokens';

/**
 * Sets the keyboard only: the text that comes back is not checked or parsed here.
 */
const DECIMAL_ENTRY = {
  keyboardType: 'decimal-pad',
  inputMode: 'decimal',
  autoCorrect: false,
  autoCapitalize: 'none',
} satisfies TextInputProps;

export const EMAIL_ENTRY = { inputMode: 'email', autoCorrect: false, autoCapitalize: 'none' } satisfies TextInputProps;

interface FieldProps extends TextInputProps {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  /** The label stands in the empty input instead of above it. */
  labelHidden?: boolean;
  hint?: string;
  /** Shown in place of the hint. */
  error?: string | null;
  decimal?: boolean;
  /** A compact field inside a row. */
  inline?: boolean;
}

export function Field({ label, labelStyle, labelHidden, hint, error, decimal, inline, style, ...input }: FieldProps) {
  // The decimal preset follows the caller's props and so overrides their keyboard settings. A
  // placeholder of the caller's own wins over a hidden label, which then is not seen at all. An
  // empty `error` counts as none, so the hint shows again. The error's test ID comes from the
  // input's: `weight` gives `weight-error`, and without one it has none.
  return (
    <View style={styles.field}>
      {labelHidden ? null : <Text style={[type.label, labelStyle]}>{label}</Text>}
      <TextInput
        aria-label={label}
        placeholderTextColor={colors.muted}
        {...input}
        {...(decimal && DECIMAL_ENTRY)}
        placeholder={input.placeholder ?? (labelHidden ? label : undefined)}
        style={[styles.input, inline && styles.inline, error ? styles.invalid : null, style]}
      />
      {error ? (
        <Text role="alert" style={styles.error} testID={input.testID && `${input.testID}-error`}>
          {error}
        </Text>
      ) : null}
      {hint && !error ? <Muted>{hint}</Muted> : null}
    </View>
  );
}

/**
 * `inline` follows `input` in the style list, so it replaces the height, padding and ground;
 * `invalid` comes later and changes just the border.
 */
const styles = StyleSheet.create({
  field: { gap: space.xs },
  input: {
    ...raised,
    ...sans(17),
    minHeight: 50,
    paddingHorizontal: 15,
    paddingVertical: 13,
    borderRadius: radius.sm,
  },
  inline: {
    minHeight: 44,
    paddingHorizontal: space.sm,
    paddingVertical: 9,
    backgroundColor: colors.paper,
    fontWeight: weights.semibold,
    textAlign: 'right',
  },
  invalid: { borderColor: colors.warning },
  error: { ...sans(14, 'semibold'), lineHeight: 19, color: colors.warning },
});
