/*
 * Holds the whole state of signing in and moves it from 'email' to 'code', and for a new person on
 * to 'name'. Each request runs through the one `attempt`, so its busy state and error are shared
 * by the steps. A reply with a user goes straight to `enterApp`; one with `signup` leaves a ticket
 * that `create` needs later.
 */
import { useState } from 'react';
import { useT, useUiLocale } from '@/i18n/useT';
import { CODE_LENGTH, normalizeDraft, reasonOf, signInFailureText } from '@/lib/account/signInRules';
import { requestSignInCode, signInWithEmailCode, signUpWithName } from '@/lib/cloud/account/auth';
import { MINUTE_MS } from '@/lib/time/instant';
import { looksLikeEmail } from '@/lib/values/text/email';
import { useAttempt } from '@/ui/controls/useAttempt';
import { useEnterApp } from './useEnterApp';
import { useShake } from './useShake';

const RESEND_WAIT_MS = MINUTE_MS;

export type SignIn = ReturnType<typeof useSignIn>;

export function useSignIn() {
  const t = useT();
  const locale = useUiLocale();
  const attempt = useAttempt<'send' | 'check' | 'create'>();
  // Someone who declines the wipe lands back on the email step.
  const { enterApp, wipeQuestion } = useEnterApp(startOver);
  const shake = useShake();
  const [step, setStep] = useState<'email' | 'code' | 'name'>('email');
  const [email, setEmail] = useState('');
  const [code, setCode] = useState('');
  const [ticket, setTicket] = useState('');
  const [resendAt, setResendAt] = useState(0);
  const address = email.trim();

  function typeEmail(text: string) {
    setEmail(text);
    attempt.setError(null);
  }

  // Also serves the resend link. The old code is cleared and the wait starts only after the
  // request has succeeded, so a failed one can be repeated at once.
  function sendCode() {
    if (!looksLikeEmail(address)) return attempt.setError(t.signInEmailInvalid);
    async function send() {
      await requestSignInCode(address, locale);
      setCode('');
      setResendAt(Date.now() + RESEND_WAIT_MS);
      setStep('code');
    }
    void attempt.run('send', send, (failure) => signInFailureText(t, 'send', failure));
  }

  function typeCode(text: string) {
    const digits = normalizeDraft(text);
    setCode(digits);
    attempt.setError(null);
    // The digits are passed on directly, because `code` still holds the old text until the next
    // render.
    if (digits.length === CODE_LENGTH) submit(digits);
  }

  function submit(digits: string) {
    if (digits.length < CODE_LENGTH) {
      shake.start();
      return attempt.setError(t.signInInvalid);
    }
    async function check() {
      const reply = await signInWithEmailCode(address, digits);
      if (!('signup' in reply)) return enterApp(reply);
      setTicket(reply.signup);
      setStep('name');
    }
    // A refused code is cleared so that a new one can be typed. The shake is left out for
    // 'paused'.
    void attempt.run('check', check, (failure) => {
      if (reasonOf(failure) !== 'paused') shake.start();
      setCode('');
      return signInFailureText(t, 'check', failure);
    });
  }

  function create(name: string) {
    const signUp = async () => enterApp(await signUpWithName(ticket, name));
    void attempt.run('create', signUp, (failure) => {
      // `startOver` clears the error, so it has to run before the message is returned; that way
      // the text still shows on the email step.
      if (reasonOf(failure) === 'gone') startOver();
      return signInFailureText(t, 'create', failure);
    });
  }

  // `email` is kept, so the address can be corrected rather than typed again.
  function startOver() {
    setStep('email');
    attempt.setError(null);
  }

  const state = { step, email, address, code, resendAt, attempt, wipeQuestion, shakeOffset: shake.offset };
  return { ...state, typeEmail, sendCode, typeCode, submit, create, startOver };
}
