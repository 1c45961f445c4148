/*
 * A form for a message with an optional picture, which gives way to a thank-you once it is sent.
 * The hook holds the draft, the picture and the progress of the work; the screen only draws them
 * and hands presses back.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { FEEDBACK_MAX_CHARS } from '@/lib/account/feedback';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Button } from '@/ui/controls/Button';
import { Field } from '@/ui/controls/Field';
import { Thumbnail } from '@/ui/figures/Thumbnail';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { Muted } from '@/ui/text/Muted';
import { useFeedback } from './feedback/useFeedback';

export function FeedbackScreen() {
  const t = useT();
  const goBack = useGoBack();
  // `busy` is null while idle, and otherwise 'pick' or 'send'. Either one disables both buttons,
  // so picking and sending can't overlap, but the spinner shows only on the button at work.
  const { draft, image, busy, error, sent, setDraft, pickImage, removeImage, send } = useFeedback();

  // Replaces the whole form, so the same message can't be sent again from here.
  if (sent) {
    return (
      <FormPage>
        <Banner>{t.feedbackThanks}</Banner>
        <Button label={t.ok} onPress={goBack} />
      </FormPage>
    );
  }
  // A picture alone is not enough: a draft of '   ' trims to nothing and leaves the send button
  // disabled. The button for adding a picture returns once the thumbnail is removed.
  return (
    <FormPage>
      <Muted>{t.feedbackIntro}</Muted>
      <Field
        label={t.feedbackPlaceholder}
        labelHidden
        multiline
        autoFocus
        autoCapitalize="sentences"
        maxLength={FEEDBACK_MAX_CHARS}
        value={draft}
        onChangeText={setDraft}
        style={styles.message}
      />
      {image ? (
        <Thumbnail
          uri={image}
          width={120}
          height={200}
          remove={{ label: t.feedbackRemoveImage, onPress: removeImage }}
        />
      ) : (
        <Button
          label={t.feedbackAddImage}
          variant="secondary"
          icon="image-outline"
          loading={busy === 'pick'}
          disabled={busy !== null}
          onPress={pickImage}
        />
      )}
      {error ? <Banner tone="danger">{error}</Banner> : null}
      <Button
        label={t.feedbackSend}
        loading={busy === 'send'}
        disabled={!draft.trim() || busy !== null}
        onPress={send}
      />
    </FormPage>
  );
}

const styles = StyleSheet.create({
  message: { minHeight: 160, lineHeight: 24, textAlignVertical: 'top' },
});
