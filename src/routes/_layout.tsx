import { prepareLaunch } from '@/shell/boot/boot';

export { ErrorBoundary } from 'expo-router';
export { RootLayout as default } from '@/shell/RootLayout';

/** On the phone, a screen that a link opens has the tabs beneath it. */
export const unstable_settings = { anchor: '(tabs)' };

prepareLaunch();
