/*
 * Keeps a new password and its repeat, and draws the two fields for them. The parent form calls
 * the hook and passes the result back in as `password`, because it needs the checks when
 * submitting.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { MIN_PASSWORD_LENGTH } from '@/lib/admin/accounts/wire';
import { Muted } from '@/ui/text/Muted';
import { AuthField } from './AuthField';

/** A new password, typed twice. */
export function useNewPassword() {
  const [value, setValue] = useState('');
  const [again, setAgain] = useState('');
  // Two empty strings don't differ, so an empty entry has to be caught by `longEnough`.
  return {
    value,
    setValue,
    again,
    setAgain,
    longEnough: value.length >= MIN_PASSWORD_LENGTH,
    differs: value !== again,
  };
}

interface NewPasswordFieldsProps {
  password: ReturnType<typeof useNewPassword>;
  onSubmit: () => void;
}

export function NewPasswordFields({ password, onSubmit }: NewPasswordFieldsProps) {
  const t = useT();
  const { value, setValue, again, setAgain, longEnough } = password;
  // The length rule appears only once typing has begun. A mismatch isn't shown here; the parent
  // form reports it on submit.
  return (
    <>
      <AuthField kind="newPassword" label={t.admNewPassword} value={value} onChange={setValue} />
      <AuthField
        kind="newPassword"
        label={t.admConfirmPassword}
        value={again}
        onChange={setAgain}
        onSubmit={onSubmit}
      />
      {value && !longEnough ? <Muted>{t.admPasswordRule(MIN_PASSWORD_LENGTH)}</Muted> : null}
    </>
  );
}
