/*
 * Wraps a ScrollView in one of two ways to refresh, chosen by `pull.hasControl`. With it, the
 * platform's RefreshControl calls `run`; without it, the watched gesture moves the whole list by
 * `offset` and uncovers the indicator. `usePullToRefresh` holds the state for both.
 */
import { useQueryClient } from '@tanstack/react-query';
import type { Ref } from 'react';
import { Animated, RefreshControl, ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { pull } from '@/platform/input/pull';
import { usePageBleed } from '@/ui/page/usePageBleed';
import { colors } from '@/ui/theme/tokens';
import { PullIndicator } from './PullIndicator';
import { refreshEverything } from './refreshEverything';
import { usePullToRefresh } from './usePullToRefresh';

interface RefreshableScrollViewProps extends ScrollViewProps {
  ref?: Ref<ScrollView>;
  /** What a pull does, in place of refreshing everything. */
  onRefresh?: () => Promise<unknown>;
}

/** A page's scroller that can be pulled down to refresh. */
export function RefreshableScrollView({
  onRefresh,
  style,
  contentContainerStyle,
  ...rest
}: RefreshableScrollViewProps) {
  const queryClient = useQueryClient();
  const bleed = usePageBleed();
  // A rejected `onRefresh` is caught in the hook and logged, so the spinner still stops.
  const { frame, offset, refreshing, run } = usePullToRefresh(onRefresh ?? (() => refreshEverything(queryClient)));
  const control = <RefreshControl refreshing={refreshing} onRefresh={run} colors={[colors.olive]} />;

  // The frame must hide its overflow, since the indicator waits above the list's top edge. `rest`
  // carries the caller's `ref` to the ScrollView and may change the throttle, but not
  // `refreshControl`, which is set after it.
  return (
    <View ref={frame} style={[styles.frame, bleed?.style]}>
      <Animated.View style={[styles.list, { transform: [{ translateY: offset }] }]}>
        {pull.hasControl ? null : <PullIndicator offset={offset} refreshing={refreshing} />}
        <ScrollView
          scrollEventThrottle={16}
          {...rest}
          refreshControl={pull.hasControl ? control : undefined}
          style={[bleed?.scroll, style]}
          contentContainerStyle={[bleed?.content, contentContainerStyle]}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  list: { flex: 1 },
});
