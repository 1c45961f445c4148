import { Stack } from 'expo-router';
import { useTheme } from '@/ui/theme/useTheme';
import { injectWebStyles } from '@/ui/web/injectWebStyles';

injectWebStyles();

export default function RootLayout() {
  useTheme();
  return <Stack screenOptions={{ headerShown: false }} />;
}
