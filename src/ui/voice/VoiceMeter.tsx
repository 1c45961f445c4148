/*
 * Shows how a recording is going, from the status that `useVoiceInput` passes in. Outside idle it
 * is a strip with a status line, joined by a spinner or, while listening, by level bars and a
 * clock. In idle it shrinks to the message left behind, or to nothing.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { formatElapsed } from '@/lib/time/format';
import { IconButton } from '../controls/IconButton';
import { Text } from '../text/Text';
import { colors, radius, sans, space, tabular } from '../theme/tokens';
import type { VoiceInput } from './useVoiceInput';

/**
 * Translation keys for the states that draw the strip. `as const` keeps them as literals, so that
 * `t` can be indexed by them; idle has no entry and must be handled before the lookup.
 */
const STATUS = { starting: 'voiceWaiting', listening: 'voiceListening', working: 'voiceWorking' } as const;

const BAR_REST = 4;
/**
 * Added to the rest height in proportion to the level: 0 gives 4, 0.5 gives 15 and 1 gives 26, the
 * full height of the row.
 */
const BAR_RISE = 22;

/**
 * The clock has no timer of its own. It reads `Date.now()` while drawing, so it moves on only
 * because new levels cause another render. A null `startedAt` counts as zero elapsed.
 */
function Levels({ levels, startedAt }: Pick<VoiceInput, 'levels' | 'startedAt'>) {
  const bars = levels.map((level, position) => ({ position, height: BAR_REST + Math.round(level * BAR_RISE) }));
  return (
    <View aria-hidden style={styles.levels}>
      <View style={styles.dot} />
      <View style={styles.bars} testID="voice-levels">
        {bars.map(({ position, height }) => (
          <View key={position} style={[styles.bar, { height }]} />
        ))}
      </View>
      <Text style={styles.clock}>{formatElapsed(startedAt === null ? 0 : Date.now() - startedAt)}</Text>
    </View>
  );
}

interface VoiceMeterProps {
  voice: VoiceInput;
  testID?: string;
}

export function VoiceMeter({ voice, testID = 'voice-meter' }: VoiceMeterProps) {
  const t = useT();
  const { supported, state, message, levels, startedAt, toggle } = voice;
  if (!supported) return null;

  // Returning here also narrows `state` to the keys of `STATUS`.
  if (state === 'idle') {
    return message ? (
      <Text role="alert" style={styles.message} testID={testID}>
        {t[message]}
      </Text>
    ) : null;
  }

  // Splits the strip's button in two: stop while listening, cancel while starting. Both call the
  // same `toggle`, and the working state offers no button.
  const listening = state === 'listening';
  return (
    <View style={styles.strip} testID={testID}>
      {listening ? null : <ActivityIndicator aria-hidden color={colors.olive} />}
      <View style={styles.middle}>
        {listening ? <Levels levels={levels} startedAt={startedAt} /> : null}
        <Text aria-live="polite" numberOfLines={2} style={styles.status}>
          {t[STATUS[state]]}
        </Text>
      </View>
      {state === 'working' ? null : (
        <IconButton
          name={listening ? 'stop' : 'close'}
          accessibilityLabel={listening ? t.voiceStop : t.cancel}
          color={listening ? colors.clay : colors.olive}
          onPress={toggle}
          testID={`${testID}-stop`}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  message: { ...sans(14), lineHeight: 20, color: colors.inkSoft },
  strip: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.sm,
    paddingLeft: 16,
    paddingRight: space.sm,
    paddingVertical: space.xs,
    borderRadius: radius.sm,
    backgroundColor: colors.oliveSoft,
  },
  middle: { flex: 1, gap: space.xxs },
  status: { ...sans(14), lineHeight: 18, color: colors.oliveDark },
  levels: { height: BAR_REST + BAR_RISE, flexDirection: 'row', alignItems: 'center', gap: 10 },
  dot: { width: 9, height: 9, borderRadius: radius.pill, backgroundColor: colors.clay },
  bars: { flex: 1, maxWidth: 190, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bar: { width: 3, borderRadius: radius.pill, backgroundColor: colors.olive },
  clock: { ...sans(14, 'semibold'), ...tabular, color: colors.oliveDark },
});
