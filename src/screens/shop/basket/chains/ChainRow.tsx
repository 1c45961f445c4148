/*
 * Sums up one chain in a card that opens into its breakdown. The header picks between an exact
 * total, an approximate one with similar products, and a partial one that lacks some lines. Each
 * card keeps its own open state, so several can be open at once, and the breakdown is mounted only
 * while its card is open.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { isCovered } from '@/lib/prices/compare/fillGaps';
import type { OtherChain } from '@/lib/prices/compare/otherChains';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Text } from '@/ui/text/Text';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';
import { ChainBreakdown } from './ChainBreakdown';

/**
 * The chain, its best mark and its distance from the best come from otherChains. The basket is
 * needed for the wording and the breakdown.
 */
interface ChainRowProps extends OtherChain {
  basket: BasketChains;
}

export function ChainRow({ chain, best, dearerBy, basket }: ChainRowProps) {
  const { t, money, chainName } = useWording(basket.shelf);
  const [open, setOpen] = useState(false);
  // Null means that even similar products don't complete the basket here. The total is then muted
  // and accompanied by the number of missing products, as it doesn't stand for the full basket.
  const partial = chain.withSimilar === null;
  // isCovered also narrows withSimilar to a number. A chain that needs no substitutes and one that
  // is partial both fall through to the plain total, and partial tells them apart.
  const total = isCovered(chain) ? t.basketAbout(money(chain.withSimilar)) : money(chain.total);

  return (
    <View style={[shared.card, best && shared.marked]}>
      <Touchable
        aria-expanded={open}
        accessibilityHint={t.basketBreakdownHint}
        onPress={() => setOpen(!open)}
        hitSlop={10}
        style={shared.row}
      >
        <View style={shared.fill}>
          <View style={shared.inline}>
            <Text numberOfLines={1} style={[shared.name, shared.shrink, best && shared.accent]}>
              {chainName(chain.retailer)}
            </Text>
            <FoldChevron open={open} size={15} />
          </View>
          {isCovered(chain) && !open ? (
            <Text style={shared.detail}>{t.basketSimilarCount(chain.substitutes.length)}</Text>
          ) : null}
        </View>
        {dearerBy === null ? null : <Text style={shared.detail}>{t.compareVsBest(money(dearerBy))}</Text>}
        <View style={styles.total}>
          <Text style={[shared.price, best && shared.accent, partial && shared.muted]}>{total}</Text>
          {partial ? (
            <Text style={[shared.detail, shared.warning]}>{t.basketWithout(chain.missing.length)}</Text>
          ) : null}
        </View>
      </Touchable>
      {open ? <ChainBreakdown chain={chain} basket={basket} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  total: { alignItems: 'flex-end' },
});
