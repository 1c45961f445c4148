/*
 * Shows the service summary for a chosen period, with a button that leads to `/admin`. The
 * selected key becomes a range through `periodFor`, the range drives `useStats`, and the reply
 * passes through `Loaded` to `HomeSummary`. The period switch and the button sit outside the error
 * branch, so they stay on screen when the request fails.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { useStats } from '@/lib/admin/home/summary';
import { periodFor } from '@/lib/admin/periods';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { HomeSummary } from './home/HomeSummary';
import { Loaded } from './kit/Loaded';
import { Segmented } from './kit/Segmented';

/**
 * These keys also index `t.admPeriods`, so a new period needs a label there and has to be one that
 * `periodFor` accepts.
 */
const PERIODS = ['d7', 'd30', 'd90'] as const;
const END_ROOM = 40;

export function StatsScreen() {
  const t = useT();
  const pad = usePagePad(0, useSafeAreaInsets().bottom + END_ROOM, { column: true });
  const [periodKey, setPeriodKey] = useState<(typeof PERIODS)[number]>('d30');
  const { data, isError } = useStats(periodFor(periodKey));
  const options = PERIODS.map((key) => ({ key, label: t.admPeriods[key] }));

  // `HomeSummary` gets no `onOpen` here, so its rows lead nowhere on this screen.
  return (
    <Screen>
      <PageScroll contentContainerStyle={pad}>
        <Segmented options={options} value={periodKey} onChange={setPeriodKey} />
        {isError ? (
          <Banner tone="danger">{t.statsFailed}</Banner>
        ) : (
          <Loaded reply={data} height={320}>
            {(summary) => <HomeSummary data={summary} />}
          </Loaded>
        )}
        <Button
          label={t.statsOpenAdmin}
          variant="secondary"
          size="sm"
          onPress={() => router.push('/admin')}
          style={styles.openAdmin}
        />
      </PageScroll>
    </Screen>
  );
}

const styles = StyleSheet.create({
  openAdmin: { alignSelf: 'flex-start' },
});
