/*
 * Puts a food's prices into one card: the lowest price in the head, the list of offers, a chart of
 * past prices, perhaps a basket control, and a note on the source. Offers come from usePrices and
 * the history from a query on the product they belong to; the history feeds both the rows and the
 * chart. The chart is keyed by its retailers, so a change in which chains are listed, or in their
 * order, mounts a new chart instead of carrying old state over.
 */
import { useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { pkBrandOf } from '@/lib/catalog/shelf/prices';
import { euros, priceDay } from '@/lib/prices/format';
import { priceHistoryQuery } from '@/lib/prices/history/fetchPriceHistory';
import type { BasketPlace } from '@/lib/prices/product/modes';
import { isSamePackEverywhere } from '@/lib/prices/product/shownOffers';
import { Card } from '@/ui/page/Card';
import { Headline } from '@/ui/text/Headline';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { PriceChart } from '../../chart/PriceChart';
import { SampleLine } from '../../kit/SampleLine';
import { Note } from '../Note';
import { BasketControl } from './BasketControl';
import { OfferList } from './OfferList';
import { UnitPrice } from './UnitPrice';
import { usePrices } from './usePrices';

interface PricesCardProps {
  food: Food;
  /** Where the screen offers the basket. A bar stays in sight, and itself says when the prices are samples. */
  basket: BasketPlace | null;
}

/** What a food costs at the user's chains. Nothing when none of them sells it. */
export function PricesCard({ food, basket }: PricesCardProps) {
  const t = useT();
  const locale = useUiLocale();
  const { prices, offers } = usePrices(food);
  // Runs before the early return below because hooks must be called on each render, so the id may
  // still be undefined here. The empty default stands in while the history loads or if it fails:
  // the rows still show, and the chart is left out.
  const { data: history = [] } = useQuery(priceHistoryQuery(prices?.id));
  const [cheapest] = offers;
  // Past this point there is at least one offer, which the head and the list count on.
  if (!prices || !cheapest) return null;

  const money = euros(locale);
  // Decides where the unit price goes. If the pack is the same at all chains, it stands once in
  // the head and the rows leave it out; otherwise each row shows its own.
  const samePack = isSamePackEverywhere(offers);

  return (
    <Card style={styles.card} testID="prices">
      <View style={styles.head}>
        <Headline role="heading">{t.pricesTitle}</Headline>
        <View style={styles.from}>
          <Text style={styles.fromPrice}>{t.pricesFrom(money.format(cheapest.price))}</Text>
          {samePack ? <UnitPrice perUnit={cheapest.perUnit} unit={prices.unit} /> : null}
        </View>
      </View>
      {basket === 'bar' ? null : <SampleLine of={prices} />}
      {isPkFood(food) ? null : <Note>{t.pricesMatched(prices.product)}</Note>}
      <OfferList offers={offers} prices={prices} history={history} brand={pkBrandOf(food)} withUnitPrice={!samePack} />
      {prices.date && history.length > 0 ? (
        <PriceChart
          key={offers.map(({ retailer }) => retailer).join(',')}
          history={history}
          offers={offers}
          names={Object.fromEntries(offers.map(({ retailer, name }) => [retailer, name]))}
          today={prices.date}
          money={money}
          framed
        />
      ) : null}
      {basket === 'card' ? <BasketControl id={prices.id} /> : null}
      <Note style={styles.source}>
        {prices.date && !prices.sample
          ? `${t.pricesSource(priceDay(prices.date, locale), prices.source)}. ${t.pricesLinksNote} ${t.pricesShopsNote}`
          : t.pricesLinksNote}
      </Note>
    </Card>
  );
}

/**
 * The source note is set smaller than other notes, as it closes the card.
 */
const styles = StyleSheet.create({
  card: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: space.sm },
  from: { alignItems: 'flex-end' },
  fromPrice: { ...sans(17, 'bold'), color: colors.olive },
  source: { fontSize: 12, lineHeight: 17 },
});
