import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { celebrationKey } from '@/lib/body/journey/cheer';
import type { GoalProgress } from '@/lib/body/progress/goalProgress';
import { successFeedback } from '@/platform/device/haptics';
import { useSettings } from '@/state/settings';

/** Plays once for each goal, on whichever screen shows it first. `quiet` holds it back. */
export function useGoalCelebration(progress: GoalProgress | null, reached: boolean, quiet = false) {
  const focused = useIsFocused();
  const celebrated = useSettings((settings) => settings.celebratedGoal);
  const [playing, setPlaying] = useState(false);
  const key = progress && reached && focused && !quiet ? celebrationKey(progress) : null;
  // A covered screen stays mounted, and would play the rest on return.
  if (playing && !focused) setPlaying(false);

  useEffect(() => {
    if (key === null || key === celebrated) return;
    // Not through `setSettings`: this is never synced, so it must not mark the settings as changed.
    useSettings.setState({ celebratedGoal: key });
    setPlaying(true);
    successFeedback();
  }, [key, celebrated]);

  return { playing, stop: () => setPlaying(false) };
}
