/*
 * Assembles the page of one day and owns what opens over it: the day picker, a meal's actions and
 * the undo offer. The day, its meals and the swipe come from `turning`, and the arrows and the
 * picker both change the day through `turnTo`. While focused, the page also tells the capture
 * store which day is viewed. Most of the drawing is left to the header, notices and body.
 */
import { useCallback, useMemo, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useUiLocale } from '@/i18n/useT';
import { FEATURES } from '@/lib/config/features';
import { useRecentDays } from '@/lib/diary/queries/hooks';
import type { Meal } from '@/lib/meal/records';
import { formatLocalDateHeading } from '@/lib/time/format';
import { shiftLocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { ProposalNews } from '@/screens/barcode/proposals/ProposalNews';
import { InstallSuggestion } from '@/shell/install/InstallSuggestion';
import { RefreshableScrollView } from '@/shell/refresh/RefreshableScrollView';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { useCapture } from '@/state/capture';
import { useUndo } from '@/state/undo';
import { DayPicker } from '@/ui/calendar/DayPicker';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { useWhileFocused } from '@/ui/page/useWhileFocused';
import { space } from '@/ui/theme/tokens';
import { UndoOffer } from '@/ui/undo/UndoOffer';
import { BackToLog } from './BackToLog';
import { DayBody } from './DayBody';
import { DayHeader } from './DayHeader';
import { DayNotices } from './DayNotices';
import { LogButtons } from './LogButtons';
import { MealActions } from './meals/MealActions';
import { closeMealRow } from './meals/MealSwipeRow';
import { DayCues } from './turning/DayCues';
import type { DayTurning } from './turning/useDayTurning';

/** Lets the last meal scroll clear of the floating buttons. */
const BOTTOM_PADDING = 150;
/**
 * One shared array, so that a day without data passes the same `meals` on each render. A new `[]`
 * each time would defeat the memo of `DaySummary`.
 */
const NO_MEALS: readonly Meal[] = [];

interface DayPageProps {
  turning: DayTurning;
  /**
   * In the tab, the page adds the proposal news, the install suggestion and, if the feature is on,
   * the ideas link. Outside it, the page shows the link back to the log instead.
   */
  inTab: boolean;
}

export function DayPage({ turning, inTab }: DayPageProps) {
  // The header and the picker follow `day`, while the body and the cues follow `drawnDay`. Keep
  // them apart: swapping one for the other would put a heading or a cue on the wrong day during a
  // turn.
  const { day, drawnDay, swipe, turnTo } = turning;
  const locale = useUiLocale();
  const today = useToday();
  const pad = usePagePad(useSafeAreaInsets().top, BOTTOM_PADDING);
  const { data: meals = NO_MEALS, isPending, isError, refetch } = turning.meals;
  const undoShowing = useUndo(({ offer }) => offer !== null);
  const [pickerOpen, setPickerOpen] = useState(false);
  // Asked for only with the picker open or once the day has loaded empty. While the meals are
  // pending their data is undefined, which is not 0, so the query stays off.
  const { data: recentDays } = useRecentDays(pickerOpen || turning.meals.data?.length === 0);
  // Without recent days yet, this is an empty set, and the picker marks nothing.
  const marked = useMemo(() => new Set(recentDays?.map(({ localDate }) => localDate)), [recentDays]);
  const [actionsMeal, setActionsMeal] = useState<Meal | null>(null);
  // The callback does nothing on focus and returns `closeMealRow` as its cleanup, so a row left
  // open is closed when the page loses focus.
  useWhileFocused(useCallback(() => closeMealRow, []));

  // What is opened from this page logs on its day.
  const viewedDate = day === today ? '' : day;
  // The callback changes with `viewedDate`, so turning the day on a focused page updates the
  // store. `useCallback` keeps other renders from setting it again.
  useWhileFocused(useCallback(() => useCapture.getState().setViewedDate(viewedDate), [viewedDate]));

  const hasMeals = meals.length > 0;
  // A single meal ends the arriving state for this day, so the page shows what it has instead of
  // skeletons.
  const arriving = useDiaryArriving() && !hasMeals;
  const headingOf = (step: number) => formatLocalDateHeading(shiftLocalDate(drawnDay, step), locale);

  // Scrolling closes an open meal row and is switched off while the picker is up. The floating
  // buttons appear only when there are meals, because an empty day offers the ways to log in its
  // body. They are lifted only in the tab, where the undo offer is given a bottom position of its
  // own.
  return (
    <Screen style={styles.screen}>
      <RefreshableScrollView contentContainerStyle={pad} scrollEnabled={!pickerOpen} onScroll={closeMealRow}>
        {inTab ? null : <BackToLog />}
        <DayHeader day={day} onTurn={turnTo} onPick={() => setPickerOpen(true)} />
        {/* The header stands still, so that a second press finds the same button. */}
        <Animated.View style={[{ gap: pad.gap }, swipe.style]}>
          <DayNotices meals={meals} loadFailed={isError} onRetry={() => void refetch()} />
          {inTab ? <ProposalNews /> : null}
          {inTab ? <InstallSuggestion hasMeals={hasMeals || marked.size > 0} /> : null}
          <DayBody
            day={drawnDay}
            today={today}
            meals={meals}
            loading={isPending}
            arriving={arriving}
            withIdeas={inTab && FEATURES.ideas}
            swipe={swipe.gesture}
            onMealLongPress={setActionsMeal}
          />
        </Animated.View>
      </RefreshableScrollView>
      {swipe.swiped ? (
        <DayCues cue={swipe.cue} shown={swipe.cueShown} before={headingOf(-1)} after={headingOf(1)} />
      ) : null}
      {hasMeals ? <LogButtons lifted={inTab && undoShowing} /> : null}
      <DayPicker
        visible={pickerOpen}
        selected={day}
        marked={marked}
        onSelect={turnTo}
        onClose={() => setPickerOpen(false)}
      />
      {actionsMeal ? <MealActions meal={actionsMeal} onClosed={() => setActionsMeal(null)} /> : null}
      <UndoOffer bottom={inTab ? space.md : undefined} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  // The day slides past the screen's edges.
  screen: { overflow: 'hidden' },
});
