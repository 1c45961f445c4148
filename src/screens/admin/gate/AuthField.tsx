/*
 * Wraps `Field` for the auth forms, choosing its entry settings by `kind` and adding an eye button
 * to the password kinds. The text belongs to the caller; only the revealed flag is kept here, so
 * each field is toggled by itself and starts hidden on mount.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { EMAIL_ENTRY, Field } from '@/ui/controls/Field';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import type { TextInputProps } from '@/ui/text/TextInput';
import { colors } from '@/ui/theme/tokens';

/**
 * Sets both the size of the button and the right padding of the input, which keeps typed text from
 * running under the eye.
 */
const EYE_SIZE = 50;
const SECRET_ENTRY = { autoCapitalize: 'none', autoCorrect: false } satisfies TextInputProps;

/**
 * `current-password` and `new-password` tell a password manager whether to fill in a saved
 * password or offer a new one. `satisfies` checks the entries but keeps their literal keys, from
 * which `kind` takes its type.
 */
const ENTRIES = {
  text: { autoCapitalize: 'words', autoComplete: 'name' },
  email: { ...EMAIL_ENTRY, autoComplete: 'email' },
  password: { ...SECRET_ENTRY, autoComplete: 'current-password' },
  newPassword: { ...SECRET_ENTRY, autoComplete: 'new-password' },
} satisfies Record<string, TextInputProps>;

interface AuthFieldProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
  kind: keyof typeof ENTRIES;
  onSubmit?: () => void;
}

export function AuthField({ label, value, onChange, kind, onSubmit }: AuthFieldProps) {
  const t = useT();
  const [revealed, setRevealed] = useState(false);
  // A further secret kind has to be added here as well as in `ENTRIES`, or its text would be shown
  // openly and without an eye button.
  const secret = kind === 'password' || kind === 'newPassword';

  return (
    <View>
      <Field
        {...ENTRIES[kind]}
        label={label}
        value={value}
        onChangeText={onChange}
        onSubmitEditing={onSubmit}
        secureTextEntry={secret && !revealed}
        style={secret && styles.besideEye}
      />
      {secret ? (
        <Touchable
          aria-label={revealed ? t.admHidePassword : t.admShowPassword}
          onPress={() => setRevealed(!revealed)}
          style={styles.eye}
        >
          <Icon name={revealed ? 'eye-off-outline' : 'eye-outline'} size={20} color={colors.muted} />
        </Touchable>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  besideEye: { paddingRight: EYE_SIZE },
  eye: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: EYE_SIZE,
    height: EYE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
