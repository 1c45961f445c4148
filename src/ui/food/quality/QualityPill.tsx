import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Scored } from '@/lib/catalog/quality/records';
import { Touchable } from '../../controls/Touchable';
import { CapsText } from '../../text/CapsText';
import { Text } from '../../text/Text';
import { radius, sans, serif } from '../../theme/tokens';
import { BAND_COLORS } from './bandColors';
import { bandName } from './bandName';
import { QualityDialog } from './QualityDialog';

interface QualityPillProps {
  quality: Scored;
  /** Adds the band's name. */
  withLabel?: boolean;
  /** The score is a whole day's. */
  day?: boolean;
  /** The score is estimated from the kind of product. */
  estimate?: boolean;
  /** Makes the pill a button with the caller's own action. Wins over `name`. */
  onPress?: () => void;
  /** Makes the pill a button that explains the score in a dialog with this heading. */
  name?: string;
  /** A note for that dialog. */
  detail?: ReactNode;
  testID?: string;
}

/** With `onPress` or `name` it is a button, and belongs beside a row's own pressable, not inside it. */
export function QualityPill({ quality, withLabel, day, estimate, onPress, name, detail, testID }: QualityPillProps) {
  const t = useT();
  // Null until the first press: a long list of pills mounts no dialogs.
  const [explaining, setExplaining] = useState<boolean | null>(null);
  const { ground, text: color } = BAND_COLORS[quality.band];

  const scoreLabel = `${t.qualityLabel} ${quality.score}`;
  const pill = {
    'aria-label': estimate ? `${scoreLabel}, ${t.qualityEstimate}` : scoreLabel,
    style: [styles.pill, { backgroundColor: ground }],
    testID,
  };
  const face = (
    <>
      <Text style={[styles.score, { color }]}>{estimate ? `≈ ${quality.score}` : quality.score}</Text>
      {withLabel ? <CapsText style={[styles.band, { color }]}>{bandName(t, quality.band, day)}</CapsText> : null}
    </>
  );

  if (!onPress && !name) {
    return (
      <View role="img" accessible {...pill}>
        {face}
      </View>
    );
  }
  return (
    <>
      <Touchable
        {...pill}
        accessibilityHint={t.qualityTapHint}
        hitSlop={6}
        onPress={onPress ?? (() => setExplaining(true))}
      >
        {face}
      </Touchable>
      {name && explaining !== null ? (
        <QualityDialog
          visible={explaining}
          onClose={() => setExplaining(false)}
          name={name}
          quality={quality}
          detail={detail}
          testID={`${testID ?? 'quality'}-dialog`}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  pill: {
    minWidth: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: radius.pill,
  },
  score: { ...serif(14, 'bold'), lineHeight: 18 },
  band: { ...sans(11, 'bold'), letterSpacing: 0.6 },
});
