import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '../controls/Button';
import { Body } from '../text/Body';
import { space } from '../theme/tokens';
import { Dialog } from './Dialog';

interface ConfirmDialogProps {
  visible: boolean;
  title: string;
  body?: string;
  confirmLabel?: string;
  cancelLabel?: string;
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
  return (
    <Dialog visible={visible} title={title} onClose={onCancel} testID={testID}>
      {body ? <Body>{body}</Body> : null}
      <View style={styles.buttons}>
        <Button
          label={cancelLabel ?? t.cancel}
          variant="secondary"
          onPress={onCancel}
          style={styles.button}
          testID={`${testID}-cancel`}
        />
        <Button
          label={confirmLabel ?? t.ok}
          variant={tone}
          onPress={onConfirm}
          style={styles.button}
          testID={`${testID}-confirm`}
        />
      </View>
    </Dialog>
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: 10, marginTop: space.xxs },
  // Half a phone's width leaves a long Greek word no room for the usual padding.
  button: { flex: 1, paddingHorizontal: space.xs },
});
