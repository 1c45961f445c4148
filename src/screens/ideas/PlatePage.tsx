/*
 * Frames scrolling content over a fixed dock whose button logs `picks` as a meal. A press hands
 * `log` and the failure text to `run`, whose `busy` drives the button's spinner and whose `error`
 * fills the banner above it.
 */
import { useQueryClient } from '@tanstack/react-query';
import { router } from 'expo-router';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { type FoodAmount, logFoodsAsMeal } from '@/lib/diary/actions/logFoods';
import { Button } from '@/ui/controls/Button';
import { useAttempt } from '@/ui/controls/useAttempt';
import { Banner } from '@/ui/notices/Banner';
import { columnStyle } from '@/ui/page/columns';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { ruleAbove, space } from '@/ui/theme/tokens';

interface PlatePageProps {
  picks: readonly FoodAmount[];
  logLabel: string;
  /** Stands under the button that logs. */
  secondAction?: ReactNode;
  children: ReactNode;
}

/** A page about something to eat, over a dock that logs it. The new meal then takes the page's place. */
export function PlatePage({ picks, logLabel, secondAction, children }: PlatePageProps) {
  const t = useT();
  const queryClient = useQueryClient();
  // The inset is added to the dock's own padding, which keeps the buttons clear of the system bar
  // at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // The dock takes its side padding from here too, so its buttons line up with the content.
  const pad = usePagePad(0, space.lg, { column: true });
  const { busy, error, run } = useAttempt<'log'>();

  // The route changes only once the new meal's id is there, so a failed log leaves the page
  // standing. It is replaced and not pushed, so that going back does not return to a plate that is
  // already logged.
  async function log() {
    const { mealId } = await logFoodsAsMeal(picks, queryClient);
    router.replace(`/meal/${mealId}`);
  }

  return (
    <Screen>
      <PageScroll contentContainerStyle={pad}>{children}</PageScroll>
      <View style={[styles.dock, { paddingBottom: bottom + space.sm }]}>
        <View style={[styles.actions, { paddingHorizontal: pad.paddingHorizontal }]}>
          {error ? <Banner tone="danger">{error}</Banner> : null}
          <Button label={logLabel} loading={busy !== null} onPress={() => run('log', log, () => t.ideaLogFailed)} />
          {secondAction}
        </View>
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  dock: { ...ruleAbove, paddingTop: space.sm },
  actions: { ...columnStyle, gap: space.xs },
});
