import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { User } from '@/lib/cloud/user';
import { useAccount } from '@/state/account';
import { IconButton } from '@/ui/controls/IconButton';
import { Avatar } from '@/ui/figures/Avatar';
import { Headline } from '@/ui/text/Headline';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

interface WhoRowProps {
  user: User;
  onRename?: () => void;
}

export function WhoRow({ user, onRename }: WhoRowProps) {
  const t = useT();
  const lastSyncAt = useAccount((account) => account.lastSyncAt);
  return (
    <View style={styles.row}>
      <Avatar name={user.name} size={52} />
      <View style={styles.texts}>
        <Headline numberOfLines={1}>{user.name}</Headline>
        {user.email ? (
          <Text selectable style={styles.email}>
            {user.email}
          </Text>
        ) : null}
        <Text style={styles.sync}>
          {lastSyncAt ? t.lastSync(new Date(lastSyncAt).toLocaleString()) : t.neverSynced}
        </Text>
      </View>
      {onRename ? <IconButton name="pencil" size={18} accessibilityLabel={t.accountRename} onPress={onRename} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  texts: { flex: 1, gap: 1 },
  email: { ...sans(15), color: colors.inkSoft },
  sync: { ...sans(13), color: colors.muted },
});
