import type { StringTable } from '@/i18n/strings';
import { useUndo } from '@/state/undo';

/** Says in the undo bar how a proposal went. There is nothing to undo. */
export function tell(message: string, t: StringTable): void {
  useUndo.getState().show(message, () => {}, t.ok);
}
