/*
 * Shows one saved basket as a radio choice with its number of lines and, where it can be worked
 * out, its price at the leading chain. The stored lines are first matched to the current shelf,
 * then compared across the chosen chains, and the first of the ranking supplies the price. The row
 * keeps no state of its own: the store says whether it is the open basket, and the parent whether
 * its delete button is showing.
 */
import { useMemo } from 'react';
import { View } from 'react-native';
import { underCurrentIds } from '@/lib/prices/basket/linesOnShelf';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import { basketChains } from '@/lib/prices/compare/basketChains';
import { isComplete } from '@/lib/prices/compare/fillGaps';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { dotted } from '@/lib/values/text/dotted';
import type { SavedBasket } from '@/state/stored/savedBasket';
import { Button } from '@/ui/controls/Button';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';

interface SavedRowProps {
  basket: SavedBasket;
  shelf: Shelf | undefined;
  /** The bin was pressed, and the delete button stands in its place. */
  deleting: boolean;
  onOpen: () => void;
  onBin: () => void;
  onDelete: () => void;
}

export function SavedRow({ basket, shelf, deleting, onOpen, onBin, onDelete }: SavedRowProps) {
  const { t, money, chainName } = useWording(shelf);
  const { id, name } = basket;
  // Without a shelf the lines are used as stored, so the count can show before any prices have
  // arrived. The memo also keeps the array the same between renders, which the comparison below
  // relies on to avoid running again.
  const lines = useMemo(() => (shelf ? underCurrentIds(basket.lines, shelf.rows) : basket.lines), [basket, shelf]);
  const chosen = useChosenChains();
  const open = useBasket(({ activeId }) => activeId === id);
  // Undefined while there is no shelf, and also when the ranking is empty. `priceText` covers
  // both.
  const leader = useMemo(() => shelf && basketChains(lines, shelf, chosen).ranked[0], [lines, shelf, chosen]);

  // Gives no price when there is no leader or its total with substitutes is null, and the row then
  // shows the count alone. A total that does not cover the basket completely is worded as
  // approximate.
  function priceText(): string | null {
    if (!leader || leader.withSimilar === null) return null;
    const total = money(leader.withSimilar);
    return t.basketsFrom(isComplete(leader) ? total : t.basketAbout(total), chainName(leader.retailer));
  }

  // The bin and the delete button stand beside the pressable area and not inside it, so pressing
  // them does not also open the basket. Deleting takes two presses, because the first only swaps
  // the bin for the button.
  return (
    <View style={[shared.card, shared.row, open && shared.marked]}>
      <Touchable role="radio" aria-checked={open} onPress={onOpen} style={[shared.row, shared.fill]}>
        <Icon
          name={open ? 'radio-button-on' : 'radio-button-off'}
          size={20}
          color={open ? colors.olive : colors.muted}
        />
        <View style={shared.fill}>
          <Text numberOfLines={1} style={shared.name}>
            {name}
          </Text>
          <Text style={shared.detail}>{dotted(t.basketsCount(lines.length), priceText())}</Text>
        </View>
      </Touchable>
      {deleting ? (
        <Button label={t.basketsDelete} variant="danger" size="sm" onPress={onDelete} />
      ) : (
        <IconButton
          name="trash-outline"
          accessibilityLabel={t.basketsDeleteHint(name)}
          color={colors.muted}
          onPress={onBin}
        />
      )}
    </View>
  );
}
