import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { space } from '@/ui/theme/tokens';
import { ErrorNote } from './ErrorNote';

interface FormDialogProps {
  visible: boolean;
  title: string;
  onClose: () => void;
  /** The moment to open another dialog. */
  onClosed?: () => void;
  primaryLabel?: string;
  onPrimary?: () => void;
  busy?: boolean;
  /** Concerns only the primary button. */
  disabled?: boolean;
  error?: unknown;
  /** In place of the two buttons; null for none at all. */
  footer?: ReactNode;
  children?: ReactNode;
}

export function FormDialog(props: FormDialogProps) {
  const { primaryLabel, onPrimary, busy, disabled, error, footer, children, ...dialog } = props;
  const t = useT();
  const buttons =
    primaryLabel && onPrimary ? (
      <FormButtons>
        <Button label={primaryLabel} onPress={() => onPrimary()} loading={busy} disabled={disabled} />
        <Button label={t.cancel} onPress={dialog.onClose} variant="ghost" />
      </FormButtons>
    ) : null;

  return (
    <Dialog size="sheet" {...dialog}>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.scroller} contentContainerStyle={styles.body}>
        <ErrorNote error={error} />
        {children}
      </ScrollView>
      {'footer' in props ? footer : buttons}
    </Dialog>
  );
}

export function FormButtons({ children }: { children: ReactNode }) {
  return <View style={styles.buttons}>{children}</View>;
}

const styles = StyleSheet.create({
  // The scroller reaches past its content, or it would clip the focus ring of a field.
  scroller: { margin: -space.xxs },
  body: { gap: space.sm, padding: space.xxs },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: space.xs },
});
