/*
 * Lays out a product as a tile: a photo band on top, then name, badges, prices and stepper, with
 * the saving and the score laid over the photo. `PhoneTile` arranges the parts, and `PriceBlock`
 * decides how much the price line says. `PriceBlock` reads the basket itself, so a changed
 * quantity redraws it without the tile having to pass anything down.
 */
import { StyleSheet, View } from 'react-native';
import { useBasketQty } from '@/lib/prices/basket/useBasketQty';
import { withoutEuroSign } from '@/lib/prices/browse/rowFacts';
import { dotted } from '@/lib/values/text/dotted';
import { Text } from '@/ui/text/Text';
import { colors, sans, serif, space } from '@/ui/theme/tokens';
import { BAND_HEIGHT } from '../kit/measures';
import { QtyStepper } from '../kit/QtyStepper';
import { NameBlock } from './NameBlock';
import { OfferSaving } from './PriceGroup';
import { ProductScore, QualityLine } from './QualityLine';
import { RowPhoto } from './RowPhoto';
import type { ProductProps } from './shownProduct';

export function PhoneTile({ product }: ProductProps) {
  // The marks come last so that they are drawn over the photo. The saving keeps its wrapping view
  // even when there is none: with a single child, `space-between` would move the score to the
  // left.
  return (
    <>
      <RowPhoto product={product} size={BAND_HEIGHT} band />
      <View style={styles.body}>
        <NameBlock product={product} size={14} subLine="none" />
        <QualityLine product={product} upTo="badges" />
        <View style={styles.foot}>
          <PriceBlock product={product} />
          <View>
            <QtyStepper id={product.row.id} compact block />
          </View>
        </View>
      </View>
      <View style={styles.marks}>
        <View>{product.best ? <OfferSaving product={product} offer={product.best} /> : null}</View>
        <ProductScore product={product} />
      </View>
    </>
  );
}

/** Once the product is in the basket, the stepper takes the room of the range or the chain's name. */
function PriceBlock({ product }: ProductProps) {
  const { row, offers, lowest, highest, pack, unitPrice, chainName } = product;
  // A quantity of 0 means that the product isn't in the basket.
  const roomy = useBasketQty(row.id) === 0;
  // A range needs both the room and a `highest`. Prices of "€2.40" and "€3.10" then read "2.40 –
  // €3.10", with one euro sign for both; without the room, just "€2.40" is left.
  const ranged = roomy && highest;
  // The chain is named only if there is exactly one offer, as the price can then belong to no
  // other.
  const onlyOffer = roomy && offers.length === 1 ? offers[0] : undefined;

  return (
    <View style={styles.prices}>
      <Text numberOfLines={1} style={serif(17)}>
        {ranged && lowest ? withoutEuroSign(lowest) : lowest}
        {ranged ? <Text style={styles.highest}> – {highest}</Text> : null}
        {onlyOffer ? <Text style={styles.detail}> {chainName(onlyOffer[0])}</Text> : null}
      </Text>
      <Text numberOfLines={1} style={styles.detail}>
        {dotted(pack, unitPrice)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  marks: {
    position: 'absolute',
    top: 10,
    left: 10,
    right: 10,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  body: { flexGrow: 1, gap: 6, padding: 10 },
  foot: { marginTop: 'auto', flexDirection: 'row', alignItems: 'center', gap: space.xxs },
  prices: { flex: 1 },
  highest: { ...sans(13, 'semibold'), color: colors.inkSoft },
  detail: { ...sans(12), color: colors.muted },
});
