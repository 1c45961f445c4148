/*
 * Draws the tab navigator's bar out of the navigator's own state. A narrow window gets a bottom
 * row in the order stored in the settings, and a wide one a side column with the account at its
 * foot. Both build their items through one helper, which joins a tab to its route, icons, label
 * and press handler. A press first goes out as an event that a listener can cancel, and only then
 * may it navigate.
 */
import type { BottomTabBarProps } from 'expo-router/js-tabs';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useSettings } from '@/state/settings';
import { ALL_TABS, type Tab, tabLabel, tabOffered } from '@/state/stored/tabBar';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Text } from '@/ui/text/Text';
import { colors, layout, serif, space } from '@/ui/theme/tokens';
import { AppMark } from '../AppMark';
import { SidebarAccount } from './SidebarAccount';
import { TabItem } from './TabItem';
import { ICONS } from './tables/icons';
import { usePrefetchedTabs } from './usePrefetchedTabs';

const SIDEBAR_PADDING = 16;

/** The bottom bar in the user's own order or, on a wide window, a sidebar with every tab. */
export function AppTabBar({ state, navigation, insets }: BottomTabBarProps) {
  const t = useT();
  const sidebar = useWideLayout();
  const bar = useSettings((settings) => settings.tabBar);
  const basketLines = useBasket((basket) => basket.lines.length);
  usePrefetchedTabs(navigation);

  function itemOf(tab: Tab) {
    // A tab without a route in this navigator yields null and is simply left out, so no item can
    // point nowhere.
    const route = state.routes.find(({ name }) => name === tab);
    if (!route) return null;
    // Comparing by identity works because both sides come out of the same routes array.
    const focused = route === state.routes[state.index];
    const { on, off, motion } = ICONS[tab];

    const press = () => {
      // The tab's screen may answer this itself, as Today does by returning to the current day.
      const { defaultPrevented } = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
      // The event also goes out for the focused tab, so its screen can react to a second press,
      // but navigation happens only from another tab.
      if (!focused && !defaultPrevented) navigation.navigate(route.name, route.params);
    };
    // Only the shop tab passes a badge, the number of basket lines.
    return (
      <TabItem
        key={tab}
        label={tabLabel(t, tab)}
        icon={focused ? on : off}
        motion={motion}
        color={focused ? colors.oliveDark : colors.muted}
        focused={focused}
        sidebar={sidebar}
        badge={tab === 'shop' ? basketLines : undefined}
        onPress={press}
      />
    );
  }

  if (!sidebar) {
    // The larger of the two paddings counts, not their sum: with no bottom inset, space.xs still
    // remains.
    return (
      <View role="navigation" style={[styles.bar, { paddingBottom: Math.max(space.xs, insets.bottom) }]}>
        {bar.filter(tabOffered).map(itemOf)}
      </View>
    );
  }

  // The inset replaces the padding once it is larger: a top inset of 24 gives 24, one of 0 gives
  // 16.
  const safeArea = {
    paddingTop: Math.max(SIDEBAR_PADDING, insets.top),
    paddingBottom: Math.max(SIDEBAR_PADDING, insets.bottom),
  };
  // The column ignores the user's stored selection, so a tab left out of the bottom bar can still
  // be reached here. Settings is filtered out of the list because the foot draws it, and would
  // otherwise appear twice.
  return (
    <View role="navigation" style={[styles.sidebar, safeArea]}>
      <View style={styles.brand}>
        <AppMark size={34} />
        <Text style={serif(22)}>Velmaris</Text>
      </View>
      {ALL_TABS.filter((tab) => tab !== 'settings').map(itemOf)}
      <View style={styles.foot}>
        {itemOf('settings')}
        <SidebarAccount />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: 2,
    paddingTop: space.xs,
    paddingHorizontal: space.xs,
    borderTopWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paperElevated,
  },
  sidebar: {
    width: layout.sidebar,
    gap: space.xxs,
    paddingHorizontal: SIDEBAR_PADDING,
    borderRightWidth: 1,
    borderColor: colors.line,
    backgroundColor: colors.paperElevated,
  },
  brand: { flexDirection: 'row', alignItems: 'center', gap: space.sm, padding: space.xs, marginVertical: space.sm },
  foot: { marginTop: 'auto' },
});
