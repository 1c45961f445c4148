import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useAccount } from '@/state/account';
import { Touchable } from '@/ui/controls/Touchable';
import { caps } from '@/ui/text/caps';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, serif, space } from '@/ui/theme/tokens';
import { hrefOf } from '../navigation/path';

export function SidebarAccount() {
  const t = useT();
  const user = useAccount((account) => account.user);
  if (!user) return null;

  const [initial = '·'] = user.name.trim();
  return (
    <Touchable aria-label={t.account} onPress={() => router.push(hrefOf('/account'))} style={styles.account}>
      <View style={styles.avatar}>
        <Text style={styles.initial}>{caps(initial)}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
        <Text style={styles.hint}>{t.account}</Text>
      </View>
    </Touchable>
  );
}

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
  avatar: {
    width: 38,
    height: 38,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveFill,
  },
  initial: { ...serif(17), color: colors.onAccent },
  texts: { flex: 1 },
  name: sans(15, 'semibold'),
  hint: { ...sans(13), color: colors.muted },
});
