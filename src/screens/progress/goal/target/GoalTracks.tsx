/*
 * Draws a labelled bar for each track towards the goal. The tracks are computed from four profile
 * settings, the fat progress and whether the goal is reached, and each gives a fraction with its
 * current and goal texts. An empty list of tracks renders nothing.
 */
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { useT } from '@/i18n/useT';
import { goalTracks, type TrackProfile } from '@/lib/body/goal/goalTracks';
import type { FatProgress } from '@/lib/body/progress/fatProgress';
import { useSettings } from '@/state/settings';
import { Meter } from '@/ui/figures/Meter';
import { Text } from '@/ui/text/Text';
import { colors, sans, tabular, type } from '@/ui/theme/tokens';

/** An empty bar would not read as a bar. */
const LEAST_FILL = 0.04;

interface GoalTracksProps {
  reached: boolean;
  fat: FatProgress | null;
}

/**
 * Narrows the settings to what the tracks use. With the shallow comparison, a change to any other
 * setting doesn't render the bars again.
 */
function trackProfileOf({ units, currentWeightKg, goalWeightKg, goalStartWeightKg }: TrackProfile): TrackProfile {
  return { units, currentWeightKg, goalWeightKg, goalStartWeightKg };
}

export function GoalTracks({ reached, fat }: GoalTracksProps) {
  const t = useT();
  const tracks = goalTracks(t, useSettings(useShallow(trackProfileOf)), reached, fat);

  // A lone track hides its name on screen but still speaks it. A fraction of 0.01 is drawn as
  // 0.04, while one of 0.5 stays as it is.
  return tracks.map(({ name, fraction, now, goal }) => (
    <View key={name} accessible role="img" aria-label={`${name}: ${t.goalTrackLabel(now, goal)}`} style={styles.track}>
      {tracks.length > 1 ? <Text style={type.label}>{name}</Text> : null}
      <Meter value={Math.max(LEAST_FILL, fraction)} height={10} trackColor={colors.sage} />
      <View style={styles.ends}>
        <Text style={styles.now}>{t.goalTrackNow(now)}</Text>
        <Text style={styles.goal}>{t.goalTrackGoal(goal)}</Text>
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  track: { gap: 6 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  now: { ...sans(14, 'bold'), ...tabular },
  goal: { ...sans(14), ...tabular, color: colors.inkSoft },
});
