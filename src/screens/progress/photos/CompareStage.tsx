/*
 * Compares two photos by laying the earlier over the later and cutting it off at a divide. The
 * earlier one sits in a band as wide as the split, but is itself as wide as the whole stage, so
 * the band crops it instead of squeezing it and both stay aligned. A drag turns the finger's place
 * into a percentage and reports it through `onSplit`. The split is held by the parent, so the
 * divide moves only when the new value comes back as a prop.
 */
import { Image } from 'expo-image';
import { useRef } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useT } from '@/i18n/useT';
import { usePhotoAddress } from '@/lib/body/usePhotoAddress';
import { clamp } from '@/lib/values/numbers';
import { gestures } from '@/platform/input/gestures';
import type { ProgressPhoto } from '@/state/stored/progressPhotos';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { CapsText } from '@/ui/text/CapsText';
import { LIGHT } from '@/ui/theme/palettes';
import { colors, radius, space, touches, type } from '@/ui/theme/tokens';

/**
 * In percent. A drag stops short of both edges, so a strip of each photo stays in view.
 */
const SPLIT = { min: 5, max: 95 };
/**
 * The divide is shifted left by half of this, which puts its middle on the split.
 */
const DIVIDE_WIDTH = 3;

interface CompareStageProps {
  earlier: ProgressPhoto;
  later: ProgressPhoto;
  /** How much of the width, in percent, shows the earlier photo. */
  split: number;
  onSplit: (split: number) => void;
}

/** Two photos, one over the other, with a divide that is dragged. */
export function CompareStage({ earlier, later, split, onSplit }: CompareStageProps) {
  const t = useT();
  const [width, measure] = useMeasuredWidth();
  const earlierAddress = usePhotoAddress(earlier.uri);
  const laterAddress = usePhotoAddress(later.uri);
  // Where the stage begins on the page. It is a ref because it is needed only between touch events
  // and should cause no render.
  const leftEdge = useRef(0);

  const dragging: ViewProps = {
    onStartShouldSetResponder: () => true,
    // The grant only notes the edge, so a tap without movement leaves the split alone.
    onResponderGrant({ nativeEvent: { pageX, locationX } }) {
      // A touch at 120 on the page and 100 within the stage puts the edge at 20. `locationX`
      // counts from the view that was touched, so the layer of photos must go on letting touches
      // through to the stage.
      leftEdge.current = pageX - locationX;
    },
    onResponderMove({ nativeEvent: { pageX } }) {
      // With the edge at 20 and a width of 350, a finger at 195 gives 50, and one at 30 gives 3,
      // which is raised to 5. Before the first layout the width is 0 and could not be divided by.
      if (width > 0) onSplit(clamp(Math.round(((pageX - leftEdge.current) / width) * 100), SPLIT.min, SPLIT.max));
    },
  };

  return (
    <View onLayout={measure} {...dragging} style={[styles.stage, gestures.sideDragSurface]} testID="compare-stage">
      <View style={[StyleSheet.absoluteFill, touches.none]}>
        <Image source={laterAddress} accessibilityLabel={t.later} contentFit="cover" style={StyleSheet.absoluteFill} />
        <View style={[styles.band, { width: `${split}%` }]}>
          <Image
            source={earlierAddress}
            accessibilityLabel={t.earlier}
            contentFit="cover"
            style={[styles.band, { width }]}
          />
        </View>
        <View style={[styles.divide, { left: `${split}%` }]} />
        <View style={styles.names}>
          <CapsText style={styles.name}>{t.earlier}</CapsText>
          <CapsText style={styles.name}>{t.later}</CapsText>
        </View>
      </View>
    </View>
  );
}

/**
 * Shared by the bands and the divide, which set only their horizontal place and width.
 */
const fullHeight = { position: 'absolute', top: 0, bottom: 0 } as const;

const styles = StyleSheet.create({
  stage: { aspectRatio: 3 / 4, borderRadius: radius.md, overflow: 'hidden', backgroundColor: colors.paperSunken },
  band: { ...fullHeight, left: 0, overflow: 'hidden' },
  divide: { ...fullHeight, width: DIVIDE_WIDTH, marginLeft: -DIVIDE_WIDTH / 2, backgroundColor: colors.paperElevated },
  names: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 'auto', padding: space.sm },
  name: {
    ...type.kicker,
    color: LIGHT.paper,
    textShadowColor: LIGHT.ink,
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
});
