/*
 * Draws a numeric field under a decorative row of bars that fills from the left as digits arrive.
 * It keeps no state: the typed text is reduced to bare digits, handed to `onChange`, and comes
 * back as `digits`.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { TextInput } from '@/ui/text/TextInput';
import { LIGHT } from '@/ui/theme/palettes';
import { radius, sans, space, tabular } from '@/ui/theme/tokens';
import { FULL_CODE_DIGITS } from './useScanner';

/**
 * One above `FULL_CODE_DIGITS`, so a further digit can still follow a full code; what comes after
 * that is dropped.
 */
const MOST_DIGITS = 14;
/**
 * `along` is the bar's place as a share of the row, from 0 to just under 1. It differs for each
 * bar, so it also serves as the React key.
 */
const BARS = [...'3121132112311123121131221311213211213'].map((units, place, all) => ({
  width: 2 * Number(units),
  along: place / all.length,
}));

interface DigitLabelProps {
  digits: string;
  autoFocus: boolean;
  onChange: (digits: string) => void;
  onSubmit?: () => void;
}

/** Drawn like the label on a pack, whose bars darken as its digits are typed. */
export function DigitLabel({ digits, autoFocus, onChange, onSubmit }: DigitLabelProps) {
  const t = useT();
  // With 8 digits the share is 8/13, about 0.62, so the first 23 of the 37 bars are dark. At 13
  // the share is 1 and the whole row is.
  const typedShare = digits.length / FULL_CODE_DIGITS;

  return (
    <View style={styles.label}>
      <View aria-hidden style={styles.bars}>
        {BARS.map(({ width, along }) => (
          <View key={along} style={{ width, backgroundColor: along < typedShare ? LIGHT.ink : LIGHT.line }} />
        ))}
      </View>
      <TextInput
        aria-label={t.scanTypeLabel}
        placeholder={t.scanTypePlaceholder}
        placeholderTextColor={LIGHT.lineStrong}
        value={digits}
        // Not `maxLength`: it would count the spaces of a pasted code, and cut off its last digit.
        onChangeText={(text) => onChange(text.replace(/\D/g, '').slice(0, MOST_DIGITS))}
        onSubmitEditing={onSubmit}
        inputMode="numeric"
        enterKeyHint="search"
        autoCorrect={false}
        autoCapitalize="none"
        autoComplete="off"
        autoFocus={autoFocus}
        style={styles.digits}
        testID="scan-digits"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { gap: space.xs, padding: space.md, borderRadius: radius.md, backgroundColor: LIGHT.paperElevated },
  bars: { height: 64, flexDirection: 'row', justifyContent: 'center', gap: 3 },
  digits: {
    ...sans(28, 'semibold'),
    ...tabular,
    minHeight: 48,
    borderRadius: radius.xs,
    letterSpacing: 3,
    textAlign: 'center',
    color: LIGHT.ink,
  },
});
