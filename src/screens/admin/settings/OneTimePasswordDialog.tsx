/*
 * Shows a temporary password, as text that can be selected, together with the email it belongs to.
 * The shown prop both opens the dialog and carries its content. The parent owns that value and has
 * to set it to null in onClose for the dialog to go away.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import { FormButtons, FormDialog } from '../kit/FormDialog';

export interface OneTimePassword {
  email: string;
  password: string;
}

interface OneTimePasswordDialogProps {
  shown: OneTimePassword | null;
  onClose: () => void;
}

/** It goes without fading, so that nothing holds the password once it is closed. */
export function OneTimePasswordDialog({ shown, onClose }: OneTimePasswordDialogProps) {
  const t = useT();
  // Opening and closing happen by mounting and unmounting, which is why visible is simply on
  // below.
  if (!shown) return null;

  // There is nothing to submit, so a single button that closes takes the place of the form's own.
  const footer = (
    <FormButtons>
      <Button label={t.done} onPress={onClose} />
    </FormButtons>
  );
  return (
    <FormDialog visible title={t.admTempPassword} onClose={onClose} footer={footer}>
      <Text selectable style={styles.password}>
        {shown.password}
      </Text>
      <Muted>{t.admTempPasswordFor(shown.email)}</Muted>
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  password: {
    ...sans(22, 'bold'),
    letterSpacing: 1.5,
    textAlign: 'center',
    paddingVertical: space.md,
    borderRadius: radius.sm,
    backgroundColor: colors.paperSunken,
  },
});
