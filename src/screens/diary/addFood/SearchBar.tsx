/*
 * The row above the results: a text field, dictation and the button that opens the barcode
 * scanner. The text belongs to the parent, and typing and dictation both report through the same
 * onChange. The field asks for the keyboard by itself, once in the life of the bar.
 */
import { type NativeStackNavigationProp, useNavigation } from 'expo-router';
import { useCallback, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { keyboard } from '@/platform/input/keyboard';
import { mouse } from '@/platform/input/mouse';
import { SCREENS_ATTACH_LATE } from '@/platform/page/lateScreens';
import { Field } from '@/ui/controls/Field';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { useWhileFocused } from '@/ui/page/useWhileFocused';
import type { TextInputHandle } from '@/ui/text/TextInput';
import { colors, radius, raised, space } from '@/ui/theme/tokens';
import { useVoiceInput } from '@/ui/voice/useVoiceInput';
import { VoiceButton } from '@/ui/voice/VoiceButton';
import { VoiceMeter } from '@/ui/voice/VoiceMeter';

/** Not `autoFocus`: the screen is prepared ahead, out of sight, and must not raise the keyboard then. */
function useFirstFocus() {
  const field = useRef<TextInputHandle>(null);
  // A ref outlives the loss of focus, so coming back from another screen does not raise the
  // keyboard again. A new visit mounts a new bar and starts over.
  const focusedOnce = useRef(false);
  const navigation = useNavigation<NativeStackNavigationProp<Record<string, undefined>>>();
  useWhileFocused(
    useCallback(() => {
      function focusOnce() {
        if (focusedOnce.current) return;
        focusedOnce.current = true;
        field.current?.focus();
        keyboard.passOnTyped();
      }
      // Where screens attach late, the field cannot take focus until the transition has ended.
      // addListener returns its own unsubscribe, which becomes the cleanup when the screen loses
      // focus; focusOnce returns nothing, so there is none to run.
      return SCREENS_ATTACH_LATE ? navigation.addListener('transitionEnd', focusOnce) : focusOnce();
    }, [navigation]),
  );
  return field;
}

interface SearchBarProps {
  query: string;
  onChange: (query: string) => void;
  onScan: () => void;
}

export function SearchBar({ query, onChange, onScan }: SearchBarProps) {
  const t = useT();
  const field = useFirstFocus();
  const voice = useVoiceInput('search', onChange);

  function scan() {
    // The bar stays mounted behind the scanner, so dictation left running could go on changing the
    // query out of sight.
    voice.abandon();
    onScan();
  }

  return (
    <>
      <View style={styles.row}>
        <View style={styles.field}>
          <Field
            ref={field}
            label={t.search}
            labelHidden
            placeholder={t.searchFoodsPlaceholder}
            value={query}
            onChangeText={onChange}
            autoCorrect={false}
            autoCapitalize="none"
            autoComplete="off"
            enterKeyHint="search"
            // On a touch screen the key is the way to put the keyboard away.
            blurOnSubmit={!mouse.isPresent()}
            testID="food-search-input"
          />
        </View>
        <VoiceButton voice={voice} testID="search-voice" />
        <Touchable aria-label={t.scanBarcode} onPress={scan} style={styles.scan} testID="scan-barcode">
          <Icon name="barcode-outline" size={22} color={colors.olive} />
        </Touchable>
      </View>
      <VoiceMeter voice={voice} testID="search-voice-meter" />
    </>
  );
}

/**
 * The field takes the width that the two buttons leave.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  field: { flex: 1 },
  scan: { ...raised, width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: radius.sm },
});
