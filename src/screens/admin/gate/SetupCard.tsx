/*
 * Creates the first admin account and passes the resulting admin to `onSignedIn`. `form` is
 * rebuilt from the field states on each render and serves twice, as the completeness check and as
 * the request's argument. A submit has to be complete and have matching passwords before anything
 * is sent.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { setUpFirstAdmin } from '@/lib/admin/accounts/session';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { Button } from '@/ui/controls/Button';
import { AuthCard } from './AuthCard';
import { AuthField } from './AuthField';
import { AuthForm, useAuthRequest } from './AuthForm';
import { NewPasswordFields, useNewPassword } from './NewPasswordFields';

interface SetupCardProps {
  onSignedIn: (admin: AdminUser) => void;
}

export function SetupCard({ onSignedIn }: SetupCardProps) {
  const t = useT();
  const [ownerPassword, setOwnerPassword] = useState('');
  const [name, setName] = useState('');
  const [email, setEmail] = useState('');
  const password = useNewPassword();
  const { busy, error, setError, send } = useAuthRequest(onSignedIn);

  // Name and email are trimmed, so a name of two spaces becomes empty and counts as missing. The
  // passwords stay exactly as typed, since spaces may be part of them.
  const form = { ownerPassword, name: name.trim(), email: email.trim(), password: password.value };
  // Every value in `form` must be non-empty, so an optional field added to it would keep the
  // button disabled when left blank.
  const complete = Object.values(form).every(Boolean) && password.longEnough;

  function submit() {
    // Needed because the keyboard's submit doesn't go through the button.
    if (busy || !complete) return;
    if (password.differs) setError(t.admPasswordsDiffer);
    else send(() => setUpFirstAdmin(form));
  }

  return (
    <AuthCard title={t.admSetupTitle} body={t.admSetupBody}>
      <AuthForm error={error}>
        <AuthField kind="password" label={t.admServerPassword} value={ownerPassword} onChange={setOwnerPassword} />
        <AuthField kind="text" label={t.admYourName} value={name} onChange={setName} />
        <AuthField kind="email" label={t.admEmail} value={email} onChange={setEmail} />
        <NewPasswordFields password={password} onSubmit={submit} />
        <Button label={t.admCreateAdmin} onPress={submit} loading={busy} disabled={!complete} />
      </AuthForm>
    </AuthCard>
  );
}
