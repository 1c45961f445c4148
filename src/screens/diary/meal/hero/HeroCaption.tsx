/*
 * Writes the caption over the meal's picture: a line with slot, time and day that opens the time
 * editor, then the title and, where it helps, the dish's other name. It reports its laid-out
 * height through onHeight, from which MealHero sizes the lower scrim. While the meal is being
 * analyzed or is queued, the time line cannot be pressed and loses its chevron.
 */
import { StyleSheet, View } from 'react-native';
import { hidesOtherName, type UiLocale } from '@/i18n/locale';
import type { StringTable } from '@/i18n/strings';
import { useT, useUiLocale } from '@/i18n/useT';
import { isQueued } from '@/lib/analysis/status';
import type { Meal } from '@/lib/meal/records';
import { formatLocalDateLong } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { dotted } from '@/lib/values/text/dotted';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { LIGHT } from '@/ui/theme/palettes';
import { sans, space, touches, type } from '@/ui/theme/tokens';
import { slotAndTime } from '../../mealCaption';

/**
 * Counted in characters: a title of 28 keeps the full size, one of 29 gets the smaller type of
 * longTitle.
 */
const LONG_TITLE_FROM = 29;

interface HeroCaptionProps {
  meal: Meal;
  title: string;
  onEditTime: () => void;
  /**
   * Called on each layout change, so also when a new title wraps onto another line.
   */
  onHeight: (height: number) => void;
}

/**
 * The day is written only when it is not today; a meal of today passes null for it and shows just
 * its slot and time.
 */
function timeLine(meal: Meal, today: LocalDate, t: StringTable, locale: UiLocale): string {
  const day = meal.localDate === today ? null : formatLocalDateLong(meal.localDate, locale);
  return dotted(slotAndTime(t, meal), day);
}

/**
 * Without dishNameEl the title already falls back to dishNameEn, so returning it here would show
 * the same name twice. Equal names are dropped for the same reason.
 */
function otherName({ dishNameEl, dishNameEn }: Meal, locale: UiLocale): string | null {
  return dishNameEl && dishNameEl !== dishNameEn && !hidesOtherName(locale, dishNameEl) ? dishNameEn : null;
}

export function HeroCaption({ meal, title, onEditTime, onHeight }: HeroCaptionProps) {
  const t = useT();
  const locale = useUiLocale();
  const today = useToday();
  const analyzing = meal.status === 'analyzing';
  const awaitsReading = analyzing || isQueued(meal);
  // During analysis the title is a progress text and not a dish name, so another name beneath it
  // would make no sense. A queued meal keeps its subtitle.
  const subtitle = analyzing ? null : otherName(meal, locale);

  return (
    <View
      style={[styles.caption, touches.childrenOnly]}
      onLayout={({ nativeEvent }) => onHeight(nativeEvent.layout.height)}
    >
      <Touchable
        accessibilityHint={t.mealWhenTitle}
        disabled={awaitsReading}
        onPress={onEditTime}
        hitSlop={10}
        style={styles.when}
        testID="meal-when-open"
      >
        <CapsText style={styles.time}>{timeLine(meal, today, t, locale)}</CapsText>
        {awaitsReading ? null : <Icon name="chevron-down" size={14} color={LIGHT.paper} />}
      </Touchable>
      <View style={touches.none}>
        <Text
          role="heading"
          numberOfLines={3}
          style={[styles.title, title.length >= LONG_TITLE_FROM && styles.longTitle]}
        >
          {title}
        </Text>
        {subtitle ? (
          <Text numberOfLines={1} style={styles.subtitle}>
            {subtitle}
          </Text>
        ) : null}
      </View>
    </View>
  );
}

/** The scrim is thin where the caption begins, and yoghurt or a plate is as white as the letters. */
const HALO = { textShadowColor: LIGHT.ink, textShadowRadius: 4 };

/**
 * HALO must be declared above this call, which reads it while the module loads.
 */
const styles = StyleSheet.create({
  caption: { gap: space.xxs },
  when: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: space.xxs },
  time: { ...type.kicker, ...HALO, flexShrink: 1, letterSpacing: 1.2, color: LIGHT.paper },
  title: { ...type.title, ...HALO, color: LIGHT.white },
  longTitle: { fontSize: 26, lineHeight: 31 },
  subtitle: { ...sans(15), color: LIGHT.paper },
});
