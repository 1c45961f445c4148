/*
 * Fits expo-updates to the app's own port. The state comes live through a hook, while checking,
 * fetching and restarting are calls whose failures reach the caller.
 */
import { checkForUpdateAsync, fetchUpdateAsync, isEnabled, reloadAsync, useUpdates } from 'expo-updates';
import type { NativeUpdateState, NativeUpdates } from './nativeUpdates.port';

function useUpdateState(): NativeUpdateState {
  // Either error sets `failed`, so a screen can't tell a failed check from a failed download.
  const { isChecking, isDownloading, isUpdatePending, checkError, downloadError } = useUpdates();
  return {
    checking: isChecking,
    downloading: isDownloading,
    pending: isUpdatePending,
    failed: Boolean(checkError ?? downloadError),
  };
}

export const nativeUpdates: NativeUpdates = {
  enabled: isEnabled,
  useState: useUpdateState,
  check: async () => (await checkForUpdateAsync()).isAvailable,
  fetch: fetchUpdateAsync,
  reload: () => reloadAsync(),
};
