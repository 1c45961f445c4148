/*
 * Builds the progress page from the plan, recent meals and the health connection, and picks one of
 * three arrangements: a welcome for someone with no data, setup and goal cards alone, or those
 * cards with charts. The flags in the middle decide this and depend on one another, with hasMeals
 * being three-valued. On a wide window the cards and charts stand side by side; otherwise they are
 * stacked.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { useHealth } from '@/lib/body/health/useHealth';
import { usePlan } from '@/lib/body/usePlan';
import { useLoggedHistory } from '@/lib/diary/queries/hooks';
import { FirstPullNotice } from '@/shell/refresh/FirstPullNotice';
import { RefreshableScrollView } from '@/shell/refresh/RefreshableScrollView';
import { useDiaryArriving } from '@/shell/refresh/useDiaryArriving';
import { useSettings } from '@/state/settings';
import { Skeleton } from '@/ui/notices/Skeleton';
import { centredColumn } from '@/ui/page/columns';
import { PageHeader } from '@/ui/page/PageHeader';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { space } from '@/ui/theme/tokens';
import { FoodProgress } from './food/FoodProgress';
import { GoalCard } from './journey/GoalCard';
import { ProgressViews } from './ProgressViews';
import { ProgressWelcome } from './start/ProgressWelcome';
import { SetupSteps } from './start/SetupSteps';

const RECENT_DAYS = 28;
const BOTTOM_PADDING = 48;

export function ProgressScreen() {
  const t = useT();
  const pad = usePagePad(useSafeAreaInsets().top, BOTTOM_PADDING);
  const wide = useWideLayout();
  const { hasGoal, hasMetrics, progress, fat, effort, weighIns } = usePlan();
  const goalKg = useSettings((settings) => settings.goalWeightKg);
  const targetDate = useSettings((settings) => settings.goalTargetDate);
  const connected = useHealth((health) => health.connected);
  const history = useLoggedHistory(RECENT_DAYS);
  // Arriving matters only while no meals are at hand; once some are, they are shown even if more
  // are on the way.
  const arriving = useDiaryArriving() && !history.data?.length;

  // Null means not known yet, false means none, true means some. Keeping null apart stops the page
  // from claiming there are no meals while they load or may still arrive.
  const hasMeals = history.isPending || arriving ? null : Boolean(history.data?.length);
  // A connected health store counts even before the first weigh-in.
  const hasBodyData = weighIns.length > 0 || connected;
  const hasCharts = hasBodyData || hasMeals === true;
  // Null passes as well as false here, so a person without a goal or body data lands in this
  // branch while meals are unknown. A placeholder stands there until the answer is false, which
  // brings the welcome, or true, which leads to the charts.
  const isNew = !hasGoal && !hasBodyData && !hasMeals;
  const sideBySide = wide && hasCharts;

  // With body data the charts come with a body and food switch; with meals alone only the food
  // chart is shown. The goal card needs a goal weight, while the setup steps get the three-valued
  // hasMeals and so can tell unknown from none.
  return (
    <Screen>
      <RefreshableScrollView contentContainerStyle={pad}>
        <PageHeader title={t.progressTitle} />
        <FirstPullNotice />
        {isNew ? (
          <View style={[styles.group, styles.alone]}>
            {hasMeals === null ? <Skeleton height={260} /> : <ProgressWelcome />}
          </View>
        ) : (
          <View style={sideBySide ? styles.beside : styles.group}>
            <View style={[styles.group, sideBySide && styles.lead, wide && !sideBySide && styles.alone]}>
              {goalKg === null ? null : (
                <GoalCard
                  progress={progress}
                  fat={fat}
                  effort={effort}
                  goalKg={goalKg}
                  targetDate={targetDate}
                  weighInCount={weighIns.length}
                />
              )}
              <SetupSteps hasMetrics={hasMetrics} hasGoal={hasGoal} hasMeals={hasMeals} lead={!hasGoal} />
            </View>
            {hasCharts ? (
              <View style={[styles.group, wide && styles.rest]}>
                {hasBodyData ? <ProgressViews progress={progress} targetDate={targetDate} /> : <FoodProgress />}
              </View>
            ) : null}
          </View>
        )}
      </RefreshableScrollView>
    </Screen>
  );
}

/**
 * The lead column has a fixed width and the charts take the rest; alone centres a single column
 * when nothing stands beside it.
 */
const styles = StyleSheet.create({
  beside: { flexDirection: 'row', alignItems: 'flex-start', gap: space.lg },
  group: { gap: space.md },
  alone: centredColumn(560),
  lead: { width: 380 },
  rest: { flex: 1 },
});
