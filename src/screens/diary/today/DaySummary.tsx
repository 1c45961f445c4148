/*
 * Adds up a day's meals and shows them against the daily targets, with the day's quality as a
 * footer that opens the score page. It is memoized, so it renders again only when a prop or
 * something its hooks watch changes; callers should therefore keep the `meals` array stable.
 * Nothing is stored here: macros and quality are worked out from the meals on each render.
 */
import { router } from 'expo-router';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDailyTargets } from '@/lib/body/targets/useDailyTargets';
import { useLoadedCatalog } from '@/lib/catalog/load/useLoadedCatalog';
import { dayMacros } from '@/lib/meal/macros';
import { dayQuality } from '@/lib/meal/mealQuality';
import type { Meal } from '@/lib/meal/records';
import type { LocalDate } from '@/lib/time/localDate';
import { Touchable } from '@/ui/controls/Touchable';
import { QualityPill } from '@/ui/food/quality/QualityPill';
import { useScoreCare } from '@/ui/food/quality/useScoreCare';
import { MacroSummary } from '@/ui/food/summary/MacroSummary';
import { Icon } from '@/ui/icon/Icon';
import { Kicker } from '@/ui/text/Kicker';
import { colors, space } from '@/ui/theme/tokens';

interface DaySummaryProps {
  day: LocalDate;
  /**
   * Picks the targets and settles whether `day` is past, so an older day is also measured against
   * the targets fetched for today.
   */
  today: LocalDate;
  meals: readonly Meal[];
}

/** The day against the current targets, which are the only ones known. */
export const DaySummary = memo(function DaySummary({ day, today, meals }: DaySummaryProps) {
  const t = useT();
  const { targets } = useDailyTargets(today);
  useScoreCare();
  // An empty day has no score to keep up to date. On a new device, the catalog would come in the diary's way.
  useLoadedCatalog(meals.length > 0);
  // Without a quality for the day the footer is left out, and with it the way to the score page.
  const quality = dayQuality(meals);

  // The press passes only the date on, so the score page has to find the meals by itself.
  const footer = quality && (
    <View style={styles.footer} testID="day-quality">
      <Kicker>{t.dayQualityTitle}</Kicker>
      <Touchable
        aria-label={t.dayQualityTitle}
        hitSlop={12}
        onPress={() => router.push({ pathname: '/day-score', params: { date: day } })}
        style={styles.score}
      >
        <QualityPill quality={quality} withLabel day testID="day-quality-pill" />
        <Icon name="chevron-forward" size={16} color={colors.muted} />
      </Touchable>
    </View>
  );
  // The comparison is strict: yesterday counts as past, today and later days do not. It relies on
  // local dates sorting in calendar order.
  return <MacroSummary macros={dayMacros(meals)} targets={targets} past={day < today} footer={footer} />;
});

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  score: { flexDirection: 'row', alignItems: 'center', gap: space.xxs },
});
