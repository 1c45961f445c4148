/*
 * Sets up the tab navigator around the custom bar, resets the viewed day as another tab gains the
 * focus, and records when the tabs are in front.
 */
import { Tabs } from 'expo-router/js-tabs';
import { coveredScene } from '@/platform/page/coveredScene';
import { useCapture } from '@/state/capture';
import { useWhileFocused } from '@/ui/page/useWhileFocused';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { colors } from '@/ui/theme/tokens';
import { noteTabsInFront } from '../updates/atRest';
import { AppTabBar } from './AppTabBar';

/** Only Today shows a day. What is logged from any other tab is eaten today. */
function leaveViewedDay(tab: string): void {
  if (tab !== 'index') useCapture.getState().setViewedDate('');
}

export function TabLayout() {
  // The bar chooses its form by the same hook, so the side it is given and the shape it draws
  // agree.
  const tabBarPosition = useWideLayout() ? 'left' : 'bottom';
  // The callback returns its own undo, which clears the flag that isAtRest reads.
  useWhileFocused(noteTabsInFront);
  return (
    <Tabs
      tabBar={(props) => <AppTabBar {...props} />}
      screenListeners={({ route }) => ({ focus: () => leaveViewedDay(route.name) })}
      screenOptions={({ route, navigation }) => {
        const { routes, index } = navigation.getState();
        // Each route gets its own options, so every scene but the focused one takes the covered
        // style.
        const covered = routes[index]?.key !== route.key;
        return {
          headerShown: false,
          tabBarPosition,
          sceneStyle: [{ backgroundColor: colors.paper }, covered && coveredScene],
        };
      }}
    />
  );
}
