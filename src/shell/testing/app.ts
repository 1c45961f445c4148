import { renderRouter } from 'expo-router/testing-library';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import type { User } from '@/lib/cloud/user';
import { useAccount } from '@/state/account';
import { useSettings } from '@/state/settings';
import { DEFAULT_SETTINGS, type SettingsState } from '@/state/stored/settingsState';
import { passTime } from '@/ui/testing/phone';
import { queryClient } from '../queryClient';

export const ELENI: User = { id: 'eleni', name: 'Eleni', email: 'eleni@example.com' };

const NO_CONNECTION = new TypeError('Network request failed');

// The app rightly warns of the connection that it is denied here. Any other warning still shows.
const { warn } = console;
console.warn = (...parts) => {
  if (!parts.includes(NO_CONNECTION)) warn(...parts);
};

interface Launch {
  path?: string;
  /** Whom the device has stored. */
  user?: User | null;
  settings?: Partial<SettingsState>;
  width?: number;
  /** The service's replies, by path. Any other request finds no connection. */
  replies?: Record<string, object>;
  /** Stand-ins for route files, by name: `{ '(tabs)/log': () => null }`. */
  routes?: Record<string, () => ReactNode>;
}

/** Starts the real route tree on Jest's fake timers, and lets it boot. The diary lasts for the whole test file. */
export async function launchApp(launch: Launch = {}) {
  const { path = '/', user = ELENI, settings, width = 390, replies = {}, routes = {} } = launch;
  const requests: string[] = [];
  globalThis.fetch = async (address) => {
    const { pathname } = new URL(String(address));
    requests.push(pathname);
    if (!replies[pathname]) throw NO_CONNECTION;
    return new Response(JSON.stringify(replies[pathname]));
  };

  await Promise.all([useAccount.loaded, useSettings.loaded]);
  useAccount.setState({ user, lastUserId: user?.id ?? null, firstPull: 'done' });
  useSettings.setState({ ...DEFAULT_SETTINGS, ...settings });
  queryClient.clear();
  Dimensions.set({ window: { width, height: 844, scale: 2, fontScale: 1 } });

  const app = renderRouter({ appDir: 'src/routes', overrides: routes }, { initialUrl: path });
  await passTime(0);
  await passTime(100);
  return { requests, currentPath: () => app.getPathnameWithParams() };
}
