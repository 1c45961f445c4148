/*
 * Builds the root stack from the route table, one guarded screen for each row in the table's
 * order. `optionsOf` turns a row into screen options, on top of those that the screens share. A
 * change of `canUseDiary` changes both the guards and the back gesture.
 */
import { type NativeStackNavigationOptions, Stack } from 'expo-router';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { colors, serif } from '@/ui/theme/tokens';
import { HeaderBack } from './HeaderBack';
import { onePerAisle } from './onePerAisle';
import { onePerPurpose } from './onePerPurpose';
import { STACK_ROUTES, type StackRoute } from './tables/stackRoutes';

const PAPER = { backgroundColor: colors.paper };

const SHARED_OPTIONS: NativeStackNavigationOptions = {
  headerTintColor: colors.oliveDark,
  headerTitleStyle: serif(20),
  headerShadowVisible: false,
  headerStyle: PAPER,
};

/**
 * Routes named here may lie on the stack several times, once for each identity their function
 * returns. For the others the lookup gives undefined.
 */
const IDENTITIES: Record<string, typeof onePerAisle> = { prices: onePerAisle, 'add-food': onePerPurpose };

function optionsOf(
  { title, back, options }: StackRoute,
  t: StringTable,
  insets: EdgeInsets,
): NativeStackNavigationOptions {
  // The order matters. A route's own options may override what stands before them, but
  // `contentStyle` comes after the spread, or theirs would replace the paper and the insets.
  // Theirs is last in the array, so a transparent background still wins.
  return {
    title: title ? t[title] : '',
    headerShown: back !== undefined,
    headerLeft: back && (() => <HeaderBack title={t[back]} />),
    ...options,
    // Held sideways, a phone has its notch and its buttons at the sides. The header keeps clear of them by itself.
    contentStyle: [PAPER, { paddingLeft: insets.left, paddingRight: insets.right }, options?.contentStyle],
  };
}

interface RootStackProps {
  canUseDiary: boolean;
}

export function RootStack({ canUseDiary }: RootStackProps) {
  // Without `openTo` the guard follows `canUseDiary`; with it, 'anyone' passes and 'nobody' fails,
  // whoever is signed in.
  const t = useT();
  const insets = useSafeAreaInsets();
  const headerTitleAlign = useWideLayout() ? 'center' : 'left';
  return (
    <Stack screenOptions={{ ...SHARED_OPTIONS, headerTitleAlign, gestureEnabled: canUseDiary }}>
      {Object.entries(STACK_ROUTES).map(([name, route]) => (
        <Stack.Protected key={name} guard={route.openTo ? route.openTo === 'anyone' : canUseDiary}>
          <Stack.Screen name={name} options={optionsOf(route, t, insets)} dangerouslySingular={IDENTITIES[name]} />
        </Stack.Protected>
      ))}
    </Stack>
  );
}
