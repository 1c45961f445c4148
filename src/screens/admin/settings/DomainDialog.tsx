/*
 * A form for a new sign-up domain or for the invites of an existing one. The parent owns the
 * draft: each edit goes up as a changed copy through onChange and comes back as a prop. For an
 * existing domain the name becomes the title and has no field, so only the invites can change.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { Field } from '@/ui/controls/Field';
import { FormDialog } from '../kit/FormDialog';

/**
 * Typed invites are cut to this length after everything but digits is dropped, so "12a345" becomes
 * "123" and the highest possible entry is 999.
 */
const MOST_DIGITS = 3;

export interface DomainDraft {
  domain: string;
  /**
   * Kept as text so that the field can be empty during typing. It becomes a number only on submit.
   */
  invites: string;
  isNew: boolean;
}

interface DomainDialogProps {
  visible: boolean;
  draft: DomainDraft;
  busy: boolean;
  error: unknown;
  onChange: (draft: DomainDraft) => void;
  onSave: (domain: string, invitesPerPerson: number) => void;
  onClose: () => void;
}

export function DomainDialog({ draft, onChange, onSave, ...dialog }: DomainDialogProps) {
  const t = useT();
  const domain = draft.domain.trim();

  function submit() {
    // The domain is checked here too, since both fields can submit without the button. Invites
    // left empty are saved as 0, because Number turns an empty string into 0.
    if (domain) onSave(domain, Number(draft.invites));
  }

  return (
    <FormDialog
      {...dialog}
      title={draft.isNew ? t.admDomainAdd : domain}
      primaryLabel={draft.isNew ? t.admDomainAdd : t.save}
      onPrimary={submit}
      disabled={!domain}
    >
      {draft.isNew ? (
        <Field
          label={t.admDomainField}
          value={draft.domain}
          onChangeText={(text) => onChange({ ...draft, domain: text })}
          onSubmitEditing={submit}
          inputMode="url"
          autoCapitalize="none"
          autoCorrect={false}
          autoFocus
        />
      ) : null}
      <Field
        label={t.admDomainInvites}
        value={draft.invites}
        onChangeText={(text) => onChange({ ...draft, invites: text.replace(/\D/g, '').slice(0, MOST_DIGITS) })}
        onSubmitEditing={submit}
        inputMode="numeric"
        style={styles.invites}
      />
    </FormDialog>
  );
}

const styles = StyleSheet.create({
  invites: { width: 200 },
});
