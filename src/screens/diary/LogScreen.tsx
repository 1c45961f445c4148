/*
 * Shows the diary's energy around one anchor date that the week, month and year views share. The
 * controls set the anchor and the period, the query reads the meals of that pair, and their
 * summary feeds the card and the line below it. The chosen period and the drawn one are kept
 * apart: the controls follow a press at once, while the card keeps the old period until the meals
 * of the new one are there.
 */
import { useMemo, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { usePeriodMeals } from '@/lib/diary/queries/hooks';
import { periodSummary } from '@/lib/diary/summary';
import type { LocalDate } from '@/lib/time/localDate';
import { type Period, periodBounds, shiftPeriod } from '@/lib/time/period';
import { useToday } from '@/lib/time/useToday';
import { useLastWhile } from '@/lib/values/useLastWhile';
import { FirstPullNotice } from '@/shell/refresh/FirstPullNotice';
import { RefreshableScrollView } from '@/shell/refresh/RefreshableScrollView';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { Segmented } from '@/ui/controls/Segmented';
import { type Direction, useSlideIn } from '@/ui/motion/useSlideIn';
import { Banner } from '@/ui/notices/Banner';
import { RetryBanner } from '@/ui/notices/RetryBanner';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Card } from '@/ui/page/Card';
import { PageHeader } from '@/ui/page/PageHeader';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { layout, space } from '@/ui/theme/tokens';
import { MonthHeat } from './log/MonthHeat';
import { PeriodNav } from './log/PeriodNav';
import { PeriodOverview } from './log/PeriodOverview';
import { WeekBars } from './log/WeekBars';
import { YearGrid } from './log/YearGrid';

const PERIODS = ['week', 'month', 'year'] as const;
const BOTTOM_PADDING = 48;

/** The diary's energy over a week, a month or a year. */
export function LogScreen() {
  const t = useT();
  const pad = usePagePad(useSafeAreaInsets().top, BOTTOM_PADDING);
  const [period, setPeriod] = useState<Period>('month');
  const today = useToday();
  // Null follows today, so the page moves on by itself when the date changes; a date set here
  // stays put.
  const [turnedTo, setTurnedTo] = useState<LocalDate | null>(null);
  const anchor = turnedTo ?? today;
  const { data: meals, isPending, isError, isPlaceholderData, refetch } = usePeriodMeals(anchor, period);
  // The period whose meals are on the page.
  const drawn = useLastWhile(
    useMemo(() => ({ anchor, period }), [anchor, period]),
    !isPlaceholderData,
  );
  // Takes the drawn anchor, not the chosen one, so that the slide goes with the change of content
  // and not with the press that asked for it.
  const slide = useSlideIn(drawn.anchor);
  const { byDate, daysLogged, average } = useMemo(() => periodSummary(meals ?? []), [meals]);
  // Matters just while there is nothing to average: a skeleton then replaces the notice of no
  // meals. Meals already here stay drawn while others arrive.
  const arriving = useDiaryArriving() && !average;

  /** The period that holds today stands for today, so that a shorter one opens there too. */
  function show(date: LocalDate, shown: Period) {
    const { start, end } = periodBounds(date, shown);
    // Both bounds count as inside. With today at 2026-03-31, a date of 2026-03-28 shown by month
    // lies in the same month, so null is stored and a later switch to the week opens on the 31st.
    // Shown by week, the 28th ends before today and is kept.
    setTurnedTo(start <= today && today <= end ? null : date);
    setPeriod(shown);
  }

  function turn(direction: Direction) {
    // The slide learns its side before the anchor changes, so it is known by the time the new
    // period is drawn.
    slide.arriveFrom(direction);
    show(shiftPeriod(anchor, period, direction), period);
  }

  // Elements for the three views are made on each render, but the card mounts just the one picked
  // by the drawn period.
  const views = {
    week: <WeekBars anchor={drawn.anchor} byDate={byDate} />,
    month: <MonthHeat anchor={drawn.anchor} byDate={byDate} />,
    year: <YearGrid anchor={drawn.anchor} byDate={byDate} onOpenMonth={(start) => show(start, 'month')} />,
  };

  return (
    <Screen>
      <RefreshableScrollView contentContainerStyle={pad}>
        <PageHeader title={t.logTitle} />
        <View style={styles.column}>
          <FirstPullNotice />
          <Segmented
            options={PERIODS.map((value) => ({ value, label: t[value] }))}
            value={period}
            onChange={(value) => show(anchor, value)}
          />
          <PeriodNav anchor={anchor} period={period} onTurn={turn} />
          {isError ? <RetryBanner message={t.periodLoadError} onRetry={() => void refetch()} /> : null}
          {isPending || arriving ? (
            <Skeleton height={56} />
          ) : (
            <>
              <Animated.View style={slide.style}>
                <Card>{views[drawn.period]}</Card>
              </Animated.View>
              {average ? (
                <PeriodOverview period={drawn.period} daysLogged={daysLogged} averageKcal={average.kcal} />
              ) : (
                <Banner>{t.noMealsThis(t[drawn.period])}</Banner>
              )}
            </>
          )}
        </View>
      </RefreshableScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  column: { maxWidth: layout.column, gap: space.md },
});
