/*
 * Draws the heading row of an admin page: an optional menu button, the title, and whatever
 * controls the page passes as children. The row pads itself by the top safe-area inset, so it is
 * meant to sit at the upper edge of the screen.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { IconButton } from '@/ui/controls/IconButton';
import { Text } from '@/ui/text/Text';
import { serif, space } from '@/ui/theme/tokens';

interface TopBarProps {
  title: string;
  /** Given where there is no sidebar. */
  onMenu?: () => void;
  /**
   * Placed at the far end of the row, and wrapped onto a line below the title when the width
   * doesn't suffice for both.
   */
  children?: ReactNode;
}

export function TopBar({ title, onMenu, children }: TopBarProps) {
  const t = useT();
  // The gap above the row depends on whether the menu button is there, and is added to the inset.
  const paddingTop = useSafeAreaInsets().top + (onMenu ? space.xs : space.sm);
  return (
    <View style={[styles.bar, { paddingTop }]}>
      <View style={styles.lead}>
        {onMenu ? <IconButton name="menu" accessibilityLabel={t.admMenu} onPress={onMenu} /> : null}
        <Text role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
    paddingBottom: space.sm,
  },
  lead: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: space.xs, minHeight: 44 },
  title: { ...serif(26), flexShrink: 1 },
});
