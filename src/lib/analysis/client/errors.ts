import { isRecord } from '@/lib/values/json';
import type { ReadingsRefusal } from '../reply';

/** The service was not reached or did not finish, so the same request may well succeed later. */
export class AnalyzeUnavailableError extends Error {
  override name = 'AnalyzeUnavailableError';
}

export class ReadingsUsedUpError extends Error {
  override name = 'ReadingsUsedUpError';
  readonly reason: ReadingsRefusal['reason'];
  /** Empty when the service did not say. */
  readonly resetsAt: string;

  constructor(reason: ReadingsRefusal['reason'], resetsAt: string) {
    super('Today’s AI readings are used up');
    this.reason = reason;
    this.resetsAt = resetsAt;
  }
}

// Both go by the name, which an error keeps when it has lost its class on the way.

export function isAnalyzeUnavailable(error: unknown): error is AnalyzeUnavailableError {
  return isRecord(error) && error.name === 'AnalyzeUnavailableError';
}

export function isReadingsUsedUp(error: unknown): error is ReadingsUsedUpError {
  return isRecord(error) && error.name === 'ReadingsUsedUpError';
}
