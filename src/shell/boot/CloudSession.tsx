import { useSegments } from 'expo-router';
import { useEffect } from 'react';
import { retryAdminSignOut } from '@/lib/cloud/admin';
import { scheduleCloudPush } from '@/lib/diary/sync/scheduler';
import { watchAppOpens } from '@/lib/usage/appOpens';
import { track, watchEventFlush } from '@/lib/usage/track';
import { network } from '@/platform/app/network';
import { useSettings } from '@/state/settings';

/** The people who run the service would count themselves. */
const UNTRACKED_PATHS = ['/admin', '/stats'];

function watchSettingsStamp(): () => void {
  return useSettings.subscribe((settings, before) => {
    // Loading the stored settings moves the stamp too.
    const isChange = useSettings.hasLoaded() && settings.settingsUpdatedAt !== before.settingsUpdatedAt;
    if (isChange) scheduleCloudPush();
  });
}

function watchAdminSignOut(): () => void {
  retryAdminSignOut();
  return network.watch(retryAdminSignOut);
}

/** A push that failed may otherwise wait for minutes. */
function watchConnection(): () => void {
  return network.watch(() => {
    if (network.isOnline()) scheduleCloudPush(0);
  });
}

/** A pattern such as "/meal/[id]", so that no event carries an id. */
function patternOf(segments: readonly string[]): string {
  return `/${segments.filter((segment) => !segment.startsWith('(')).join('/')}`;
}

/** Keeps the service informed while the app is up. A component of its own, since it redraws at every navigation. */
export function CloudSession() {
  const path = patternOf(useSegments());

  useEffect(watchSettingsStamp, []);
  useEffect(watchAdminSignOut, []);
  useEffect(watchConnection, []);
  useEffect(watchAppOpens, []);
  useEffect(watchEventFlush, []);
  useEffect(() => {
    if (!UNTRACKED_PATHS.includes(path)) track('screen', { path });
  }, [path]);

  return null;
}
