/*
 * Asks a question with a cancel and a confirm button inside a `Dialog`. It only reports the
 * answer, and closing the dialog itself counts as cancelling.
 */
import { useT } from '@/i18n/useT';
import { Body } from '../text/Body';
import { Dialog } from './Dialog';
import { DialogButtons } from './DialogButtons';

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  body?: string;
  confirmLabel?: string;
  cancelLabel?: string;
  /**
   * Colours the confirm button; left out, it is `danger`, so a harmless question should pass
   * `primary`.
   */
  tone?: 'danger' | 'primary';
  onCancel: () => void;
  onConfirm: () => void;
  testID?: string;
}

/** Neither button hides it: that is up to the owner. */
export function ConfirmDialog({
  visible,
  title,
  body,
  confirmLabel,
  cancelLabel,
  tone = 'danger',
  onCancel,
  onConfirm,
  testID = 'confirm-dialog',
}: ConfirmDialogProps) {
  const t = useT();
  // The buttons' test IDs grow from the dialog's: by default `confirm-dialog-cancel` and
  // `confirm-dialog-confirm`.
  return (
    <Dialog visible={visible} title={title} onClose={onCancel} testID={testID}>
      {body ? <Body>{body}</Body> : null}
      <DialogButtons
        cancel={{ label: cancelLabel ?? t.cancel, onPress: onCancel, testID: `${testID}-cancel` }}
        confirm={{ label: confirmLabel ?? t.ok, variant: tone, onPress: onConfirm, testID: `${testID}-confirm` }}
      />
    </Dialog>
  );
}
