import { Stack } from 'expo-router';
import { gestures } from '@/platform/input/gestures';
import { colors } from '@/ui/theme/tokens';
import { onePerAisle } from './onePerAisle';

export function ShopStack() {
  return (
    <Stack
      screenOptions={{ headerShown: false, contentStyle: { backgroundColor: colors.paper } }}
      screenListeners={{ focus: gestures.swallowSecondClick }}
    >
      <Stack.Screen name="index" dangerouslySingular={onePerAisle} />
    </Stack>
  );
}
