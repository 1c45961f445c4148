/*
 * Lets an admin change a person's email, trust and active state, or delete them. What is shown
 * comes from `person`, and each change goes out through `access`, whose `busy` and `error` come
 * back to the controls. Only the draft of the email and the open delete question are kept here;
 * whether the email dialog is open belongs to `access`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { PersonFacts } from '@/lib/admin/people/wire';
import { looksLikeEmail } from '@/lib/values/text/email';
import { Button } from '@/ui/controls/Button';
import { EMAIL_ENTRY, Field } from '@/ui/controls/Field';
import { Switch } from '@/ui/controls/Switch';
import { ConfirmDialog } from '@/ui/dialog/ConfirmDialog';
import { Text } from '@/ui/text/Text';
import { colors, layout, rule, sans, space } from '@/ui/theme/tokens';
import { FormButtons, FormDialog } from '../../kit/FormDialog';
import { Section } from '../../kit/Section';
import type { AccessActions } from './useAccessActions';

interface PersonAccessProps {
  person: PersonFacts;
  access: AccessActions;
}

export function PersonAccess({ person, access }: PersonAccessProps) {
  const t = useT();
  const [email, setEmail] = useState('');
  const [askingToDelete, setAskingToDelete] = useState(false);
  // The stored value need not be a real address. If it does not look like one, a notice in the
  // danger colour stands in its place.
  const hasEmail = looksLikeEmail(person.email);
  // Only a blank draft is turned down here: three spaces trim to '' and keep the save button
  // disabled. The form of the address is not checked.
  const emailTyped = email.trim() !== '';

  // The draft is filled from the person at each opening, so one that was abandoned earlier does
  // not return.
  function editEmail(): void {
    setEmail(person.email);
    access.showEmailDialog(true);
  }

  // The keyboard's submit key calls this directly, past the disabled state of the save button, so
  // both conditions are checked again. Without them a blank draft or a second save could go out.
  function saveEmail(): void {
    if (emailTyped && !access.busy) void access.saveEmail(email);
  }

  // The question closes at once and does not wait for the deletion to end.
  function confirmDelete(): void {
    setAskingToDelete(false);
    void access.remove();
  }

  // The switch and the button send the wanted state, not a toggle: for a trusted person the call
  // is `setTrusted(false)`. The switch has no state of its own and follows `person.trusted`, so it
  // moves when the person's data changes.
  return (
    <Section title={t.admAccess}>
      <View style={styles.row}>
        <Text selectable style={[styles.email, !hasEmail && styles.missing]}>
          {hasEmail ? person.email : t.adminNoEmail}
        </Text>
        <Button label={t.adminChangeEmail} size="sm" variant="ghost" onPress={editEmail} />
      </View>
      <View style={styles.row}>
        <View style={styles.trust}>
          <Text style={styles.title}>{t.admTrusted}</Text>
          <Text style={styles.hint}>{t.admTrustedHint}</Text>
        </View>
        <Switch
          label={t.admTrusted}
          on={person.trusted}
          disabled={access.busy}
          onToggle={() => access.setTrusted(!person.trusted)}
        />
      </View>
      <FormButtons>
        <Button
          label={person.inactive ? t.adminReactivate : t.adminInactivate}
          size="sm"
          variant="secondary"
          loading={access.busy}
          onPress={() => access.setInactive(!person.inactive)}
        />
        <Button label={t.delete} size="sm" variant="danger" onPress={() => setAskingToDelete(true)} />
      </FormButtons>

      <FormDialog
        visible={access.editingEmail}
        title={t.adminChangeEmail}
        onClose={() => access.showEmailDialog(false)}
        primaryLabel={t.adminSaveEmail}
        onPrimary={saveEmail}
        busy={access.busy}
        disabled={!emailTyped}
        error={access.error}
      >
        <Field
          {...EMAIL_ENTRY}
          label={t.adminEmail}
          value={email}
          onChangeText={setEmail}
          onSubmitEditing={saveEmail}
          autoFocus
        />
      </FormDialog>
      <ConfirmDialog
        visible={askingToDelete}
        title={t.delete}
        body={t.adminDeleteBody(person.name)}
        confirmLabel={t.delete}
        onCancel={() => setAskingToDelete(false)}
        onConfirm={confirmDelete}
      />
    </Section>
  );
}

const styles = StyleSheet.create({
  row: {
    ...rule,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
    paddingBottom: space.sm,
  },
  email: { ...sans(15), flex: 1, minWidth: 0 },
  missing: { color: colors.danger },
  trust: { flex: 1, maxWidth: layout.readable, gap: 2 },
  title: sans(15, 'semibold'),
  hint: { ...sans(13), lineHeight: 19, color: colors.muted },
});
