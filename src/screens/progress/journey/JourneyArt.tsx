/*
 * Draws a landscape with a dotted trail that ends at a flag, in one of two modes. With a fraction,
 * the dots up to it are darkened and a marker stands there; without one, numbered stops line the
 * trail. Everything is placed from the measured width, so the first render is an empty box that
 * only reports its size. The picture is hidden from screen readers, so what it tells has to be
 * said in text beside it.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { stopAlong, TRAIL_DOTS, trailPoint } from '@/lib/body/journey/trail';
import { clamp } from '@/lib/values/numbers';
import { Icon } from '@/ui/icon/Icon';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { Text } from '@/ui/text/Text';
import { LIGHT } from '@/ui/theme/palettes';
import { colors, radius, sans, shadows } from '@/ui/theme/tokens';
import { Disc } from './Disc';

/**
 * The height is fixed while the width varies, so the vertical positions below are plain numbers
 * and the horizontal ones, apart from the sun's, depend on the width.
 */
const HEIGHT = 156;
const SUN = { x: 60, y: 48 };
/**
 * Raises the flag's disc by this much above the end of the trail.
 */
const FLAG_LIFT = 4;

/**
 * A fraction takes precedence: the stops are drawn only while it is null or left out.
 */
interface JourneyArtProps {
  /** The share of the way that is done. */
  fraction?: number | null;
  /** Without a fraction: numbered steps along the way, true where one is done. */
  stops?: readonly boolean[];
}

interface LayerProps {
  width: number;
}

/** A trail over hills to a flag. */
export function JourneyArt({ fraction = null, stops = [] }: JourneyArtProps) {
  const [width, measure] = useMeasuredWidth();
  // Null has to survive the clamp, as it selects the other mode, while 0 is a real fraction with
  // its marker at the start. A fraction of 1.2 becomes 1, which fills the flag and leaves out the
  // marker.
  const done = fraction === null ? null : clamp(fraction, 0, 1);

  return (
    <View aria-hidden style={styles.picture} onLayout={measure}>
      {width > 0 ? (
        <>
          <Landscape width={width} />
          <Dots width={width} done={done} />
          {done === null ? <Stops width={width} stops={stops} /> : null}
          <Flag width={width} reached={done === 1} />
          {done !== null && done < 1 ? <Disc centre={trailPoint(done, width)} size={20} style={styles.marker} /> : null}
        </>
      ) : null}
    </View>
  );
}

/**
 * Each hill is the top of a huge circle. Its centre lies one radius below a fixed height, so the
 * crest stays put at any width: at 300 the first has a radius of 225 and its centre at 319, which
 * puts the crest at 94. The second crests at 116. The sun comes before the hills, so they would
 * cover it where they meet.
 */
function Landscape({ width }: LayerProps) {
  return (
    <>
      <Disc centre={SUN} size={76} style={styles.halo} />
      <Disc centre={SUN} size={40} style={styles.sun} />
      <Svg width={width} height={HEIGHT} style={StyleSheet.absoluteFill}>
        <Circle cx={0.2 * width} cy={94 + 0.75 * width} r={0.75 * width} fill={colors.sage} />
        <Circle cx={0.9 * width} cy={116 + 0.85 * width} r={0.85 * width} fill={colors.olive} opacity={0.16} />
      </Svg>
    </>
  );
}

function Dots({ width, done }: LayerProps & { done: number | null }) {
  return TRAIL_DOTS.map((along) => {
    // A dot exactly at the fraction counts as passed. Without a fraction none does, and the stops
    // show the progress instead.
    const passed = done !== null && along <= done;
    const style = passed ? styles.passedDot : styles.dot;
    return <Disc key={along} centre={trailPoint(along, width)} size={passed ? 6 : 5} style={style} />;
  });
}

function Stops({ width, stops }: LayerProps & { stops: readonly boolean[] }) {
  return stops.map((done, index) => {
    // The place depends on the number of stops as well as the index, so adding one can shift the
    // others. It also serves as the key, so no two stops may share a place.
    const along = stopAlong(index, stops.length);
    return (
      <Disc key={along} centre={trailPoint(along, width)} size={24} style={done ? styles.filled : styles.openStop}>
        {done ? (
          <Icon name="checkmark" size={15} color={colors.onAccent} />
        ) : (
          <Text allowFontScaling={false} style={styles.stopNumber}>
            {index + 1}
          </Text>
        )}
      </Disc>
    );
  });
}

/**
 * The flag takes the same filled style as a finished stop once the whole way is done.
 */
function Flag({ width, reached }: LayerProps & { reached: boolean }) {
  const end = trailPoint(1, width);
  return (
    <Disc centre={{ x: end.x, y: end.y - FLAG_LIFT }} size={36} style={[styles.flag, reached && styles.filled]}>
      <Icon name="flag" size={18} color={reached ? colors.onAccent : colors.clay} />
    </Disc>
  );
}

const styles = StyleSheet.create({
  picture: { height: HEIGHT, overflow: 'hidden', borderRadius: radius.md, backgroundColor: colors.oliveSoft },
  halo: { backgroundColor: colors.goldSoft, opacity: 0.55 },
  // It stays pale in the dark, where it passes for the moon.
  sun: { backgroundColor: LIGHT.goldSoft },
  dot: { backgroundColor: colors.oliveMid, opacity: 0.42 },
  passedDot: { backgroundColor: colors.olive },
  filled: { backgroundColor: colors.oliveFill },
  openStop: { backgroundColor: colors.paperElevated, borderWidth: 1.5, borderColor: colors.oliveMid },
  stopNumber: { ...sans(13, 'bold'), color: colors.oliveDark },
  flag: { ...shadows.card, backgroundColor: colors.paperElevated },
  marker: { ...shadows.card, backgroundColor: colors.paperElevated, borderWidth: 5, borderColor: colors.olive },
});
