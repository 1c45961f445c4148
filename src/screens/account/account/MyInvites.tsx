/*
 * Shows how many invites are left, a form to send one and the list of those sent. All state and
 * calls live in useMyInvites; this card maps them to fields, buttons and banners. The form goes
 * away when none are left, but the list stays, so that open invites can still be resent or
 * withdrawn.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { looksLikeEmail } from '@/lib/values/text/email';
import { Button } from '@/ui/controls/Button';
import { EMAIL_ENTRY, Field } from '@/ui/controls/Field';
import { Banner } from '@/ui/notices/Banner';
import { Card } from '@/ui/page/Card';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { space } from '@/ui/theme/tokens';
import { InviteRow } from './InviteRow';
import { useMyInvites } from './useMyInvites';

export function MyInvites() {
  const t = useT();
  // busy is the name of the running action. For a resend it includes the email, which is how the
  // one row that should show a spinner is found.
  const { summary, busy, error, draft, sentTo, type, send, resend, withdraw } = useMyInvites();
  // Covers loading, a failed load and an account with no invites allowed: the card is left out
  // altogether. It has to come after the hooks, which must run on each render.
  if (!summary?.allowed) return null;

  // One action at a time: this locks the field, the send button and the buttons of all rows.
  const disabled = busy !== null;
  // Rows are keyed by email and usedAt together, because InviteRow allows for an empty email, and
  // several of those would share a key.
  return (
    <Card style={styles.card}>
      <View style={styles.intro}>
        <SectionLabel role="heading">{t.myInvitesTitle}</SectionLabel>
        <Body>{t.myInvitesLeft(summary.left, summary.allowed)}</Body>
        <Muted>{t.myInvitesHint}</Muted>
      </View>
      {error ? <Banner tone="danger">{error}</Banner> : null}
      {sentTo ? <Banner>{t.myInviteSent(sentTo)}</Banner> : null}
      {summary.left > 0 ? (
        <>
          <Field
            {...EMAIL_ENTRY}
            label={t.myInviteEmail}
            autoComplete="off"
            readOnly={disabled}
            value={draft}
            onChangeText={type}
            onSubmitEditing={send}
          />
          <Button
            label={t.myInviteSend}
            loading={busy === 'send'}
            disabled={disabled || !looksLikeEmail(draft)}
            onPress={send}
          />
        </>
      ) : null}
      {summary.invites.map((invite) => (
        <InviteRow
          key={`${invite.email} ${invite.usedAt}`}
          invite={invite}
          disabled={disabled}
          resending={busy === `again:${invite.email}`}
          onResend={() => resend(invite.email)}
          onWithdraw={() => withdraw(invite.email)}
        />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 14 },
  intro: { gap: space.xxs },
});
