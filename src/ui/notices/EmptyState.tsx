/*
 * Draws a dashed panel with an icon, a title and, where given, text and buttons. The light styles
 * come first in each style array and the dark ones after them, so the dark set states only what
 * differs. The icon takes its colour as a prop and is switched separately.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '../controls/Button';
import { Icon, type IconName } from '../icon/Icon';
import { Body } from '../text/Body';
import { Headline } from '../text/Headline';
import { Muted } from '../text/Muted';
import { LIGHT } from '../theme/palettes';
import { colors, radius, space } from '../theme/tokens';
import type { Action } from './action';

/** A dark ground is dark in both schemes, so what stands on it must not follow the scheme. */
const ON_DARK = LIGHT.paper;

interface EmptyStateProps {
  icon?: IconName;
  title: string;
  /**
   * An empty string counts as absent here and in the hint, so it leaves neither a blank line nor a
   * gap.
   */
  body?: string;
  hint?: string;
  action?: Action;
  secondaryAction?: Action;
  /** For the ground of the camera and photo screens. */
  dark?: boolean;
  testID?: string;
}

export function EmptyState(props: EmptyStateProps) {
  const { icon = 'restaurant-outline', title, body, hint, action, secondaryAction, dark, testID } = props;
  return (
    <View style={[styles.block, dark && onDark.block]} testID={testID}>
      <View style={[styles.mark, dark && onDark.mark]}>
        <Icon name={icon} size={26} color={dark ? ON_DARK : colors.olive} />
      </View>
      <Headline style={[styles.title, dark && onDark.title]}>{title}</Headline>
      {body ? <Body style={[styles.body, dark && onDark.text]}>{body}</Body> : null}
      {hint ? <Muted style={dark && onDark.text}>{hint}</Muted> : null}
      {action ? <Button {...action} style={styles.action} /> : null}
      {secondaryAction ? (
        <Button {...secondaryAction} variant={dark ? 'secondary' : 'ghost'} style={styles.secondaryAction} />
      ) : null}
    </View>
  );
}

/**
 * The margins correct the even gap of the block for single children: the body moves 2 points
 * closer to the title, and the buttons stand further off. Children keep their own width at the
 * left, and the maximum of 100% stops a long button from running out of the panel.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'flex-start',
    gap: space.xs,
    paddingHorizontal: space.md,
    paddingVertical: space.lg,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.line,
    borderRadius: radius.md,
    backgroundColor: colors.paperSunken,
  },
  mark: {
    width: 46,
    height: 46,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.sm,
    backgroundColor: colors.oliveSoft,
  },
  title: { marginTop: space.xxs },
  body: { marginTop: -2 },
  action: { maxWidth: '100%', marginTop: space.xs },
  secondaryAction: { maxWidth: '100%', marginTop: 6 },
});

/**
 * Without `dark` the style arrays hold a false or undefined entry, which React Native skips. The
 * tints are translucent, so they lighten the ground behind the panel and need no knowledge of its
 * exact colour. Border width, dashes and radius still come from the light set.
 */
const onDark = StyleSheet.create({
  block: { backgroundColor: 'rgba(255,251,246,0.05)', borderColor: 'rgba(255,251,246,0.14)' },
  mark: { backgroundColor: 'rgba(255,251,246,0.08)' },
  title: { color: ON_DARK },
  text: { color: colors.captureMuted },
});
