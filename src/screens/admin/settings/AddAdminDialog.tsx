/*
 * Takes the name and email of a new admin and hands them, trimmed, to onAdd. The typed text lives
 * here and is cleared only after onAdd answers true, so a failed attempt can be corrected and sent
 * again. Visibility, busy state and error belong to the parent and pass straight on to FormDialog.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { EMAIL_ENTRY, Field } from '@/ui/controls/Field';
import { Muted } from '@/ui/text/Muted';
import { FormDialog } from '../kit/FormDialog';

interface AddAdminDialogProps {
  visible: boolean;
  busy: boolean;
  error: unknown;
  /** Tells whether the admin was added. */
  onAdd: (name: string, email: string) => Promise<boolean>;
  onClose: () => void;
}

export function AddAdminDialog({ onAdd, ...dialog }: AddAdminDialogProps) {
  const t = useT();
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const complete = name.trim() !== '' && email.trim() !== '';

  async function submit() {
    // Checks completeness again because submitting from the email field does not go through the
    // button that is disabled.
    if (!complete || !(await onAdd(name.trim(), email.trim()))) return;
    setName('');
    setEmail('');
  }

  return (
    <FormDialog {...dialog} title={t.admAddAdmin} primaryLabel={t.admAddAdmin} onPrimary={submit} disabled={!complete}>
      <Muted>{t.admAddAdminBody}</Muted>
      <Field label={t.adminName} value={name} onChangeText={setName} autoCapitalize="words" />
      <Field {...EMAIL_ENTRY} label={t.admEmail} value={email} onChangeText={setEmail} onSubmitEditing={submit} />
    </FormDialog>
  );
}
