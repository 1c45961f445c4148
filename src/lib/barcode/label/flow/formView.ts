/*
 * Derives from the label flow's state which errors and warnings apply, whether the form may be
 * sent, and whether a reading needs only confirming.
 */
import { checkLabelForm, type LabelCheck } from '../checks';
import type { LabelState } from './machine';
import { isCorrection, isForShelf } from './purpose';

/**
 * Without a reading there is no seen barcode, so a typed form cannot earn that warning.
 */
export function checkOf({ purpose, form, reading }: LabelState): LabelCheck {
  const { code } = purpose;
  return checkLabelForm(form, { code, barcodeSeen: reading?.barcodeSeen, nameOptional: isForShelf(purpose) });
}

export function canSend(state: LabelState): boolean {
  return checkOf(state).errors.length === 0 && (isForShelf(state.purpose) || state.purpose.code !== null);
}

/** A reading that raises no doubt is only confirmed, without the whole form. */
export function isCleanReading(state: LabelState): boolean {
  const { purpose, reading, correcting } = state;
  if (!reading || reading.per === 'serving' || correcting || isCorrection(purpose)) return false;
  // Warnings would not block sending, but here they are enough to bring up the whole form.
  const { errors, warnings } = checkOf(state);
  return errors.length === 0 && warnings.length === 0;
}
