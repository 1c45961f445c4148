import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { CODE_LENGTH } from '@/lib/account/signInRules';
import { Text } from '@/ui/text/Text';
import { TextInput, type TextInputHandle } from '@/ui/text/TextInput';
import { colors, radius, raised, serif, space, tabular } from '@/ui/theme/tokens';

const PLACES = Array.from({ length: CODE_LENGTH }, (_, place) => place);

interface CodeBoxesProps {
  code: string;
  busy: boolean;
  refused: boolean;
  onChange: (text: string) => void;
  onSubmit: () => void;
}

/** The boxes only draw the code. One unseen field above them takes it, so that pasting and autofill work. */
export function CodeBoxes({ code, busy, refused, onChange, onSubmit }: CodeBoxesProps) {
  const t = useT();
  const field = useRef<TextInputHandle>(null);
  const [focused, setFocused] = useState(false);

  // A phone takes the focus from a field while it is read-only.
  useEffect(() => {
    if (!busy) field.current?.focus();
  }, [busy]);

  return (
    <View>
      <View aria-hidden style={styles.boxes}>
        {PLACES.map((place) => (
          <View
            key={place}
            style={[
              styles.box,
              place < code.length && styles.filled,
              place === code.length && focused && !busy && styles.active,
              refused && styles.refused,
            ]}
          >
            {busy && place === CODE_LENGTH - 1 ? (
              <ActivityIndicator color={colors.olive} />
            ) : (
              <Text style={styles.digit}>{code[place]}</Text>
            )}
          </View>
        ))}
      </View>
      {/* No maxLength: it would cut a pasted "123 456" before its space is dropped. */}
      <TextInput
        ref={field}
        aria-label={t.signInCodePrompt}
        inputMode="numeric"
        autoComplete="one-time-code"
        autoFocus
        caretHidden
        readOnly={busy}
        value={code}
        onChangeText={onChange}
        blurOnSubmit={false}
        onSubmitEditing={onSubmit}
        onFocus={() => setFocused(true)}
        onBlur={() => setFocused(false)}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: { flexDirection: 'row', gap: space.xs },
  box: { ...raised, flex: 1, height: 62, alignItems: 'center', justifyContent: 'center', borderRadius: radius.sm },
  filled: { backgroundColor: colors.oliveSoft, borderColor: colors.sage },
  active: { borderWidth: 2, borderColor: colors.olive },
  refused: { backgroundColor: colors.dangerSoft, borderColor: colors.danger },
  digit: { ...serif(27), ...tabular },
  // Not quite invisible, or a phone would offer neither paste nor autofill. Under 16 points Safari zooms in on it.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent', fontSize: 16 },
});
