/*
 * Lists a product's offers in two groups: those that share the lowest price on a tinted band, and
 * the rest below. It shows four until the user expands it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { PriceOffer } from '@/lib/catalog/shelf/prices';
import { TextButton } from '@/ui/controls/TextButton';
import { Kicker } from '@/ui/text/Kicker';
import { colors, radius, space } from '@/ui/theme/tokens';
import { type OfferContext, OfferRow } from './OfferRow';

const LISTED_AT_FIRST = 4;

interface OfferListProps extends OfferContext {
  /** The cheapest first. */
  offers: readonly PriceOffer[];
}

export function OfferList({ offers, ...context }: OfferListProps) {
  const t = useT();
  const [expanded, setExpanded] = useState(false);
  const listed = expanded ? offers : offers.slice(0, LISTED_AT_FIRST);
  // Counts ties over all offers, not just the listed ones, and relies on the cheapest coming
  // first. Prices of 1.20, 1.20, 1.50, 1.60 and 1.80 give 2: the band takes two rows, the second
  // group two more, and the fifth waits for the toggle. With five equal prices the caption says 5
  // while the band shows four.
  const tied = offers.filter(({ price }) => price === offers[0]?.price).length;

  // The index restarts in each group, so neither group opens with a rule.
  const rows = (group: readonly PriceOffer[], cheapest: boolean) =>
    group.map((offer, index) => (
      <OfferRow key={offer.retailer} {...context} offer={offer} cheapest={cheapest} tied={tied > 1} ruled={index > 0} />
    ));

  return (
    <View style={styles.list}>
      <View style={[styles.group, styles.band]}>
        {tied > 1 ? <Kicker style={styles.caption}>{t.pricesCheapestAt(tied)}</Kicker> : null}
        {rows(listed.slice(0, tied), true)}
      </View>
      <View style={styles.group}>{rows(listed.slice(tied), false)}</View>
      {offers.length > LISTED_AT_FIRST ? (
        <TextButton
          label={expanded ? t.pricesFewer : t.pricesAll(offers.length)}
          aria-expanded={expanded}
          onPress={() => setExpanded(!expanded)}
          style={styles.toggle}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  // The band reaches past the card's text, so that the rows in it line up with that text.
  list: { marginHorizontal: -10 },
  group: { paddingHorizontal: 10 },
  band: { borderRadius: radius.sm, backgroundColor: colors.oliveSoft },
  caption: { paddingTop: 10 },
  toggle: { alignSelf: 'center', marginTop: space.xxs },
});
