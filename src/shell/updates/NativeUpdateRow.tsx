/*
 * Shows the native update state as one row, checks once as it appears, and makes a press either
 * restart or check again.
 */
import { useEffect, useState } from 'react';
import { nativeUpdates } from '@/platform/updates/nativeUpdates';
import { useVersionStates } from './useVersionStates';
import { VersionStateRow } from './VersionStateRow';

/**
 * Catches every failure, so callers may drop the promise.
 */
async function checkNow(): Promise<void> {
  try {
    if (await nativeUpdates.check()) await nativeUpdates.fetch();
  } catch {
    // The updates' own state carries the failure.
  }
}

export function NativeUpdateRow() {
  const states = useVersionStates();
  const { pending, downloading, checking, failed } = nativeUpdates.useState();
  const [restarting, setRestarting] = useState(false);

  useEffect(() => {
    if (nativeUpdates.enabled) void checkNow();
  }, []);

  function restart() {
    setRestarting(true);
    // Only a failed reload clears the flag, which brings the offer back.
    nativeUpdates.reload().catch(() => setRestarting(false));
  }

  // The first match wins. Restarting has to come before pending, which can stay true during the
  // restart and would show the offer again.
  if (!nativeUpdates.enabled) return <VersionStateRow {...states.disabled} />;
  if (restarting) return <VersionStateRow {...states.restarting} />;
  if (pending) return <VersionStateRow {...states.ready} onPress={restart} />;
  if (downloading) return <VersionStateRow {...states.downloading} />;
  if (checking) return <VersionStateRow {...states.checking} />;
  return <VersionStateRow {...(failed ? states.failed : states.current)} onPress={checkNow} />;
}
