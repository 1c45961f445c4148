/*
 * Charts the basket's totals at the chains over time, in a card with a headline and a choice of
 * period. The hook supplies the baskets to show and their totals, and historyCard turns these and
 * the period into what is drawn, such as the charted chains, the leader and the number of days.
 * The component itself holds only the period and puts the results into words.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { euros } from '@/lib/prices/format';
import type { ChainBasket } from '@/lib/prices/history/chainBaskets';
import { type HistoryWindow, historyCard, historyHeadline, totalTick } from '@/lib/prices/history/historyCard';
import { useBasketHistory } from '@/lib/prices/history/useBasketHistory';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Segmented } from '@/ui/controls/Segmented';
import { Card } from '@/ui/page/Card';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { sans, serif, space } from '@/ui/theme/tokens';
import { PriceChart } from '../chart/PriceChart';

interface BasketHistoryProps {
  baskets: readonly ChainBasket[];
  shelf: Shelf;
  /** Takes the place of the note on substitutes. */
  note?: string;
}

export function BasketHistory({ baskets, shelf: { catalog }, note }: BasketHistoryProps) {
  const t = useT();
  const locale = useUiLocale();
  const [period, setPeriod] = useState<HistoryWindow>('months');
  const { shown, totals } = useBasketHistory(baskets, catalog);

  const card = historyCard(shown, totals, catalog.version, period);
  // Stands after the hooks, so the chosen period is kept while there is no card to show.
  if (!card) return null;

  const { charted, leader, change, days, switchable } = card;
  // Without retailers in the catalog there are no names, and the headline falls back on the
  // chain's id.
  const names = catalog.retailers ?? {};
  // Sorted to make a key for the chart that depends on which chains are charted and not on their
  // order: [b, a] and [a, b] both give "a,b". The chart therefore starts afresh only when a chain
  // comes or goes. The sort works on the new array from `map`, so `charted` keeps its own order.
  const chainIds = charted.map(({ retailer }) => retailer).sort();
  // One charted chain with a substitute is enough for the note. A note that is passed in wins even
  // when it is empty, as `??` gives way only to null and undefined, and then no note is shown.
  const shownNote = note ?? (charted.some(({ similar }) => similar > 0) ? t.basketHistorySimilar : null);
  const periods = [
    { value: 'months', label: t.basketHistoryMonths },
    { value: 'year', label: t.basketHistoryYear },
  ] as const;

  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text role="heading" style={serif(20)}>
          {t.basketHistoryTitle}
        </Text>
        {switchable ? (
          <View style={styles.periods}>
            <Segmented options={periods} value={period} onChange={setPeriod} label={t.basketHistoryTitle} />
          </View>
        ) : null}
      </View>
      {change ? (
        <Text style={sans(15, 'semibold')}>{historyHeadline(t, locale, names[leader] ?? leader, change)}</Text>
      ) : null}
      <PriceChart
        key={chainIds.join()}
        history={totals}
        offers={charted.map(({ retailer, total }) => ({ retailer, price: total }))}
        names={names}
        today={catalog.version}
        money={euros(locale)}
        title={null}
        days={days}
        formatTick={(total) => totalTick(total, locale)}
      />
      {shownNote ? <Muted>{shownNote}</Muted> : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  periods: { width: 200 },
});
