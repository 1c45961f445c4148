/*
 * Asks for a typed word before everything is erased. `ResetDialog` is the frame, and the form
 * inside it holds the typed text and the running attempt. A press on confirm goes through `run` to
 * `resetEverything`, and success ends in the caller's `onDone`, which has to close the dialog, as
 * the form does not. The confirm button stays disabled until `confirmWordMatches` accepts the
 * text.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { resetEverything } from '@/lib/account/session/erase';
import { Field } from '@/ui/controls/Field';
import { useAttempt } from '@/ui/controls/useAttempt';
import { Dialog } from '@/ui/dialog/Dialog';
import { DialogButtons } from '@/ui/dialog/DialogButtons';
import { Banner } from '@/ui/notices/Banner';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { confirmWordMatches } from './confirmWord';

/**
 * `onClose` is for leaving without a reset, `onDone` for a reset that went through. A reset calls
 * only the second.
 */
interface ResetFormProps {
  onClose: () => void;
  onDone: () => void;
}

interface ResetDialogProps extends ResetFormProps {
  visible: boolean;
}

export function ResetDialog({ visible, onClose, onDone }: ResetDialogProps) {
  const t = useT();
  return (
    <Dialog visible={visible} title={t.resetTitle} onClose={onClose}>
      <ResetForm onClose={onClose} onDone={onDone} />
    </Dialog>
  );
}

/** It lives only while the dialog shows, so every opening starts empty. */
function ResetForm({ onClose, onDone }: ResetFormProps) {
  const t = useT();
  const queryClient = useQueryClient();
  const { busy, error, run } = useAttempt<'reset'>();
  const [typed, setTyped] = useState('');

  // `onDone` is chained inside the attempt, so a failed erase never reaches it: the dialog stays
  // open, and `t.resetFailed` is the message for its banner. The typed word is kept, so another
  // try needs no retyping.
  function reset() {
    const erase = () => resetEverything(queryClient).then(onDone);
    void run('reset', erase, () => t.resetFailed);
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.content} keyboardShouldPersistTaps="handled">
        <Body>{t.resetBody}</Body>
        <Muted>{t.resetTypeToConfirm(t.resetWord)}</Muted>
        <Field
          label={t.resetWord}
          labelHidden
          autoCapitalize="characters"
          autoCorrect={false}
          autoComplete="off"
          value={typed}
          onChangeText={setTyped}
        />
        {error ? <Banner tone="danger">{error}</Banner> : null}
      </ScrollView>
      <DialogButtons
        cancel={{ label: t.cancel, onPress: onClose }}
        confirm={{
          label: t.resetConfirm,
          variant: 'danger',
          disabled: !confirmWordMatches(typed, t.resetWord),
          loading: busy !== null,
          onPress: reset,
        }}
      />
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.sm },
});
