/*
 * Shows the quality score of one diary day and the foods behind it. The screen takes the day from
 * the route and sets up the scrolling page with a back button floating above it. `DayScore` loads
 * that day's meals and settles on an error, placeholders, an empty text or the score with its
 * foods.
 */
import { useLocalSearchParams } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT, useUiLocale } from '@/i18n/useT';
import { dayOfParam } from '@/lib/diary/days/turning';
import { useMeals } from '@/lib/diary/queries/hooks';
import { dayQuality } from '@/lib/meal/mealQuality';
import { formatLocalDateLong } from '@/lib/time/format';
import type { LocalDate } from '@/lib/time/localDate';
import { useToday } from '@/lib/time/useToday';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { FirstPullNotice } from '@/shell/refresh/FirstPullNotice';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { IconButton } from '@/ui/controls/IconButton';
import { ScoreCard } from '@/ui/food/quality/ScoreCard';
import { useLiveScores } from '@/ui/food/quality/useLiveScores';
import { RetryBanner } from '@/ui/notices/RetryBanner';
import { Skeleton } from '@/ui/notices/Skeleton';
import { ColumnOverlay } from '@/ui/page/ColumnOverlay';
import { PageHeader } from '@/ui/page/PageHeader';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { DayFoods } from './dayScore/DayFoods';

/**
 * Added to the top inset as padding, so the header starts below the back button, which lies over
 * the page and takes no room in it.
 */
const BACK_BUTTON_ROOM = 52;

/** Explains a day's quality score by its foods. */
export function DayScoreScreen() {
  const t = useT();
  const locale = useUiLocale();
  const day = dayOfParam(useLocalSearchParams().date, useToday());
  const { top } = useSafeAreaInsets();
  const pad = usePagePad(top + BACK_BUTTON_ROOM, space.xxl, { column: true });
  const goBack = useGoBack();

  return (
    <Screen>
      {/* Nothing in it takes the focus, so a keyboard could not scroll it otherwise. */}
      <PageScroll tabIndex={0} contentContainerStyle={pad}>
        <PageHeader title={t.dayQualityTitle} subtitle={formatLocalDateLong(day, locale)} />
        <FirstPullNotice />
        <DayScore day={day} />
      </PageScroll>
      <ColumnOverlay style={{ top: top + space.sm }}>
        <View style={styles.back}>
          <IconButton name="chevron-back" accessibilityLabel={t.back} onPress={goBack} />
        </View>
      </ColumnOverlay>
    </Screen>
  );
}

interface DayScoreProps {
  day: LocalDate;
}

function DayScore({ day }: DayScoreProps) {
  const t = useT();
  const { data: meals, isError, refetch } = useMeals(day);
  // Only an empty or missing list counts as still arriving: meals already there are shown at once,
  // while an empty day waits behind the placeholders and is not called empty too early. The hook
  // stands on the left of `&&` so that it runs on every render.
  const arriving = useDiaryArriving() && !meals?.length;
  // Called for its effect alone, and above the early returns so that the order of hooks stays the
  // same.
  useLiveScores();

  // Tested before the meals, so a failed load offers a retry in place of endless placeholders,
  // even if older meals are at hand.
  if (isError) {
    return <RetryBanner message={t.diaryLoadError} onRetry={() => void refetch()} />;
  }
  if (!meals || arriving) {
    return (
      <>
        <Skeleton height={150} />
        <Skeleton height={260} />
      </>
    );
  }

  const quality = dayQuality(meals);
  // A day can have loaded properly and still yield no quality; it then gets the empty-day text and
  // no card.
  if (!quality) return <Muted>{t.emptyDayTitle}</Muted>;
  return (
    <>
      <ScoreCard quality={quality} day testID="day-score" />
      <DayFoods quality={quality} />
    </>
  );
}

const styles = StyleSheet.create({
  back: { alignSelf: 'flex-start', marginLeft: space.md },
});
