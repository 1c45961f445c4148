/*
 * Draws a decorative landscape for an effort level: a sun with a halo, a hill at the back, a main
 * hill with a dotted trail, and a flag over the summit. The frame is measured first and the shapes
 * follow once its width is known, since the hills are computed from it. They are all discs, cut
 * off by the frame, and the picture is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { climbOf } from '@/lib/body/effort/climb';
import type { EffortLevel } from '@/lib/body/effort/effort';
import { Icon } from '@/ui/icon/Icon';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { colors, radius, shadows } from '@/ui/theme/tokens';
import { Disc } from '../../journey/Disc';
import { LEVEL_COLORS } from './levelColors';

const SUN = { x: 52, y: 40 };
/**
 * Measured to the centre of the flag's disc. That disc is 32 across, so its lower edge ends 20 -
 * 16 = 4 above the summit.
 */
const FLAG_LIFT = 20;

interface ClimbArtProps {
  level: EffortLevel;
}

/** A hill as steep as the goal is hard. */
export function ClimbArt({ level }: ClimbArtProps) {
  const [width, measure] = useMeasuredWidth();
  return (
    <View aria-hidden onLayout={measure} style={[styles.picture, { backgroundColor: LEVEL_COLORS[level].soft }]}>
      {width > 0 ? <Landscape level={level} width={width} /> : null}
    </View>
  );
}

function Landscape({ level, width }: ClimbArtProps & { width: number }) {
  // The main hill's centre lies one radius below the summit, so the disc's top touches it. The
  // back hill peaks at y 84 for any width: at 300 its centre is at y 84 + 240 = 324 and its radius
  // is 480 / 2 = 240.
  const { summit, radius: hillRadius, trail } = climbOf(level, width);
  return (
    <>
      <Disc centre={SUN} size={64} style={styles.halo} />
      <Disc centre={SUN} size={34} style={styles.sun} />
      <Disc centre={{ x: 0.05 * width, y: 84 + 0.8 * width }} size={1.6 * width} style={styles.backHill} />
      <Disc centre={{ x: summit.x, y: summit.y + hillRadius }} size={2 * hillRadius} style={styles.hill} />
      {trail.map((dot) => (
        <Disc key={dot.x} centre={dot} size={5} style={styles.dot} />
      ))}
      <Disc centre={{ x: summit.x, y: summit.y - FLAG_LIFT }} size={32} style={styles.flag}>
        <Icon name="flag" size={16} color={LEVEL_COLORS[level].ink} />
      </Disc>
    </>
  );
}

const styles = StyleSheet.create({
  picture: { height: 128, overflow: 'hidden', borderRadius: radius.sm },
  // Light in both schemes: at night it is the moon.
  halo: { backgroundColor: colors.onAccent, opacity: 0.35 },
  sun: { backgroundColor: colors.onAccent, opacity: 0.8 },
  backHill: { backgroundColor: colors.olive, opacity: 0.14 },
  hill: { backgroundColor: colors.sage },
  dot: { backgroundColor: colors.olive },
  flag: { ...shadows.card, backgroundColor: colors.paperElevated },
});
