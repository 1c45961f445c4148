/*
 * Shows who is signed in, with avatar, name, email and the time of the last sync. The user is
 * passed in, while the sync time comes from the account store, so the row follows a new sync
 * without its parent's help.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { User } from '@/lib/cloud/user';
import { formatDateAndTime } from '@/lib/time/format';
import { useAccount } from '@/state/account';
import { IconButton } from '@/ui/controls/IconButton';
import { Avatar } from '@/ui/figures/Avatar';
import { Text } from '@/ui/text/Text';
import { colors, sans, serif, space } from '@/ui/theme/tokens';

interface WhoRowProps {
  user: User;
  /**
   * Left out while the name is being edited, which removes the pencil.
   */
  onRename?: () => void;
}

export function WhoRow({ user, onRename }: WhoRowProps) {
  const t = useT();
  const locale = useUiLocale();
  // Without a time, the row says that nothing has been synced yet.
  const lastSyncAt = useAccount((account) => account.lastSyncAt);
  return (
    <View style={styles.row}>
      <Avatar name={user.name} size={48} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
        {user.email ? (
          <Text selectable style={styles.email}>
            {user.email}
          </Text>
        ) : null}
        <Text style={styles.sync}>
          {lastSyncAt ? t.lastSync(formatDateAndTime(lastSyncAt, locale)) : t.neverSynced}
        </Text>
      </View>
      {onRename ? <IconButton name="pencil" size={18} accessibilityLabel={t.accountRename} onPress={onRename} /> : null}
    </View>
  );
}

/**
 * The texts take the width between avatar and pencil, so a long name is cut to its one line and
 * doesn't push the pencil out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  texts: { flex: 1, gap: 1 },
  name: serif(18),
  email: { ...sans(14), color: colors.inkSoft },
  sync: { ...sans(13), color: colors.muted },
});
