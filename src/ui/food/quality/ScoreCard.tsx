/*
 * Draws a score as a large figure, its band's name and range, and a bar filled to the same share,
 * all on the band's strong colour. The band comes in with the score and is not worked out here, so
 * the two have to agree already.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Scored } from '@/lib/catalog/quality/records';
import { Text } from '../../text/Text';
import { colors, radius, sans, serif, space } from '../../theme/tokens';
import { BAND_COLORS } from './bandColors';
import { bandName } from './bandName';

/**
 * Each size sets the figure, the band's name and the box together; the "out of" text, the range
 * and the bar are the same in both.
 */
const SIZES = {
  full: { score: 72, band: 28, box: { padding: 22, gap: 14, borderRadius: radius.lg } },
  compact: { score: 52, band: 22, box: { padding: 16, gap: 10, borderRadius: radius.md } },
};

interface ScoreCardProps {
  quality: Scored;
  /**
   * Leaving it out gives the full size.
   */
  compact?: boolean;
  /** The score is a whole day's. */
  day?: boolean;
  testID?: string;
}

/**
 * The score doubles as the bar's width in percent, so 52 fills 52% of the track. That takes a
 * score on a scale of 0 to 100; the track clips whatever would reach past its end.
 */
export function ScoreCard({ quality: { score, band }, compact, day, testID }: ScoreCardProps) {
  const t = useT();
  const size = compact ? SIZES.compact : SIZES.full;
  return (
    <View style={[size.box, { backgroundColor: BAND_COLORS[band].fill }]} testID={testID}>
      <View style={styles.figures}>
        <Text style={[serif(size.score, 'bold'), styles.score, { lineHeight: size.score }]}>
          {score}
          <Text style={styles.outOf}>{t.productOutOf}</Text>
        </Text>
        <View style={styles.band}>
          <Text style={[serif(size.band), styles.bandName]}>{bandName(t, band, day)}</Text>
          <Text style={styles.range}>{t.productBandFrom[band]}</Text>
        </View>
      </View>
      <View style={styles.track}>
        <View style={[styles.fill, { width: `${score}%` }]} />
      </View>
    </View>
  );
}

/**
 * Nested text inherits its parent's style, which is why `outOf` sets the letter spacing back to 0
 * after the figure's -1.5.
 */
const styles = StyleSheet.create({
  figures: { flexDirection: 'row', alignItems: 'center', gap: space.sm },
  score: { letterSpacing: -1.5, color: colors.onAccent },
  outOf: { ...serif(20), letterSpacing: 0, color: colors.onAccent },
  band: { flex: 1, alignItems: 'flex-end' },
  bandName: { textAlign: 'right', color: colors.onAccent },
  range: { ...sans(14), color: colors.onAccent },
  track: { height: 8, overflow: 'hidden', borderRadius: radius.pill, backgroundColor: 'rgba(255, 255, 255, 0.25)' },
  fill: { flex: 1, borderRadius: radius.pill, backgroundColor: colors.onAccent },
});
