/*
 * Draws an icon in the middle of a filled circle, taking both colours from one named tone.
 */
import { StyleSheet, View } from 'react-native';
import { Icon, type IconName } from '../icon/Icon';
import { colors, radius } from '../theme/tokens';

/**
 * Each tone pairs a ground with an ink that is drawn on it. The keys are also the values that the
 * `tone` prop accepts, so a new entry here is enough to offer a new tone.
 */
const TONES = {
  soft: { ground: colors.oliveSoft, ink: colors.oliveDark },
  /** Like `soft`, with a lighter icon. */
  quiet: { ground: colors.oliveSoft, ink: colors.olive },
  /** On a ground that is itself soft. */
  paper: { ground: colors.paperElevated, ink: colors.oliveDark },
  filled: { ground: colors.oliveFill, ink: colors.onAccent },
};

interface RoundMarkProps {
  icon: IconName;
  size: number;
  tone?: keyof typeof TONES;
}

export function RoundMark({ icon, size, tone = 'soft' }: RoundMarkProps) {
  const { ground, ink } = TONES[tone];
  return (
    <View style={[styles.mark, { width: size, height: size, backgroundColor: ground }]}>
      <Icon name={icon} size={Math.round(size / 2)} color={ink} />
    </View>
  );
}

const styles = StyleSheet.create({
  mark: { alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
});
