/*
 * A stack without headers, whose `index` becomes a separate screen for each value of the `c`
 * parameter.
 */
import { Stack } from 'expo-router';
import { colors } from '@/ui/theme/tokens';
import { onePerAisle } from './onePerAisle';

export function ShopStack() {
  return (
    <Stack screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.paper } }}>
      <Stack.Screen name="index" dangerouslySingular={onePerAisle} />
    </Stack>
  );
}
