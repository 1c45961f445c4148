/*
 * Takes a typed or spoken meal description and logs it as a meal. The parent owns the text: typing
 * and voice transcripts both leave through `onChange` and come back as the `text` prop, while the
 * busy flag and the last failure live here. A successful submit replaces this screen with the new
 * meal's page. A failed one leaves the text where it is and puts a message under the field.
 */
import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { DESCRIPTION_MAX, DESCRIPTION_MIN, withTranscript } from '@/lib/analysis/description';
import { logErrorText } from '@/lib/diary/actions/failureTexts';
import { logDescriptionAsMeal } from '@/lib/diary/actions/logCapture';
import { Button } from '@/ui/controls/Button';
import { Group } from '@/ui/page/Group';
import { Text } from '@/ui/text/Text';
import { TextInput } from '@/ui/text/TextInput';
import { colors, sans, space } from '@/ui/theme/tokens';
import { useVoiceInput } from '@/ui/voice/useVoiceInput';
import { VoiceButton } from '@/ui/voice/VoiceButton';
import { VoiceMeter } from '@/ui/voice/VoiceMeter';

interface ComposerProps {
  text: string;
  onChange: (text: string) => void;
}

export function Composer({ text, onChange }: ComposerProps) {
  const t = useT();
  const queryClient = useQueryClient();
  // The transcript is combined with the text already present and leaves by the same callback as
  // typing, so there is no second copy to keep in step.
  const voice = useVoiceInput('describe', (transcript) => onChange(withTranscript(text, transcript)));
  const [busy, setBusy] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  // Measured after trimming, so spaces cannot make up the minimum: " ab " counts as 2. The text
  // handed to the log action is the untrimmed one.
  const { length } = text.trim();
  const longEnough = length >= DESCRIPTION_MIN;
  // An empty field is not called too short. While the text is too short, that hint hides an
  // earlier failure, which shows again once the text is long enough.
  const problem = length > 0 && !longEnough ? t.describeTooShort : failure;

  async function submit() {
    setBusy(true);
    setFailure(null);
    try {
      const { mealId } = await logDescriptionAsMeal(text, queryClient);
      // The route is replaced, so going back does not land on the composer again. `busy` stays
      // true on this path, which keeps the button loading until the screen is gone.
      router.replace(`/meal/${mealId}`);
    } catch (error) {
      // Needed for another attempt, because success is the one path that leaves `busy` set.
      setBusy(false);
      setFailure(logErrorText(t, error, t.couldNotLogDescription));
    }
  }

  return (
    <View style={styles.composer}>
      <Group>
        <TextInput
          aria-label={t.describeFoodTitle}
          placeholder={t.describeFoodPlaceholder}
          placeholderTextColor={colors.muted}
          value={text}
          onChangeText={onChange}
          maxLength={DESCRIPTION_MAX}
          multiline
          autoFocus
          autoCorrect
          autoCapitalize="sentences"
          autoComplete="off"
          style={styles.input}
        />
        <VoiceMeter voice={voice} />
        <View style={styles.foot}>
          <VoiceButton voice={voice} look="pill" />
          <Button
            label={t.describeFoodSubmit}
            size="sm"
            icon="arrow-up"
            disabled={!longEnough}
            loading={busy}
            onPress={submit}
            style={styles.submit}
          />
        </View>
      </Group>
      {problem ? (
        <Text role="alert" style={styles.problem}>
          {problem}
        </Text>
      ) : null}
    </View>
  );
}

/**
 * Android centres multiline text vertically by default, hence the top alignment in the tall input.
 * The automatic left margin pushes the submit button to the far end of its row.
 */
const styles = StyleSheet.create({
  composer: { gap: space.sm },
  input: { ...sans(18), minHeight: 150, padding: 0, lineHeight: 26, textAlignVertical: 'top' },
  foot: { minHeight: 44, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.xs },
  submit: { marginLeft: 'auto' },
  problem: { ...sans(15), lineHeight: 21, color: colors.danger },
});
