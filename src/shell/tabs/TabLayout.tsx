import { Tabs } from 'expo-router/js-tabs';
import { coveredScene } from '@/platform/page/coveredScene';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { colors } from '@/ui/theme/tokens';
import { AppTabBar } from './AppTabBar';

export function TabLayout() {
  const tabBarPosition = useWideLayout() ? 'left' : 'bottom';
  return (
    <Tabs
      tabBar={(props) => <AppTabBar {...props} />}
      screenOptions={({ route, navigation }) => {
        const { routes, index } = navigation.getState();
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
