/*
 * Asks a new person for a name and hands it on trimmed. The draft is kept here, while the attempt
 * belongs to the caller, which runs the actual sign-up in `onSubmit`. Typing clears the last
 * error.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import type { Attempt } from '@/ui/controls/useAttempt';
import { NameField } from '../NameField';
import { MessageLine } from './MessageLine';

interface NameStepProps {
  attempt: Omit<Attempt<string>, 'run'>;
  onSubmit: (name: string) => void;
}

export function NameStep({ attempt, onSubmit }: NameStepProps) {
  const t = useT();
  const [draft, setDraft] = useState('');
  const name = draft.trim();
  const busy = attempt.busy !== null;

  function type(text: string) {
    setDraft(text);
    attempt.setError(null);
  }

  // The keyboard's submit key works even while the button is disabled, so an empty name is stopped
  // here too.
  function submit() {
    if (name) onSubmit(name);
  }

  return (
    <>
      <NameField value={draft} readOnly={busy} onChangeText={type} onSubmitEditing={submit} />
      <MessageLine error={attempt.error} hint={t.joinNameHint} />
      <Button label={busy ? t.joinCreating : t.joinSubmit} loading={busy} disabled={!name} onPress={submit} />
    </>
  );
}
