/*
 * Shows the first step of signing in, where the email address is typed and a code asked for. The
 * field shows `email` as typed, while the button goes by the trimmed `address`, so spaces alone
 * leave it disabled. `sendCode` checks the address again, since the keyboard's submit key bypasses
 * the button.
 */
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { EMAIL_ENTRY, Field } from '@/ui/controls/Field';
import { MessageLine } from './MessageLine';
import type { SignIn } from './useSignIn';

export function EmailStep({ email, address, attempt, typeEmail, sendCode }: SignIn) {
  const t = useT();
  const busy = attempt.busy !== null;
  return (
    <>
      <Field
        {...EMAIL_ENTRY}
        label={t.signInEmailLabel}
        labelHidden
        autoComplete="email"
        autoFocus
        readOnly={busy}
        value={email}
        onChangeText={typeEmail}
        blurOnSubmit={false}
        onSubmitEditing={sendCode}
      />
      <MessageLine error={attempt.error} hint={t.signInHint} />
      <Button label={busy ? t.signInSending : t.signInSendCode} loading={busy} disabled={!address} onPress={sendCode} />
    </>
  );
}
