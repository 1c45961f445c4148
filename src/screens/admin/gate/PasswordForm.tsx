/*
 * Changes an admin's password: it asks for the current one and a new one twice, then passes the
 * admin that `changePassword` resolves to on to `onDone`.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { changePassword } from '@/lib/admin/accounts/session';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { Button } from '@/ui/controls/Button';
import { AuthField } from './AuthField';
import { AuthForm, useAuthRequest } from './AuthForm';
import { NewPasswordFields, useNewPassword } from './NewPasswordFields';

interface PasswordFormProps {
  onDone: (admin: AdminUser) => void;
  /**
   * Left out where the change is compulsory, as in `SignInPage`; no cancel button is drawn then.
   */
  onCancel?: () => void;
}

export function PasswordForm({ onDone, onCancel }: PasswordFormProps) {
  const t = useT();
  const [current, setCurrent] = useState('');
  const next = useNewPassword();
  const { busy, error, setError, send } = useAuthRequest(onDone);
  // A mismatch doesn't count against `complete`, so the button stays enabled and pressing it
  // explains the problem.
  const complete = current !== '' && next.longEnough;

  function submit() {
    // The second password field also submits from the keyboard, where the button's disabled state
    // doesn't apply, so the conditions are tested again.
    if (busy || !complete) return;
    if (next.differs) setError(t.admPasswordsDiffer);
    else send(() => changePassword(current, next.value));
  }

  return (
    <AuthForm error={error}>
      <AuthField kind="password" label={t.admCurrentPassword} value={current} onChange={setCurrent} />
      <NewPasswordFields password={next} onSubmit={submit} />
      <Button label={t.admSavePassword} onPress={submit} loading={busy} disabled={!complete} />
      {onCancel ? <Button label={t.cancel} onPress={onCancel} variant="ghost" /> : null}
    </AuthForm>
  );
}
