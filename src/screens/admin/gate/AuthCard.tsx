/*
 * Gives the sign-in forms a common frame: the app mark, a centred heading and an optional line of
 * text, with the caller's content underneath.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppMark } from '@/shell/AppMark';
import { Card } from '@/ui/page/Card';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { space, type } from '@/ui/theme/tokens';

interface AuthCardProps {
  title: string;
  /**
   * When missing or empty, its element isn't rendered at all, so it adds no extra gap below the
   * title.
   */
  body?: string;
  children: ReactNode;
}

export function AuthCard({ title, body, children }: AuthCardProps) {
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <AppMark size={56} />
        <Text role="heading" style={[type.headline, styles.centred]}>
          {title}
        </Text>
        {body ? <Muted style={styles.centred}>{body}</Muted> : null}
      </View>
      {children}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.md },
  head: { alignItems: 'center', gap: space.xs },
  centred: { textAlign: 'center' },
});
