/*
 * Draws a wide card that is a single trigger for photo intake. The badge, the texts and the arrow
 * all lie inside the trigger, so a touch on any of them counts. What a press does is left to
 * PhotoIntakeTrigger, which gets only the label, the looks and a test id from here.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { PhotoIntakeTrigger } from '@/ui/food/logWays/PhotoIntakeTrigger';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, shadows, space } from '@/ui/theme/tokens';

/** The first of the ways to log, and the largest. */
export function PhotoWay() {
  const t = useT();
  return (
    <PhotoIntakeTrigger
      accessibilityLabel={t.logWayPhoto}
      pressedOpacity={0.85}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      testID="log-way-photo"
    >
      <View style={styles.badge}>
        <Icon name="camera" size={28} color={colors.onAccent} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.label}>{t.logWayPhoto}</Text>
        <Text style={styles.hint}>{t.logWayPhotoHint}</Text>
      </View>
      <Icon name="arrow-forward" size={20} color={colors.onAccent} />
    </PhotoIntakeTrigger>
  );
}

/**
 * `texts` takes the free width, so the badge keeps its 58 and the arrow stays at the far edge. The
 * card has a least height, not a fixed one, so that longer texts can make it grow.
 */
const styles = StyleSheet.create({
  card: {
    ...shadows.card,
    minHeight: 112,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: space.sm,
    borderRadius: radius.md,
    backgroundColor: colors.clayFill,
  },
  pressed: { transform: [{ scale: 0.985 }] },
  badge: {
    width: 58,
    height: 58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: 'rgba(255, 255, 255, 0.18)',
  },
  texts: { flex: 1, gap: 2 },
  label: { ...serif(23), color: colors.onAccent },
  hint: { ...sans(15), color: colors.onAccent },
});
