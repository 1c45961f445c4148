/*
 * Checks how a typed code is reduced to digits and which text a failed request shows. Expected
 * texts come from the string table, so rewording one breaks no test.
 */
import { expect, test } from 'vitest';
import { stringsFor } from '@/i18n/strings';
import { SignInError } from '@/lib/cloud/account/auth';
import { normalizeDraft, signInFailureText } from './signInRules';

const t = stringsFor('en');

test.each([
  ['123 456', '123456'],
  ['Your code: 12-34-56.', '123456'],
  ['12345678', '123456'],
  ['1a2', '12'],
])('the code in "%s" is %s', (text, code) => {
  expect(normalizeDraft(text)).toBe(code);
});

// The 'create' request has no text of its own for 'wrong', nor 'check' for 'gone', so both rows
// expect the general failure.
test.each([
  ['send', 'wrong', t.signInEmailInvalid],
  ['check', 'wrong', t.signInWrong],
  ['create', 'wrong', t.signInFailed],
  ['send', 'busy', t.signInSendBusy],
  ['check', 'busy', t.signInBusy],
  ['check', 'gone', t.signInFailed],
  ['create', 'gone', t.signUpExpired],
  ['join', 'paused', t.signUpsPaused],
  ['join', 'offline', t.signInOffline],
] as const)('a refusal is put in the words of its request: %s, %s', (request, reason, text) => {
  expect(signInFailureText(t, request, new SignInError(reason, 'refused'))).toBe(text);
});

test('a failure on the device is not blamed on the code', () => {
  expect(signInFailureText(t, 'check', new Error('disk full'))).toBe(t.signInFailed);
});
