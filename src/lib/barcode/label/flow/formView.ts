import { checkLabelForm, type LabelCheck } from '../checks';
import { isCorrection, isForShelf } from './errand';
import type { LabelState } from './machine';

export function checkOf({ errand, form, reading }: LabelState): LabelCheck {
  const { code } = errand;
  return checkLabelForm(form, { code, barcodeSeen: reading?.barcodeSeen, nameOptional: isForShelf(errand) });
}

export function canSend(state: LabelState): boolean {
  return checkOf(state).errors.length === 0 && (isForShelf(state.errand) || state.errand.code !== null);
}

/** A reading that raises no doubt is only confirmed, without the whole form. */
export function isCleanReading(state: LabelState): boolean {
  const { errand, reading, correcting } = state;
  if (!reading || reading.per === 'serving' || correcting || isCorrection(errand)) return false;
  const { errors, warnings } = checkOf(state);
  return errors.length === 0 && warnings.length === 0;
}
