/*
 * Shows one invite with its state and, while it is still open, the buttons to resend or withdraw
 * it. usedAt decides between the two forms: once it is set, the row says that the person joined
 * and has no buttons. The row keeps no state; its parent tells it what is running.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { MyInvites } from '@/lib/cloud/account/invites';
import { formatDateShort } from '@/lib/time/format';
import { Button } from '@/ui/controls/Button';
import { rowStyles } from '@/ui/rows/rowStyles';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';

interface InviteRowProps {
  invite: MyInvites['invites'][number];
  /**
   * True while any invite action runs, also one on another row. resending is about this row alone.
   */
  disabled: boolean;
  resending: boolean;
  onResend: () => void;
  onWithdraw: () => void;
}

export function InviteRow({ invite, disabled, resending, onResend, onWithdraw }: InviteRowProps) {
  const t = useT();
  const locale = useUiLocale();
  const { createdAt, usedAt } = invite;
  // An empty email falls back as well, which a nullish check would let through. The result also
  // names the group for screen readers, so it must not be blank.
  const email = invite.email || t.myInviteClosed;

  return (
    <View role="group" aria-label={email} style={[styles.row, rowStyles.ruled]}>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
        <Text style={styles.state}>
          {usedAt ? t.myInviteJoined : t.myInviteSentOn(formatDateShort(createdAt, locale))}
        </Text>
      </View>
      {usedAt ? null : (
        <View style={styles.buttons}>
          <Button
            label={t.myInviteResend}
            variant="secondary"
            size="sm"
            loading={resending}
            disabled={disabled}
            onPress={onResend}
          />
          <Button label={t.myInviteWithdraw} variant="ghost" size="sm" disabled={disabled} onPress={onWithdraw} />
        </View>
      )}
    </View>
  );
}

/**
 * Where the texts can't have 220 beside the buttons, the buttons wrap below instead of squeezing
 * the email.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: space.xs, paddingTop: 14 },
  texts: { flex: 1, minWidth: 220, gap: 1 },
  email: sans(16, 'semibold'),
  state: { ...sans(14), color: colors.muted },
  buttons: { flexDirection: 'row', gap: space.xs },
});
