/*
 * Shows the user's avatar and name as a button that opens the account screen, or nothing while the
 * account state holds no user.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useAccount } from '@/state/account';
import { Touchable } from '@/ui/controls/Touchable';
import { Avatar } from '@/ui/figures/Avatar';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';

export function SidebarAccount() {
  const t = useT();
  const user = useAccount((account) => account.user);
  // This return has to stay below the hooks, so that their order is the same with and without a
  // user.
  if (!user) return null;

  return (
    <Touchable aria-label={t.account} onPress={() => router.push('/account')} style={styles.account}>
      <Avatar name={user.name} size={38} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
        <Text style={styles.hint}>{t.account}</Text>
      </View>
    </Touchable>
  );
}

/**
 * The shared raised style is spread first, so the keys after it win. The texts take the remaining
 * width, which cuts a long name to one line.
 */
const styles = StyleSheet.create({
  account: {
    ...raised,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    marginTop: space.xs,
    padding: 10,
    borderRadius: radius.md,
    backgroundColor: colors.paper,
  },
  texts: { flex: 1 },
  name: sans(15, 'semibold'),
  hint: { ...sans(13), color: colors.muted },
});
