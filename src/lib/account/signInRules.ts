/*
 * Cleans a typed code and picks the text for a failed sign-in step. The failure is reduced to a
 * reason, which is looked up among the texts of the request that failed.
 */
import type { StringTable } from '@/i18n/strings';
import { SignInError, type SignInReason } from '@/lib/cloud/account/auth';

export const CODE_LENGTH = 6;

type SignInRequest = 'send' | 'check' | 'create' | 'join';
type TextsByReason = Partial<Record<SignInReason, string>>;

/** The digits of a typed or pasted code, whatever stands between them. */
export function normalizeDraft(text: string): string {
  // Separators go before the cut, so "12-34-56" keeps all six digits.
  return text.replace(/\D/g, '').slice(0, CODE_LENGTH);
}

export function reasonOf(failure: unknown): SignInReason {
  return failure instanceof SignInError ? failure.reason : 'failed';
}

export function signInFailureText(t: StringTable, request: SignInRequest, failure: unknown): string {
  const ofRequest: Record<SignInRequest, TextsByReason> = {
    send: { wrong: t.signInEmailInvalid, busy: t.signInSendBusy },
    check: { wrong: t.signInWrong, spent: t.signInSpent, busy: t.signInBusy },
    create: { gone: t.signUpExpired, busy: t.signInBusy },
    join: { busy: t.signInSendBusy },
  };
  const texts: TextsByReason = { paused: t.signUpsPaused, offline: t.signInOffline, ...ofRequest[request] };
  // A reason without a text, such as 'wrong' for 'join', ends here.
  return texts[reasonOf(failure)] ?? t.signInFailed;
}
