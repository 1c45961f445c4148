import { SYSTEM_BACK_LEAVES_APP } from '@/platform/app/systemBack';
import { prepareLaunch } from '@/shell/boot/boot';

export { ErrorBoundary } from 'expo-router';
export { RootLayout as default } from '@/shell/RootLayout';

/** On the phone, a screen that a link opens has the tabs beneath it. In a browser it goes back to its parent. */
export const unstable_settings = SYSTEM_BACK_LEAVES_APP ? { anchor: '(tabs)' } : {};

prepareLaunch();
