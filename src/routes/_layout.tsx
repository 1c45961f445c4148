import { SYSTEM_BACK_LEAVES_APP } from '@/platform/app/systemBack';
import { prepareLaunch } from '@/shell/boot/boot';
import { ScreenFailed } from '@/shell/ScreenFailed';

export { RootLayout as default } from '@/shell/RootLayout';
export { ScreenFailed as ErrorBoundary };

export const unstable_settings = {
  // A screen that is drawn ahead of time must not take the one in front down with it.
  screenErrorBoundary: ScreenFailed,
  // On the phone, a screen that a link opens has the tabs beneath it. In a browser it goes back to its parent.
  ...(SYSTEM_BACK_LEAVES_APP && { anchor: '(tabs)' }),
};

prepareLaunch();
