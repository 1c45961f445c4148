/*
 * Draws a coloured strip with an icon, a message and at most one button. The tone picks the
 * ground, the accent colour, the icon and the role together from one table, so the four cannot get
 * out of step. The message takes the width that the icon and the button leave.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextButton } from '../controls/TextButton';
import { Icon } from '../icon/Icon';
import { Text } from '../text/Text';
import { colors, radius, sans, space } from '../theme/tokens';
import type { Action } from './action';

/**
 * By ARIA convention an alert interrupts a screen reader, while a status waits its turn.
 */
const TONES = {
  info: { ground: colors.oliveSoft, color: colors.oliveMid, icon: 'information-circle-outline', role: 'status' },
  warning: { ground: colors.goldSoft, color: colors.gold, icon: 'alert-circle-outline', role: 'status' },
  danger: { ground: colors.dangerSoft, color: colors.danger, icon: 'close-circle-outline', role: 'alert' },
} as const;

/**
 * Follows the keys of the table, so a new tone needs only a new entry there.
 */
export type BannerTone = keyof typeof TONES;

interface BannerProps {
  tone?: BannerTone;
  children: ReactNode;
  action?: Action;
  testID?: string;
}

/**
 * React Native cannot draw a bare string in a View, so a string is wrapped in Text here. Other
 * children are drawn as they come and must bring their own text elements.
 */
export function Banner({ tone = 'info', children, action, testID }: BannerProps) {
  const { ground, color, icon, role } = TONES[tone];
  return (
    <View role={role} style={[styles.banner, { backgroundColor: ground }]} testID={testID}>
      <Icon name={icon} size={18} color={color} style={styles.icon} />
      <View style={styles.content}>
        {typeof children === 'string' ? <Text style={styles.message}>{children}</Text> : children}
      </View>
      {action ? <TextButton {...action} color={color} style={styles.action} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 11,
    borderRadius: radius.md,
  },
  icon: { marginTop: 1 },
  content: { flex: 1 },
  message: { ...sans(15), lineHeight: 21 },
  action: { alignSelf: 'center', marginLeft: space.xxs },
});
