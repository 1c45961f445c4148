/*
 * Draws the bar at the top of a shop screen: a back button, the title, an info button, actions at
 * the far end and a tip that hangs below. Each part appears only when its prop asks for it, and
 * the title is plain text unless `onTitle` makes it a button. The only state kept here is whether
 * the tip is open, held as two flags because a press and a hovering pointer open it independently.
 */
import type { Href } from 'expo-router';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, serif, shadows, space, touches, type } from '@/ui/theme/tokens';
import { SHOP_PADDING } from './measures';
import { useHomePath } from './shopRoutes';

interface ShopHeaderProps {
  title: string;
  back?: boolean;
  /** Where back leads when nothing lies beneath the screen. */
  fallback?: Href;
  /** Takes the place of going back. */
  up?: () => void;
  /** Makes the title a button. */
  onTitle?: () => void;
  /** Shown in a tip, behind a button beside the title. */
  info?: string;
  actions?: ReactNode;
  compact?: boolean;
}

export function ShopHeader({ title, back = true, fallback, up, onTitle, info, actions, compact }: ShopHeaderProps) {
  const t = useT();
  const home = useHomePath();
  // Hooks must run on each render, so this handler is made even when `up` replaces it or no back
  // button is drawn.
  const goBack = useGoBack(fallback ?? home);
  const [pinned, setPinned] = useState(false);
  const [hovered, setHovered] = useState(false);

  // Either flag keeps the tip open. A press while hovering pins it, so it stays when the pointer
  // leaves; a second press unpins it, yet it closes only once the pointer has left too.
  const tipOpen = pinned || hovered;
  // Passing `up` brings the button out even with `back` set to false.
  const hasBack = back || up !== undefined;
  // Used only when `compact` is set. Beside a back button the title keeps its serif style and
  // shrinks from 28 to 26; without one it takes the theme's title type.
  const compactTitle = hasBack ? styles.titleAfterBack : type.title;
  const heading = (
    <Text role="heading" numberOfLines={1} style={[styles.title, compact && compactTitle]}>
      {title}
    </Text>
  );

  return (
    <View style={[styles.bar, compact && styles.compactBar]}>
      {hasBack ? (
        <Touchable aria-label={up ? t.browseBack : t.back} onPress={up ?? goBack} hitSlop={6} style={styles.back}>
          <Icon name="chevron-back" size={22} color={colors.olive} />
        </Touchable>
      ) : null}
      {onTitle ? (
        <Touchable onPress={onTitle} style={styles.menu}>
          {heading}
          <Icon name="chevron-down" size={18} color={colors.muted} />
        </Touchable>
      ) : (
        heading
      )}
      {info ? (
        <Touchable
          aria-label={t.shopAbout}
          aria-expanded={tipOpen}
          onPress={() => setPinned(!pinned)}
          onHoverIn={() => setHovered(true)}
          onHoverOut={() => setHovered(false)}
          hitSlop={10}
        >
          <Icon
            name={tipOpen ? 'information-circle' : 'information-circle-outline'}
            size={22}
            color={colors.oliveMid}
          />
        </Touchable>
      ) : null}
      {actions ? <View style={styles.actions}>{actions}</View> : null}
      {info && tipOpen ? (
        <View style={[styles.tipPlace, touches.childrenOnly]}>
          <Text style={styles.tip}>{info}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The tip is placed at `top: '100%'`, outside the bar's own box, so the bar's `zIndex` is what
 * keeps it above the content that follows.
 */
const styles = StyleSheet.create({
  bar: {
    zIndex: 2,
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: SHOP_PADDING,
  },
  compactBar: { minHeight: 60 },
  back: { ...raised, width: 40, height: 40, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  menu: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...serif(28), flexShrink: 1, letterSpacing: -0.5, lineHeight: 36 },
  titleAfterBack: { fontSize: 26 },
  actions: { marginLeft: 'auto' },
  tipPlace: { position: 'absolute', top: '100%', left: space.sm, right: space.sm },
  tip: {
    ...raised,
    ...shadows.lift,
    ...sans(14),
    maxWidth: 420,
    padding: 14,
    borderRadius: radius.sm,
    lineHeight: 20,
    color: colors.inkSoft,
  },
});
