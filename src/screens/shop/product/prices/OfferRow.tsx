/*
 * Shows one chain's offer: its name with badges, the price and a link to the chain, then
 * optionally the unit price and a line about the price's history. The facts worked out from the
 * history are used twice, for the look of the offer badge and for the history line. What is equal
 * for all rows comes in through OfferContext, and the list adds what differs.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { PriceList, PriceOffer } from '@/lib/catalog/shelf/prices';
import { euros } from '@/lib/prices/format';
import { priceFacts } from '@/lib/prices/history/priceFacts';
import type { PricePoint } from '@/lib/prices/history/pricePoint';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, radius, ruleAbove, sans, space, tabular } from '@/ui/theme/tokens';
import { ChainLink } from '../../kit/ChainLink';
import { PriceHistoryLine } from './PriceHistoryLine';
import { UnitPrice } from './UnitPrice';

/** What all rows of a product share. */
export interface OfferContext {
  prices: PriceList;
  history: readonly PricePoint[];
  brand: string | null;
  /**
   * False when the unit price is the same for all offers and the card's head already shows it.
   */
  withUnitPrice: boolean;
}

interface OfferRowProps extends OfferContext {
  offer: PriceOffer;
  /**
   * True for each row that shares the lowest price, not just for the first.
   */
  cheapest: boolean;
  /** Several chains share the lowest price. */
  tied: boolean;
  /**
   * Draws a line above the row; the list leaves it out for the first of a group.
   */
  ruled: boolean;
}

export function OfferRow({ offer, cheapest, tied, ruled, prices, history, brand, withUnitPrice }: OfferRowProps) {
  const t = useT();
  const money = euros(useUiLocale());
  const { retailer, name, price, perUnit, discount } = offer;
  // Without a date there is no day to judge the price by, so the row has neither facts nor a
  // history line.
  const { id, product, category, unit, date, sample } = prices;
  // A made-up offer gets no verdict: its chain is a real one.
  const facts = date ? priceFacts(history, retailer, price, discount && !sample, date) : null;
  // Only an explicit false gives the outlined warning badge. Missing facts, or facts without an
  // offer, keep the filled one, so an unjudged discount isn't shown as a false one.
  const offerLook = facts?.offer?.real === false ? styles.falseOffer : styles.offer;

  return (
    <View style={[styles.row, ruled && ruleAbove, cheapest && styles.onBand]} testID={`offer-${retailer}`}>
      <View style={styles.line}>
        <View style={styles.chain}>
          <Text style={sans(16, cheapest ? 'bold' : 'regular')}>{name}</Text>
          {cheapest && !tied ? <CapsText style={[styles.badge, styles.best]}>{t.pricesCheapest}</CapsText> : null}
          {discount ? <CapsText style={[styles.badge, offerLook]}>{t.pricesOffer}</CapsText> : null}
        </View>
        <Text style={cheapest ? styles.bestPrice : styles.price}>{money.format(price)}</Text>
        <ChainLink retailer={retailer} chain={name} id={id} name={product} category={category} brand={brand} />
      </View>
      {withUnitPrice ? <UnitPrice perUnit={perUnit} unit={unit} /> : null}
      {facts ? <PriceHistoryLine facts={facts} price={price} /> : null}
    </View>
  );
}

/**
 * Later styles win: falseOffer replaces the text colour set by badge, as it has no fill behind it.
 * The onBand colour shows just where a rule is drawn.
 */
const styles = StyleSheet.create({
  row: { gap: 2, paddingVertical: 10 },
  onBand: { borderTopColor: colors.sage },
  line: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  chain: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, rowGap: 2 },
  badge: {
    ...sans(10, 'bold'),
    paddingHorizontal: 6,
    paddingVertical: 1,
    borderWidth: 1,
    borderRadius: radius.pill,
    letterSpacing: 0.5,
    color: colors.onAccent,
  },
  best: { borderColor: colors.oliveFill, backgroundColor: colors.oliveFill },
  offer: { borderColor: colors.clayFill, backgroundColor: colors.clayFill },
  falseOffer: { borderColor: colors.warning, color: colors.warning },
  price: { ...sans(16, 'semibold'), ...tabular },
  bestPrice: { ...sans(19, 'bold'), ...tabular, color: colors.olive },
});
