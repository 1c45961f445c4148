/*
 * Draws a product's prices as one wrapping line: lowest, highest, unit price, best saving and
 * whatever the caller appends. A part that the product lacks is left out. `OfferSaving` draws the
 * tag for one offer's saving and is also used without the group, over a photo or in a list of
 * offers.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { savingLabel, savingPercent } from '@/lib/prices/saving';
import { Text } from '@/ui/text/Text';
import { colors, sans, serif, space } from '@/ui/theme/tokens';
import { SavingTag } from '../kit/SavingTag';
import type { ProductProps } from './shownProduct';

interface PriceGroupProps extends ProductProps {
  /** Follows the prices on their line. */
  children?: ReactNode;
}

export function PriceGroup({ product, children }: PriceGroupProps) {
  // `best` is compared with `offers[0]` by identity, so it has to be the very element of `offers`.
  // A copy would get its chain named even where the saving belongs to the first offer.
  const { lowest, highest, unitPrice, best, offers } = product;
  return (
    <View style={styles.group}>
      {lowest ? <Text style={serif(20)}>{lowest}</Text> : null}
      {highest ? <Text style={styles.highest}>– {highest}</Text> : null}
      {unitPrice ? <Text style={styles.unitPrice}>{unitPrice}</Text> : null}
      {best ? <OfferSaving product={product} offer={best} named={best !== offers[0]} /> : null}
      {children}
    </View>
  );
}

interface OfferSavingProps extends ProductProps {
  offer: ShelfOffer;
  /** Names the chain, for a saving that isn't on the price beside it. */
  named?: boolean;
}

export function OfferSaving({ product, offer, named }: OfferSavingProps) {
  const t = useT();
  // The tag's label carries the chain in either case; `named` only decides whether the visible
  // text does too.
  const chain = product.chainName(offer[0]);
  return (
    <SavingTag label={t.offerTagLabel(savingPercent(offer), chain)}>
      {named ? `${savingLabel(offer)} ${chain}` : savingLabel(offer)}
    </SavingTag>
  );
}

const styles = StyleSheet.create({
  group: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6, rowGap: space.xxs },
  highest: { ...sans(14, 'semibold'), color: colors.inkSoft },
  unitPrice: { ...sans(13), color: colors.muted },
});
