/*
 * Draws the full-page notice that takes the app's place when launch can't go on as usual: a badge
 * with an icon, a heading, a muted explanation and, last, whatever the caller passes as children.
 * BootView supplies the texts and the button or spinner.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Muted } from '@/ui/text/Muted';
import { Title } from '@/ui/text/Title';
import { colors, radius, space } from '@/ui/theme/tokens';

interface BootNoticeProps {
  icon: IconName;
  title: string;
  body: string;
  /**
   * Changes only the colours of the badge and its icon, from olive to the danger pair; the texts
   * look the same.
   */
  danger?: boolean;
  children: ReactNode;
}

export function BootNotice({ icon, title, body, danger, children }: BootNoticeProps) {
  return (
    <View style={styles.page}>
      <View style={[styles.badge, danger && styles.dangerBadge]}>
        <Icon name={icon} size={30} color={danger ? colors.danger : colors.olive} />
      </View>
      <Title role="heading" style={styles.title}>
        {title}
      </Title>
      <Muted style={styles.body}>{body}</Muted>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.sm,
    padding: space.lg,
    backgroundColor: colors.paper,
  },
  badge: {
    width: 64,
    height: 64,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors.oliveSoft,
  },
  dangerBadge: { backgroundColor: colors.dangerSoft },
  title: { textAlign: 'center' },
  body: { maxWidth: 360, marginBottom: space.xs, textAlign: 'center' },
});
