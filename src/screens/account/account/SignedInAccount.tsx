/*
 * Shows the signed-in person's account: who they are, signing out, their invites, and links to
 * export or delete their data. useAccountActions holds the state and runs the work, and this
 * component connects it to the buttons and dialogs. Signing out and exporting first try to send
 * what is unsent and ask only if something is left, while a deletion asks each time.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { User } from '@/lib/cloud/user';
import { Button } from '@/ui/controls/Button';
import { ConfirmDialog } from '@/ui/dialog/ConfirmDialog';
import { Banner } from '@/ui/notices/Banner';
import { Card } from '@/ui/page/Card';
import { space } from '@/ui/theme/tokens';
import { UnsentDialog } from '../UnsentDialog';
import { FooterLink } from './FooterLink';
import { MyInvites } from './MyInvites';
import { RenameEditor } from './RenameEditor';
import { useAccountActions } from './useAccountActions';
import { WhoRow } from './WhoRow';

interface SignedInAccountProps {
  user: User;
}

export function SignedInAccount({ user }: SignedInAccountProps) {
  const t = useT();
  // Called once here and shared: RenameEditor gets the same object, so the pencil, the editor and
  // the buttons agree on the draft and on what is running.
  const actions = useAccountActions(user);
  // confirming names a single step, so at most one of the three dialogs is open.
  const { busy, error, nameDraft, confirming, setNameDraft, setConfirming } = actions;
  // Blocks signing out, exporting and deleting while any action runs, a rename included.
  const disabled = busy !== null;

  // The pencil goes away while a draft is open; pressing it again would replace the typed text
  // with the old name. The dialogs stay mounted and are told whether to be visible.
  return (
    <>
      <Card style={styles.card}>
        <WhoRow user={user} onRename={nameDraft === null ? () => setNameDraft(user.name) : undefined} />
        <RenameEditor {...actions} />
        {error ? <Banner tone="danger">{error}</Banner> : null}
        <Button
          label={t.signOut}
          variant="secondary"
          loading={busy === 'signOut'}
          disabled={disabled}
          onPress={() => actions.onceSent('signOut')}
        />
      </Card>
      <MyInvites />
      <View style={styles.footer}>
        <FooterLink
          icon="download-outline"
          label={busy === 'export' ? t.exporting : t.accountExport}
          disabled={disabled}
          onPress={() => actions.onceSent('export')}
        />
        <FooterLink
          icon="trash-outline"
          label={t.accountDelete}
          danger
          disabled={disabled}
          onPress={() => setConfirming('delete')}
        />
      </View>
      {(['signOut', 'export'] as const).map((step) => (
        <UnsentDialog
          key={step}
          step={step}
          visible={confirming === step}
          unsent={actions.unsent}
          onCancel={() => setConfirming(null)}
          onConfirm={() => actions.anyway(step)}
        />
      ))}
      <ConfirmDialog
        visible={confirming === 'delete'}
        title={t.accountDelete}
        body={t.accountDeleteBody}
        confirmLabel={t.delete}
        onCancel={() => setConfirming(null)}
        onConfirm={actions.deleteData}
      />
    </>
  );
}

/**
 * The links wrap onto a second line where they don't fit side by side, as with long translations.
 */
const styles = StyleSheet.create({
  card: { gap: space.md },
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: space.lg, rowGap: space.xs },
});
