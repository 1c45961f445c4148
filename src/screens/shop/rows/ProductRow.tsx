/*
 * Draws one product of a shelf as a pressable card in one of three layouts. It gathers the row,
 * the facts that `rowFacts` derives for the chains in `at`, the food and the quality into a single
 * `ShownProduct`, from which the layout and its parts draw. What is open or picked is held by the
 * parent, and presses go back to it through `actions`.
 */
import { memo, useEffect, useRef } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import type { Quality } from '@/lib/catalog/quality/records';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import type { ChainSet } from '@/lib/prices/basket/chains';
import { rowFacts } from '@/lib/prices/browse/rowFacts';
import { listKeys } from '@/platform/input/raw/listKeys';
import { colors, radius, raised, shadows } from '@/ui/theme/tokens';
import { ListRow } from './ListRow';
import { PhoneTile } from './PhoneTile';
import type { ShownProduct } from './shownProduct';
import { WideTile } from './WideTile';

export type RowLayout = 'listRow' | 'wideTile' | 'phoneTile';

export interface RowActions {
  open(row: ShelfRow): void;
  /** Opens or closes a list row's offers. */
  toggle(id: string): void;
}

interface ProductRowProps {
  row: ShelfRow;
  food?: Food;
  quality?: Quality;
  layout: RowLayout;
  /** The chains whose offers count. */
  at: ChainSet;
  /**
   * Chain names by chain id.
   */
  retailers?: Record<string, string>;
  /** Its offers are listed. */
  open: boolean;
  /** The keyboard has reached it. */
  picked: boolean;
  actions: RowActions;
}

/**
 * Memoised with React's shallow comparison, so the parent has to keep `actions`, `at` and
 * `retailers` the same objects between renders. A fresh one redraws the row even if its content is
 * equal.
 */
export const ProductRow = memo(function ProductRow(props: ProductRowProps) {
  const { row, food, quality, layout, at, retailers, open, picked, actions } = props;
  const card = useRef<View>(null);
  const product: ShownProduct = {
    ...rowFacts(row, at, useT(), useUiLocale()),
    row,
    food,
    quality,
    // Falls back to the id itself while the names are absent or lack this chain.
    chainName: (chainId) => retailers?.[chainId] ?? chainId,
    onOpen: () => actions.open(row),
  };

  // Runs when `picked` changes and not on each render, so that a redraw doesn't pull the list back
  // to a row the user has scrolled away from.
  useEffect(() => {
    if (picked) listKeys.reveal(card.current);
  }, [picked]);

  // The card holds buttons, so it is none itself: for a screen reader or a keyboard, the name is the link.
  return (
    <Pressable
      {...listKeys.item}
      ref={card}
      accessible={false}
      tabIndex={-1}
      onPress={product.onOpen}
      style={[styles.card, picked && styles.picked]}
      testID={`product-${row.id}`}
    >
      {layout === 'listRow' ? <ListRow product={product} open={open} onToggle={() => actions.toggle(row.id)} /> : null}
      {layout === 'wideTile' ? <WideTile product={product} /> : null}
      {layout === 'phoneTile' ? <PhoneTile product={product} /> : null}
    </Pressable>
  );
});

/**
 * Clipping the card rounds the corners of the phone tile's photo band, which has none of its own.
 */
const styles = StyleSheet.create({
  card: { ...raised, flexGrow: 1, borderRadius: radius.md, overflow: 'hidden' },
  picked: {
    ...shadows.card,
    borderColor: colors.olive,
    outlineWidth: 1,
    outlineStyle: 'solid',
    outlineColor: colors.olive,
  },
});
