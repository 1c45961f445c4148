/*
 * Explains in a dialog why a need at a chain got its product, amount and cost. HouseholdWhy owns
 * the frame and the way out to a product page, and Explanation fills it: it collects the choices
 * at the chain and the picks for the same need at the others, then hands them to HowMuch and
 * WhyProduct. The target and the visibility are separate props, so the caller can hide the dialog
 * and still keep its content.
 */
import { useMemo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { picksAcrossChains } from '@/lib/household/breakdown';
import { needChoicesAt, type PriceMode } from '@/lib/household/candidates';
import { type HouseholdNeed, needName } from '@/lib/household/need';
import type { BasketSimulation } from '@/lib/household/simulateBasket';
import { rowName } from '@/lib/prices/shelf/names';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Button } from '@/ui/controls/Button';
import { Dialog } from '@/ui/dialog/Dialog';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space } from '@/ui/theme/tokens';
import { openProduct } from '../../kit/openProduct';
import { SampleLine } from '../../kit/SampleLine';
import { useWording } from '../../kit/useWording';
import { ShelfPhoto } from '../../rows/ShelfPhoto';
import { PickLine } from '../PickLine';
import { HowMuch } from './HowMuch';
import { WhyProduct } from './WhyProduct';

export interface WhyTarget {
  need: HouseholdNeed;
  retailer: string;
}

/**
 * What both components need from the simulation. HouseholdWhy gathers these as rest props and
 * spreads them into Explanation, so a field added here reaches it without further wiring.
 */
interface Simulated {
  shelf: Shelf;
  sim: BasketSimulation;
  prices: PriceMode;
}

interface HouseholdWhyProps extends Simulated {
  target: WhyTarget | null;
  visible: boolean;
  onClose: () => void;
}

/** Explains one line of a chain's basket. */
export function HouseholdWhy({ target, visible, onClose, ...simulated }: HouseholdWhyProps) {
  const t = useT();
  const locale = useUiLocale();
  // Until a first target is set there is nothing to explain. The hooks stand above this return
  // because React needs them to run in the same order on each render.
  if (!target) return null;

  // Closes the dialog before opening the product, so that it does not stay open over the page.
  function open(row: ShelfRow) {
    onClose();
    openProduct(simulated.shelf, row.id);
  }

  return (
    <Dialog visible={visible} onClose={onClose} size="sheet" title={needName(target.need, locale)}>
      <SampleLine of={simulated.shelf.catalog} />
      <Explanation {...target} {...simulated} onOpen={open} />
      <Button label={t.close} variant="secondary" onPress={onClose} />
    </Dialog>
  );
}

interface ExplanationProps extends WhyTarget, Simulated {
  onOpen: (row: ShelfRow) => void;
}

function Explanation({ need, retailer, shelf, sim, prices, onOpen }: ExplanationProps) {
  const { t, locale, money, chainName, unitPrice } = useWording(shelf);
  // Recomputed when the need, shelf, chain or price mode changes, and kept across other renders,
  // such as those that only show or hide the dialog.
  const choices = useMemo(
    () => needChoicesAt(need, shelf.aisles, retailer, { prices }),
    [need, shelf, retailer, prices],
  );
  const picks = picksAcrossChains(sim, need);
  // Undefined when this chain has no pick for the need. The product head is then left out and a
  // text about the missing product takes the place of WhyProduct. As the pick comes from the same
  // array, the list below can find its own chain by identity.
  const pick = picks.find((each) => each.retailer === retailer);

  // The comparison of chains needs at least two picks; with one or none the block is left out.
  return (
    <ScrollView contentContainerStyle={styles.blocks}>
      {pick ? (
        <View style={styles.product}>
          <ShelfPhoto shelf={shelf} id={pick.row.id} size={56} />
          <View style={styles.words}>
            <Text numberOfLines={2} style={styles.name}>
              {rowName(pick.row, locale)}
            </Text>
            <Muted>{chainName(retailer)}</Muted>
          </View>
          <Button label={t.householdWhyOpen} variant="secondary" size="sm" onPress={() => onOpen(pick.row)} />
        </View>
      ) : null}
      <HowMuch need={need} />
      <View style={styles.block}>
        <Kicker>{t.householdWhyProduct}</Kicker>
        {pick ? (
          <WhyProduct shelf={shelf} need={need} pick={pick} choices={choices} onOpen={onOpen} />
        ) : (
          <Muted>{t.householdWhyMissing(chainName(retailer))}</Muted>
        )}
      </View>
      {picks.length > 1 ? (
        <View style={styles.block}>
          <Kicker>{t.householdWhyChains}</Kicker>
          {picks.map((each) => (
            <View key={each.retailer} style={[styles.chain, each === pick && styles.ownChain]}>
              <PickLine
                title={chainName(each.retailer)}
                detail={rowName(each.row, locale)}
                cost={money(each.cost)}
                unitPrice={unitPrice(each.perUnit, need.unit)}
                tone={each === pick ? 'stressed' : undefined}
              />
            </View>
          ))}
        </View>
      ) : null}
      <Text style={styles.note}>{t.householdProrated}</Text>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: space.md },
  block: { gap: space.xxs },
  product: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  words: { flex: 1 },
  name: sans(15, 'semibold'),
  chain: { paddingHorizontal: space.xs, borderRadius: radius.xs },
  ownChain: { backgroundColor: colors.oliveSoft },
  note: { ...sans(13), lineHeight: 18, color: colors.muted },
});
