/*
 * Lays out a service summary: what is waiting, the main figures beside those of the period before,
 * the figures per day and the state of the catalogue. It fetches nothing itself, so any screen
 * that has a `ServiceSummary` can show it.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useFormat } from '@/lib/admin/formats';
import type { PeriodTotals, ServiceSummary } from '@/lib/admin/home/wire';
import type { WaitingItem } from '@/lib/admin/place';
import { space } from '@/ui/theme/tokens';
import { Stat, StatRow } from '../kit/figures/Stat';
import { CatalogLines } from './CatalogLines';
import { PerDay } from './PerDay';
import { Waiting } from './Waiting';

interface HomeSummaryProps {
  data: ServiceSummary;
  /** Without it, no row leads anywhere. */
  onOpen?: (target: WaitingItem) => void;
}

export function HomeSummary({ data, onOpen }: HomeSummaryProps) {
  const t = useT();
  const { count, usd } = useFormat();
  const { totals, before, cost, freshness } = data;
  // Spreads one total into the props of a `Stat`: 12 now after 10 before gives `now` 12, `before`
  // 10 and the formatted 12 as `value`. Cost lives outside `totals`, so its row spells these out.
  const figure = (name: keyof PeriodTotals) => ({
    value: count(totals[name]),
    now: totals[name],
    before: before[name],
  });

  // `freshness` may be absent or carry an `error`; either way just the catalogue lines are left
  // out.
  return (
    <View style={styles.summary}>
      <Waiting data={data} onOpen={onOpen} />
      <StatRow caption={t.admChangeCaption}>
        <Stat label={t.admActPeople} {...figure('people')} />
        <Stat label={t.admActNew} {...figure('newPeople')} />
        <Stat label={t.admActMeals} {...figure('meals')} />
        <Stat label={t.admHomeReturned} note={t.admHomeReturnedSub} {...figure('returned')} />
        <Stat label={t.admHomeCost} value={usd(cost.period)} now={cost.period} before={cost.before} moreIsWorse />
      </StatRow>
      <PerDay days={data.days} totals={totals} />
      {freshness && !('error' in freshness) ? <CatalogLines catalog={freshness} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { gap: space.xl },
});
