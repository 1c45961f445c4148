/*
 * Shows a fact in a tinted box that fades in once. The opacity belongs to the mounted box and not
 * to its text, which is why the caller has to remount it for each new fact.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Icon } from '@/ui/icon/Icon';
import { timing } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, type } from '@/ui/theme/tokens';

const FADE_MS = 450;

interface FactBoxProps {
  fact: string;
}

/** Fades in when it is mounted: key it by its fact. */
export function FactBox({ fact }: FactBoxProps) {
  const t = useT();
  // Starts invisible; the effect below brings it to 1.
  const opacity = useAnimatedValue(0);

  // Runs on mount only, since the animated value stays the same. A new fact given to the same box
  // would swap the words at full opacity, without a fade.
  useEffect(() => {
    timing(opacity, 1, FADE_MS).start();
  }, [opacity]);

  return (
    <Animated.View style={[styles.box, { opacity }]}>
      <Icon name="bulb-outline" size={20} color={colors.gold} />
      <View style={styles.words}>
        <CapsText style={styles.kicker}>{t.analysisDidYouKnow}</CapsText>
        <Text style={styles.fact}>{fact}</Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', gap: 10, padding: space.sm, borderRadius: radius.sm, backgroundColor: colors.goldSoft },
  words: { flex: 1, gap: 2 },
  kicker: { ...type.kicker, color: colors.gold },
  fact: { ...sans(15), lineHeight: 21, color: colors.inkSoft },
});
