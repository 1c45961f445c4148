/*
 * Signs an admin in with email and password, or with the server password alone once the mode is
 * switched. Both ways go through the same `send`, so they share the busy flag and the error.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { signIn, signInAsOwner } from '@/lib/admin/accounts/session';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { Button } from '@/ui/controls/Button';
import { TextButton } from '@/ui/controls/TextButton';
import { AuthCard } from './AuthCard';
import { AuthField } from './AuthField';
import { AuthForm, useAuthRequest } from './AuthForm';

interface SignInCardProps {
  onSignedIn: (admin: AdminUser) => void;
}

export function SignInCard({ onSignedIn }: SignInCardProps) {
  const t = useT();
  const [asOwner, setAsOwner] = useState(false);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  // A failure in either mode empties the password but leaves the email in place for the next try.
  const { busy, error, setError, send } = useAuthRequest(onSignedIn, () => setPassword(''));

  function submit() {
    // Nothing is sent for an empty password, nor, in account mode, for an email made up of spaces.
    if (!password) return;
    if (asOwner) send(() => signInAsOwner(password));
    else if (email.trim()) send(() => signIn(email.trim(), password));
  }

  // Both modes use the same `password` state, so it is emptied here; otherwise text typed for one
  // would turn up in the other's field. The error belongs to the mode being left and goes too,
  // while the email survives the switch.
  function switchMode() {
    setAsOwner(!asOwner);
    setError(null);
    setPassword('');
  }

  return (
    <AuthCard title={t.admSignInTitle}>
      <AuthForm error={error}>
        {asOwner ? null : (
          <AuthField kind="email" label={t.admEmail} value={email} onChange={setEmail} onSubmit={submit} />
        )}
        <AuthField
          kind="password"
          label={asOwner ? t.admServerPassword : t.admPassword}
          value={password}
          onChange={setPassword}
          onSubmit={submit}
        />
        <Button label={t.admSignIn} onPress={submit} loading={busy} />
      </AuthForm>
      <TextButton label={asOwner ? t.admUseAccount : t.admUseServerPassword} onPress={switchMode} style={styles.mode} />
    </AuthCard>
  );
}

const styles = StyleSheet.create({
  mode: { alignSelf: 'center' },
});
