/*
 * Lays out the results of a simulation: the hero, the switch between price modes, the table of
 * ranked chains, a second table for partial ones, and the needs left unfilled. A press on a row
 * folds its Breakdown open, and a press on a line there sets the target of the one HouseholdWhy
 * dialog that serves both tables. The price mode belongs to the parent, which gets changes through
 * onPrices and passes the matching simulation back down. Only the open chain and the dialog's
 * state live here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { PriceMode } from '@/lib/household/candidates';
import { type HouseholdNeed, needName } from '@/lib/household/need';
import type { BasketSimulation, SimulatedChain } from '@/lib/household/simulateBasket';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { formatDateShort } from '@/lib/time/format';
import { Segmented } from '@/ui/controls/Segmented';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { radius, raised, rule, space, type } from '@/ui/theme/tokens';
import { HouseholdWhy, type WhyTarget } from '../why/HouseholdWhy';
import { Breakdown } from './Breakdown';
import { Hero } from './Hero';
import { RankingRow } from './RankingRow';

interface RankingProps {
  shelf: Shelf;
  needs: readonly HouseholdNeed[];
  sim: BasketSimulation;
  prices: PriceMode;
  onPrices: (prices: PriceMode) => void;
}

export function Ranking({ shelf, needs, sim, prices, onPrices }: RankingProps) {
  const t = useT();
  const locale = useUiLocale();
  // Holds one retailer for both tables, so opening a chain folds the one that was open, even in
  // the other table. A retailer therefore has to be unique across sim.ranked and sim.partial.
  const [openChain, setOpenChain] = useState<string | null>(null);
  // The target outlasts the dialog, which keeps its content while it slides away.
  const [why, setWhy] = useState<WhyTarget | null>(null);
  const [whyVisible, setWhyVisible] = useState(false);
  // Filtering the needs, rather than mapping the ids, keeps the names in the order of the needs
  // and drops ids without a matching need.
  const unfilled = needs.filter(({ id }) => sim.unfilled.includes(id)).map((need) => needName(need, locale));

  // The target and the visibility are set together, while closing resets the visibility alone.
  function explain(need: HouseholdNeed, retailer: string) {
    setWhy({ need, retailer });
    setWhyVisible(true);
  }

  // A function rather than a component, so both tables use this render's state directly. Rows get
  // sim.ranked even when the table shows partial chains, because RankingRow recognises a partial
  // chain by its absence from that list.
  const table = (chains: SimulatedChain[]) => (
    <View style={styles.table}>
      {chains.map((chain) => {
        // Pressing the open row stores null and folds it; pressing another stores that row's
        // retailer.
        const open = chain.retailer === openChain;
        return (
          <View key={chain.retailer} style={chain !== chains.at(-1) && rule}>
            <RankingRow
              shelf={shelf}
              chain={chain}
              ranked={sim.ranked}
              open={open}
              onPress={() => setOpenChain(open ? null : chain.retailer)}
            />
            {open ? (
              <Breakdown
                shelf={shelf}
                chain={chain}
                needs={needs}
                sim={sim}
                onWhy={(need) => explain(need, chain.retailer)}
              />
            ) : null}
          </View>
        );
      })}
    </View>
  );

  return (
    <>
      <Hero shelf={shelf} ranked={sim.ranked} />
      <View style={styles.head}>
        <Headline role="heading">{t.householdRanking}</Headline>
        <View style={styles.switch}>
          <Segmented
            options={[
              { value: 'now', label: formatDateShort(shelf.catalog.version, locale) },
              { value: 'usual', label: t.householdUsual },
            ]}
            value={prices}
            onChange={onPrices}
          />
        </View>
      </View>
      {prices === 'usual' ? <Muted>{t.householdPricesHint}</Muted> : null}
      {table(sim.ranked)}
      {sim.partial.length > 0 ? (
        <>
          <Text role="heading" style={type.label}>
            {t.householdPartial}
          </Text>
          {table(sim.partial)}
        </>
      ) : null}
      {unfilled.length > 0 ? <Muted>{t.householdUnfilled(unfilled.join(', '))}</Muted> : null}
      <HouseholdWhy
        target={why}
        visible={whyVisible}
        onClose={() => setWhyVisible(false)}
        shelf={shelf}
        sim={sim}
        prices={prices}
      />
    </>
  );
}

/**
 * The hidden overflow clips the rows to the table's rounded corners.
 */
const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.xs,
  },
  switch: { width: 190 },
  table: { ...raised, overflow: 'hidden', borderRadius: radius.md },
});
