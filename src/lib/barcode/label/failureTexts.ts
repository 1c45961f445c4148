import type { StringTable } from '@/i18n/strings';
import { ownValue } from '@/lib/values/records';
import { ProposalRequestError } from '../proposals/request';
import { LabelRefusedError } from './labelClient';

const TOO_MANY_REQUESTS = 429;

/** Why a reading or a proposal failed: the checks that refused it, the day's limit, or else the fallback. */
export function labelFailureText(t: StringTable, failure: unknown, fallback: string): string {
  if (failure instanceof LabelRefusedError && failure.errors.length > 0) {
    return failure.errors.map((code) => ownValue(t.labelErrors, code) ?? code).join(' ');
  }
  const isRefusal = failure instanceof LabelRefusedError || failure instanceof ProposalRequestError;
  return isRefusal && failure.status === TOO_MANY_REQUESTS ? t.labelTooMany : fallback;
}
