/*
 * Lists a product's offers, one line each, above a note on the links. `RowOffers` keeps the order
 * of `product.offers`, and `OfferLine` draws the chain, any saving, the prices and the link for
 * one of them. The first offer sets the price that counts as cheapest, so the list has to arrive
 * with the lowest price in front.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { unitPriceLabel } from '@/lib/prices/browse/rowFacts';
import { euros } from '@/lib/prices/format';
import { useShelf } from '@/lib/prices/shelf/useShelf';
import { CapsText } from '@/ui/text/CapsText';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular, weights } from '@/ui/theme/tokens';
import { ChainLink } from '../kit/ChainLink';
import { OfferSaving } from './PriceGroup';
import type { ProductProps } from './shownProduct';

export function RowOffers({ product }: ProductProps) {
  const t = useT();
  // Undefined until the shelf's data is there. The longer note then shows, as it does for a
  // catalog that isn't a sample.
  const sample = useShelf().data?.catalog.sample;
  // The chain's id serves as the key, so a chain may appear only once in `offers`.
  return (
    <View style={styles.list}>
      {product.offers.map((offer) => (
        <OfferLine key={offer[0]} product={product} offer={offer} />
      ))}
      <Text style={[styles.detail, styles.note]}>
        {sample ? t.pricesLinksNote : `${t.pricesLinksNote} ${t.pricesShopsNote}`}
      </Text>
    </View>
  );
}

interface OfferLineProps extends ProductProps {
  offer: ShelfOffer;
}

function OfferLine({ product, offer }: OfferLineProps) {
  const t = useT();
  const locale = useUiLocale();
  const money = euros(locale);
  const { row, offers } = product;
  // An offer is a tuple read by position; the third element isn't needed here and is skipped.
  const [retailer, price, , onOffer, usual] = offer;
  const chain = product.chainName(retailer);
  // Belongs to this one offer, whereas `product.unitPrice` is a single figure for the product.
  const unitPrice = unitPriceLabel(row, offer, t, locale);
  // Compares prices and not positions, so ties are marked together: with 1.99, 1.99 and 2.49, the
  // first two lines are highlighted.
  const cheapest = price === offers[0]?.[1];

  // A usual price brings the saving and that price onto the line. An offer without one gets the
  // plain offer label, as no saving can be worked out, and other lines get neither.
  return (
    <View style={[styles.line, cheapest && styles.cheapest]}>
      <Text numberOfLines={1} style={[styles.chain, cheapest && styles.bold]}>
        {chain}
      </Text>
      {usual ? <OfferSaving product={product} offer={offer} /> : null}
      {usual ? <Text style={styles.detail}>{t.offerUsual(money.format(usual))}</Text> : null}
      {!usual && onOffer ? <CapsText style={styles.offer}>{t.shopOffer}</CapsText> : null}
      <View style={styles.figures}>
        {unitPrice ? <Text style={styles.detail}>{unitPrice}</Text> : null}
        <Text style={[styles.price, cheapest && styles.bold]}>{money.format(price)}</Text>
        <ChainLink retailer={retailer} chain={chain} id={row.id} name={row.n} brand={row.b} category={row.c} />
      </View>
    </View>
  );
}

/**
 * The auto margin pushes the figures to the right edge, whatever the length of the chain's name.
 * The price's minimum width keeps short and long prices, such as 0.99 and 12.49, from shifting the
 * unit price beside them.
 */
const styles = StyleSheet.create({
  list: { gap: 2 },
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.xs,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: radius.xs,
  },
  cheapest: { backgroundColor: colors.oliveSoft },
  chain: { ...sans(15), flexShrink: 1 },
  offer: { ...sans(11, 'bold'), letterSpacing: 0.5, color: colors.clayDeep },
  detail: { ...sans(13), color: colors.muted },
  figures: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center', gap: space.xs },
  price: { ...sans(15), ...tabular, minWidth: 64, textAlign: 'right' },
  bold: { fontWeight: weights.bold },
  note: { paddingHorizontal: 10, paddingTop: 6 },
});
