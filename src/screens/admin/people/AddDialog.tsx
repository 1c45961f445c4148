/*
 * Shows the dialog that adds a person, either by an invite or by creating them directly.
 * `useAddPerson` holds the fields, the sending and the outcome, while this component chooses
 * fields and wording by `form.way`. Once there is a result, its message takes the place of the
 * whole form.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Button } from '@/ui/controls/Button';
import { EMAIL_ENTRY, Field } from '@/ui/controls/Field';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { space, type } from '@/ui/theme/tokens';
import { FormButtons, FormDialog } from '../kit/FormDialog';
import { Segmented } from '../kit/Segmented';
import { ADD_WAYS, useAddPerson } from './useAddPerson';

interface AddDialogProps {
  visible: boolean;
  onClose: () => void;
}

export function AddDialog({ visible, onClose }: AddDialogProps) {
  const t = useT();
  // The form lives here and not inside the dialog, so it outlasts a closing and has to be reset.
  const form = useAddPerson();
  // Both versions of the dialog share these props. The reset waits for `onClosed` instead of
  // `onClose`, so that the content does not change while the dialog is still disappearing.
  const dialog = { visible, title: t.admAddPerson, onClose, onClosed: form.reset };
  // An invite asks for an email and a language and shows a hint; the other way asks for a name and
  // an email.
  const inviting = form.way === 'invite';

  // The only button left closes the dialog, and its `onClosed` then resets the form.
  if (form.result) {
    const done = (
      <FormButtons>
        <Button label={t.done} onPress={onClose} />
      </FormButtons>
    );
    return (
      <FormDialog {...dialog} footer={done}>
        <Body role="status">{form.result}</Body>
      </FormDialog>
    );
  }

  return (
    <FormDialog
      {...dialog}
      primaryLabel={inviting ? t.admInviteSend : t.adminCreate}
      onPrimary={form.submit}
      busy={form.busy}
      disabled={!form.ready}
      error={form.error}
    >
      <Segmented
        quiet
        options={ADD_WAYS.map((key) => ({ key, label: t.admAddWays[key] }))}
        value={form.way}
        onChange={form.chooseWay}
      />
      {inviting ? (
        <Muted>{t.admInviteHint}</Muted>
      ) : (
        <Field label={t.adminName} value={form.name} onChangeText={form.setName} autoCapitalize="words" />
      )}
      <Field
        {...EMAIL_ENTRY}
        label={inviting ? t.admInviteEmail : t.adminEmail}
        value={form.email}
        onChangeText={form.setEmail}
        onSubmitEditing={form.submit}
      />
      {inviting ? (
        <View style={styles.language}>
          <Text style={type.label}>{t.admInviteLang}</Text>
          <Segmented
            small
            label={t.admInviteLang}
            options={[
              { key: 'en', label: t.english },
              { key: 'el', label: t.greek },
            ]}
            value={form.lang}
            onChange={form.setLang}
          />
        </View>
      ) : null}
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  language: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.sm },
});
