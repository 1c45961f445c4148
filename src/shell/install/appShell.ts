/*
 * Tells which shell the app runs in, asking the platform afresh at each call.
 */
import { homeScreen } from '@/platform/install/homeScreen';
import type { AppShell } from '@/platform/install/homeScreen.port';

export function appShell(): AppShell {
  return homeScreen.shell();
}

export function isInstalledWebApp(): boolean {
  return appShell() === 'installed';
}
