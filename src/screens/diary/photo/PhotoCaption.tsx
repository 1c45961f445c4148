/*
 * Draws the band of text at the foot of the photo: when the meal was eaten, what it is called, its
 * macros, and a button to edit it. It holds no state of its own. The meal comes from the parent,
 * the wording from the helpers in `mealCaption`, and a press on the button goes back up through
 * `onEdit`.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { mealMacros } from '@/lib/meal/macros';
import { formatMacrosLine } from '@/lib/meal/macrosLine';
import type { Meal } from '@/lib/meal/records';
import { Button } from '@/ui/controls/Button';
import { columnStyle } from '@/ui/page/columns';
import { Headline } from '@/ui/text/Headline';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { colors, space, touches } from '@/ui/theme/tokens';
import { mealName, slotAndTime } from '../mealCaption';

interface PhotoCaptionProps {
  meal: Meal;
  onEdit: () => void;
}

/**
 * The bottom inset is added to the band's padding instead of being a margin, so the veil still
 * reaches the screen's edge while the button stays above the inset. A meal whose status is not
 * `logged` gets no macros line.
 */
export function PhotoCaption({ meal, onEdit }: PhotoCaptionProps) {
  const t = useT();
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.band, { paddingBottom: insets.bottom + space.md }]}>
      <View style={[StyleSheet.absoluteFill, styles.veil, touches.none]} />
      <View style={styles.texts}>
        <Kicker style={styles.quiet}>{slotAndTime(t, meal)}</Kicker>
        <Headline role="heading" numberOfLines={2} style={styles.title}>
          {mealName(t, meal)}
        </Headline>
        {meal.status === 'logged' ? (
          <Muted style={styles.quiet}>
            {formatMacrosLine(mealMacros(meal.items, meal.userPortion), t.macroLetters)}
          </Muted>
        ) : null}
        <Button label={t.editMeal} variant="secondary" size="sm" icon="pencil" onPress={onEdit} style={styles.edit} />
      </View>
    </View>
  );
}

/**
 * The veil is a layer of its own because an opacity set on `band` would fade the texts along with
 * the background.
 */
const styles = StyleSheet.create({
  band: { paddingTop: space.md, paddingHorizontal: 20 },
  veil: { backgroundColor: colors.captureBg, opacity: 0.72 },
  texts: { ...columnStyle, gap: space.xxs },
  title: { color: colors.white },
  quiet: { color: colors.captureMuted },
  edit: { alignSelf: 'flex-start', marginTop: space.xs },
});
