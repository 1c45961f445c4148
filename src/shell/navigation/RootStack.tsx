import { type NativeStackNavigationOptions, Stack } from 'expo-router';
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { colors, serif, space } from '@/ui/theme/tokens';
import { HeaderBack } from './HeaderBack';
import { onePerAisle } from './onePerAisle';
import { onePerErrand } from './onePerErrand';
import { STACK_ROUTES, type StackRoute } from './tables/stackRoutes';

const PAPER = { backgroundColor: colors.paper };

// A Greek capital's accent stands to its left, where the title's box would clip it.
const TITLE = { ...serif(20), paddingHorizontal: space.xxs };

const SHARED_OPTIONS: NativeStackNavigationOptions = {
  headerTintColor: colors.oliveDark,
  headerTitleStyle: TITLE,
  headerShadowVisible: false,
  headerStyle: PAPER,
  contentStyle: PAPER,
};

const IDENTITIES: Record<string, typeof onePerAisle> = { prices: onePerAisle, 'add-food': onePerErrand };

function optionsOf({ title, back, options }: StackRoute, t: StringTable): NativeStackNavigationOptions {
  return {
    title: title ? t[title] : '',
    headerShown: back !== undefined,
    headerLeft: back && (() => <HeaderBack title={t[back]} />),
    ...options,
  };
}

interface RootStackProps {
  canUseDiary: boolean;
}

export function RootStack({ canUseDiary }: RootStackProps) {
  const t = useT();
  const headerTitleAlign = useWideLayout() ? 'center' : 'left';
  return (
    <Stack screenOptions={{ ...SHARED_OPTIONS, headerTitleAlign, gestureEnabled: canUseDiary }}>
      {Object.entries(STACK_ROUTES).map(([name, route]) => (
        <Stack.Protected key={name} guard={route.openTo ? route.openTo === 'anyone' : canUseDiary}>
          <Stack.Screen name={name} options={optionsOf(route, t)} dangerouslySingular={IDENTITIES[name]} />
        </Stack.Protected>
      ))}
    </Stack>
  );
}
