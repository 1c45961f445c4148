/*
 * Shows the account part of the settings in one of two forms, chosen by `user`. Null gives a
 * titled section with a note and a button to the sign-in screen; a user gives one pressable row
 * that opens the account screen. It keeps no state of its own, so signing in or out changes it
 * through the prop alone.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { User } from '@/lib/cloud/user';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Avatar } from '@/ui/figures/Avatar';
import { Icon } from '@/ui/icon/Icon';
import { Group } from '@/ui/page/Group';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, serif } from '@/ui/theme/tokens';
import { Section } from './Section';

interface AccountSectionProps {
  user: User | null;
}

export function AccountSection({ user }: AccountSectionProps) {
  const t = useT();

  if (!user) {
    return (
      <Section title={t.account}>
        <Group>
          <Muted>{t.deviceOnly}</Muted>
          <Button label={t.signIn} variant="secondary" onPress={() => router.push('/sign-in')} />
        </Group>
      </Section>
    );
  }
  // This form has no `Section` heading, so the row carries the same title as its accessible label.
  return (
    <Touchable aria-label={t.account} onPress={() => router.push('/account')} style={styles.row}>
      <Avatar name={user.name} size={48} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {user.name}
        </Text>
        <Text style={styles.hint}>{t.accountRowHint}</Text>
      </View>
      <Icon name="chevron-forward" size={18} color={colors.muted} />
    </Touchable>
  );
}

/**
 * `texts` takes all the width between avatar and chevron, so a long name is cut there.
 */
const styles = StyleSheet.create({
  row: { ...raised, flexDirection: 'row', alignItems: 'center', gap: 14, padding: 16, borderRadius: radius.md },
  texts: { flex: 1 },
  name: serif(20),
  hint: { ...sans(14), color: colors.muted },
});
