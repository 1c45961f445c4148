import { Stack } from 'expo-router';
import { injectWebStyles } from '@/ui/web/injectWebStyles';

injectWebStyles();

export default function RootLayout() {
  return <Stack screenOptions={{ headerShown: false }} />;
}
