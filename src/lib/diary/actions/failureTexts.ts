/*
 * Turns errors from logging, amending and revising into texts of the string table, with a general
 * text for errors it doesn't recognise.
 */
import type { StringTable } from '@/i18n/strings';
import { PhotoRejectedError } from '../photos/prepare';
import { LogRefusedError, ReviseError } from './errors';

/**
 * `as const` keeps the values as literal keys, so the compiler checks each lookup in `t`.
 */
const PHOTO_TEXTS = { tooSmall: 'photoTooSmall', unreadable: 'photoUnreadable', tooLarge: 'photoTooLarge' } as const;
const LOG_TEXTS = { tooSoon: 'logTooSoon', tooShort: 'logTooShort' } as const;
const REVISE_TEXTS = { tooShort: 'reviseTooShort', mealGone: 'reviseMealGone', noPhoto: 'reviseNoPhoto' } as const;

/** Why a photo or a description was not logged. */
export function logErrorText(t: StringTable, error: unknown, fallback = t.couldNotLogPhoto): string {
  if (error instanceof PhotoRejectedError) return t[PHOTO_TEXTS[error.reason]];
  return error instanceof LogRefusedError ? t[LOG_TEXTS[error.reason]] : fallback;
}

export function amendErrorText(t: StringTable, error: unknown): string {
  // The error for a note without effect is a plain `Error`, so its message is the one thing to
  // match. Rewording "changes nothing" there would silently turn this into the general text.
  return error instanceof Error && /changes nothing/i.test(error.message) ? t.amendNothing : t.amendFailed;
}

export function reviseErrorText(t: StringTable, error: unknown): string {
  return error instanceof ReviseError ? t[REVISE_TEXTS[error.reason]] : t.reviseFailed;
}
