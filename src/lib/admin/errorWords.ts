import type { StringTable } from '@/i18n/strings';
import { messageOf } from '../values/failure';

/** The message of a read that was refused because the admin's session has ended. */
export const LOCKED = 'locked';

const WITH_STATUS = /^(load|act):(\d{3})$/;

interface Explanation {
  text: string;
  /** The service's or the platform's own message, which is not in the interface language. */
  details?: string;
}

export function explainFailure(failure: unknown, t: StringTable): Explanation {
  const message = messageOf(failure, String(failure));
  if (message === LOCKED) return { text: t.admSessionEnded };
  const [, word, status] = WITH_STATUS.exec(message) ?? [];
  if (!status) return { text: t.admActionRefused, details: message };
  return { text: word === 'load' ? t.admLoadFailed(status) : t.admActionFailed(status) };
}
