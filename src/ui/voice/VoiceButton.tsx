/*
 * Draws the microphone button that begins voice input, as a bare icon or as a pill with its label.
 * It holds no state: the `voice` object from `useVoiceInput` decides whether it appears and what a
 * press does.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { colors, radius, raised, sans } from '../theme/tokens';
import type { VoiceInput } from './useVoiceInput';

interface VoiceButtonProps {
  voice: VoiceInput;
  /**
   * Doubles as a key into `styles`, so a new look needs a style of the same name.
   */
  look?: 'icon' | 'pill';
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Starts a recording. While one is under way, `VoiceMeter` shows the button that stops it. */
export function VoiceButton({ voice, look = 'icon', style, testID }: VoiceButtonProps) {
  const t = useT();
  // `toggle` is also what the meter's stop button calls, so the button leaves as soon as the state
  // is no longer idle.
  if (!voice.supported || voice.state !== 'idle') return null;
  return (
    <Touchable
      aria-label={t.voiceStart}
      hitSlop={6}
      onPress={voice.toggle}
      style={[styles.button, styles[look], style]}
      testID={testID}
    >
      <Icon name="mic-outline" size={look === 'pill' ? 20 : 22} color={colors.olive} />
      {look === 'pill' ? <Text style={styles.label}>{t.voiceStart}</Text> : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { ...raised, minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: 44, borderRadius: radius.sm },
  pill: { gap: 6, paddingHorizontal: 16, borderRadius: radius.pill },
  label: { ...sans(15, 'bold'), color: colors.olive },
});
