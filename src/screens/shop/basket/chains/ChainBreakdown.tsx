/*
 * Explains a chain's total line by line: what each product costs there, and why that is good or
 * bad. Lines are priced over the chosen chains, and each row then looks up the chain's own offer
 * and any substitute for it. From these come the price, the look of the row and at most one note.
 * A substitute can be turned down here, which writes to the basket store.
 */
import { StyleSheet, View } from 'react-native';
import { useBasket } from '@/lib/prices/basket/useBasket';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { type PricedLine, priceAt, pricedLines } from '@/lib/prices/compare/compareBasket';
import { type RankedChain, substituteFor } from '@/lib/prices/compare/fillGaps';
import { closenessBand, substituteCost } from '@/lib/prices/compare/similarAt';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { TextButton } from '@/ui/controls/TextButton';
import { Icon, type IconName } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, space, weights } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { ShelfPhoto } from '../../rows/ShelfPhoto';
import { shared } from '../basketStyles';

/**
 * Spread over shared.detail in the note, so each tone has to set both colour and weight. The icon
 * takes the colour alone.
 */
const TONES = {
  dear: { color: colors.warning, fontWeight: weights.bold },
  good: { color: colors.olive, fontWeight: weights.bold },
  plain: { color: colors.muted, fontWeight: weights.regular },
};

interface Note {
  text: string;
  tone: keyof typeof TONES;
  icon: IconName;
}

interface ChainBreakdownProps {
  chain: RankedChain;
  basket: BasketChains;
}

export function ChainBreakdown({ chain, basket: { lines, shelf, chosen } }: ChainBreakdownProps) {
  return (
    <View style={[shared.stack, styles.breakdown]}>
      {pricedLines(lines, shelf.rows, chosen).map((line) => (
        <BreakdownRow key={line.id} line={line} chain={chain} shelf={shelf} />
      ))}
    </View>
  );
}

interface BreakdownRowProps {
  line: PricedLine;
  chain: RankedChain;
  shelf: Shelf;
}

/**
 * Everything in the row follows from two lookups, the chain's own price and its substitute, either
 * of which may be undefined.
 */
function BreakdownRow({ line: { id, qty, offers }, chain, shelf }: BreakdownRowProps) {
  const { t, money, chainName, productName, linePrice } = useWording(shelf);
  // Takes the first offer as the lowest, so the offers have to arrive sorted by price, cheapest
  // first.
  const [cheapest] = offers;
  // A line without any offer has nothing to compare and gets no row.
  if (!cheapest) return null;

  const [cheapestChain, lowest] = cheapest;
  const own = priceAt(offers, chain.retailer);
  const substitute = substituteFor(chain, id);
  // A substitute takes precedence over the chain's own price, so the figure on the right belongs
  // to the product named in the note.
  const price = substitute ? substituteCost(substitute) : own;
  // True only if the chain has neither the product nor a substitute. The photo is then dimmed, the
  // name struck through and the price muted.
  const absent = price === undefined;

  // The order of the tests matters: a product that is replaced may have no price of its own, and
  // would be reported as missing if the substitute weren't handled first.
  function noteOf(): Note | null {
    if (substitute) {
      const band = closenessBand(substitute.closeness);
      const text = t.basketLineSimilar(productName(substitute.row.id), t.closeness[band].toLowerCase());
      return { text, tone: band === 'loose' ? 'dear' : 'plain', icon: 'swap-horizontal' };
    }
    if (own === undefined) return { text: t.basketLineMissing, tone: 'dear', icon: 'close-circle-outline' };
    // The surcharge counts for the whole line, the lowest price for one piece: at 2.50 here, 2.10
    // elsewhere and a quantity of 3, the note says 1.20 dearer and names 2.10.
    if (lowest < own) {
      const text = t.basketLineDearer(money((own - lowest) * qty), chainName(cheapestChain), money(lowest));
      return { text, tone: 'dear', icon: 'arrow-up-circle-outline' };
    }
    // Being cheapest means something only with a second offer to beat, so a sole seller gets no
    // note. A tie counts as cheapest, even if another chain comes first in the list.
    return offers.length > 1 ? { text: t.basketLineCheapest, tone: 'good', icon: 'checkmark-circle' } : null;
  }

  const note = noteOf();
  return (
    <View style={shared.row}>
      <ShelfPhoto shelf={shelf} id={id} size={44} opacity={absent ? 0.4 : 1} />
      <View style={styles.words}>
        <Text numberOfLines={2} style={[shared.name, absent && shared.struck]}>
          {productName(id)}
        </Text>
        {note ? (
          <View style={shared.inline}>
            <Icon name={note.icon} size={14} color={TONES[note.tone].color} />
            <Text style={[shared.detail, shared.fill, TONES[note.tone]]}>{note.text}</Text>
          </View>
        ) : null}
        {substitute ? (
          <TextButton
            label={t.basketExactLong}
            accessibilityHint={t.basketExactHint}
            size={13}
            onPress={() => useBasket.getState().setExact(id, true)}
            style={styles.exact}
          />
        ) : null}
      </View>
      <Text style={[shared.price, absent && shared.muted]}>{linePrice(qty, price)}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  breakdown: { paddingTop: space.sm, borderTopWidth: 1, borderTopColor: colors.line },
  words: { flex: 1, gap: 2 },
  exact: { alignSelf: 'flex-start' },
});
