/*
 * Lists the sign-up domains and lets an admin add, edit and remove them. Saving and removing both
 * go through change, which writes the reply into the query cache, and the table draws from that
 * cache. One dialog serves adding and editing, told apart by the draft that open receives. The
 * dialog and the panel share one error, shown in whichever of them is in front.
 */
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { adminListDomains, adminRemoveDomain, adminSaveDomain, DOMAINS_KEY } from '@/lib/admin/accounts/domains';
import type { DomainList, SignUpDomain } from '@/lib/admin/accounts/wire';
import { Button } from '@/ui/controls/Button';
import { Muted } from '@/ui/text/Muted';
import { ErrorNote } from '../kit/ErrorNote';
import { Section } from '../kit/Section';
import type { RowAction } from '../kit/table/RowActions';
import { useAdminAction } from '../kit/useAdminAction';
import { DomainDialog, type DomainDraft } from './DomainDialog';
import { DomainsTable } from './DomainsTable';

/**
 * Can be reused for each addition because edits replace the draft with a copy and leave this
 * object untouched.
 */
const NEW_DOMAIN: DomainDraft = { domain: '', invites: '0', isNew: true };

export function DomainsPanel() {
  const t = useT();
  const queryClient = useQueryClient();
  const list = useQuery({ queryKey: DOMAINS_KEY, queryFn: adminListDomains });
  const { busy, error, clearError, run } = useAdminAction();
  const [editing, setEditing] = useState(false);
  const [draft, setDraft] = useState(NEW_DOMAIN);

  /** All changes run under one key, and so one at a time. Each is answered with the whole list. */
  function change(request: () => Promise<DomainList>): Promise<boolean> {
    // The cache is written only after the request has succeeded, so a failure leaves the shown
    // list as it was. The table then updates without fetching the list again.
    return run('change', async () => queryClient.setQueryData(DOMAINS_KEY, await request()));
  }

  // The error goes first, so that a failed removal from the table does not appear in the dialog as
  // if saving had failed.
  function open(start: DomainDraft) {
    clearError();
    setDraft(start);
    setEditing(true);
  }

  // Clears the error as well, or a failed save would move from the dialog to the panel once
  // editing ends.
  function close() {
    clearError();
    setEditing(false);
  }

  async function save(domain: string, invitesPerPerson: number) {
    // After a failure the dialog stays open with the draft and the error, ready for another try.
    if (await change(() => adminSaveDomain(domain, invitesPerPerson))) close();
  }

  function actionsOf({ domain, invitesPerPerson }: SignUpDomain): RowAction[] {
    // Any change in progress disables the actions of every row, not just those of the domain
    // concerned.
    const disabled = busy !== null;
    // The number becomes text for the input field, and isNew: false hides the domain field.
    const edit = () => open({ domain, invites: String(invitesPerPerson), isNew: false });
    return [
      { key: 'edit', icon: 'create-outline', label: t.admDomainEdit, disabled, onPress: edit },
      {
        key: 'remove',
        icon: 'trash-outline',
        label: t.admDomainRemove,
        danger: true,
        disabled,
        confirm: { title: t.admDomainRemove, body: t.admDomainRemoveBody(domain) },
        // The boolean from change is not needed here, since no dialog waits to be closed.
        onPress: () => change(() => adminRemoveDomain(domain)),
      },
    ];
  }

  return (
    <Section
      title={t.admDomainsTitle}
      aside={<Button size="sm" label={t.admDomainAdd} onPress={() => open(NEW_DOMAIN)} />}
    >
      <Muted>{t.admDomainsHint}</Muted>
      {editing ? null : <ErrorNote error={error ?? list.error} />}
      {list.data ? <DomainsTable domains={list.data.domains} actionsOf={actionsOf} /> : null}
      <DomainDialog
        visible={editing}
        draft={draft}
        busy={busy !== null}
        error={error}
        onChange={setDraft}
        onSave={save}
        onClose={close}
      />
    </Section>
  );
}
