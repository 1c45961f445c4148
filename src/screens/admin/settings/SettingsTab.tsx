/*
 * Stacks the settings of the admin area: the admins, the sign-up domains and, for anyone but the
 * owner, a section for changing their own password. A finished password change travels from
 * PasswordForm through OwnPassword up to onPassword, carrying the admin it returned.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { sans, space } from '@/ui/theme/tokens';
import { PasswordForm } from '../gate/PasswordForm';
import { FormDialog } from '../kit/FormDialog';
import { Section } from '../kit/Section';
import { AdminsTab } from './AdminsTab';
import { DomainsPanel } from './DomainsPanel';

interface SettingsTabProps {
  me: AdminUser;
  /**
   * Receives the admin as handed back by the form, and is not called when the form is cancelled.
   */
  onPassword: (admin: AdminUser) => void;
}

export function SettingsTab({ me, onPassword }: SettingsTabProps) {
  return (
    <View style={styles.tab}>
      <AdminsTab me={me} />
      <DomainsPanel />
      {me.owner ? null : <OwnPassword me={me} onPassword={onPassword} />}
    </View>
  );
}

/**
 * Keeps only whether its dialog is open; the form inside looks after its own input.
 */
function OwnPassword({ me, onPassword }: SettingsTabProps) {
  const t = useT();
  const [open, setOpen] = useState(false);
  const close = () => setOpen(false);

  // Closes the dialog before reporting upwards, so that what the parent then shows is not covered
  // by it.
  function finish(admin: AdminUser) {
    close();
    onPassword(admin);
  }

  return (
    <>
      <Section
        title={t.admChangePassword}
        aside={<Button size="sm" variant="secondary" label={t.admChangePassword} onPress={() => setOpen(true)} />}
      >
        <View>
          <Text style={sans(15, 'bold')}>{me.name}</Text>
          {me.email ? <Muted>{me.email}</Muted> : null}
        </View>
      </Section>
      <FormDialog visible={open} title={t.admChangePassword} onClose={close}>
        <PasswordForm onDone={finish} onCancel={close} />
      </FormDialog>
    </>
  );
}

const styles = StyleSheet.create({
  tab: { gap: space.xl },
});
