/*
 * Puts a product into the basket and changes its quantity. At zero it is a lone add button; above
 * that it becomes a pill with less, the quantity and more. The quantity comes from the basket
 * store through useBasketQty, and presses write to the store, so the component holds no count of
 * its own.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useBasketQty } from '@/lib/prices/basket/useBasketQty';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, tabular } from '@/ui/theme/tokens';

interface QtyStepperProps {
  /** The shelf product. */
  id: string;
  compact?: boolean;
  /** Takes the whole width that it is given. */
  block?: boolean;
}

export function QtyStepper({ id, compact, block }: QtyStepperProps) {
  const t = useT();
  const qty = useBasketQty(id);
  // Reads the store on the press, not on render, and leaves the counting to it, so add does not
  // depend on the quantity last drawn.
  const add = () => useBasket.getState().add(id);
  const takeOne = () => useBasket.getState().setQty(id, qty - 1);

  const added = qty > 0;
  // The lone button is smaller than the area that takes the press: 40 plus 12 on each side makes
  // 64, or 56 for the 32 of a block.
  const first = { hitSlop: 12, style: [styles.add, block && styles.blockAdd] };
  const step = { hitSlop: 6, style: [styles.step, compact && block && styles.narrowStep] };
  // Before the first add the outer view gets false as its style, which React Native ignores. The
  // null in the fragment's place keeps the add button at the same child position, so React does
  // not mount it anew when the pill appears.
  return (
    <View style={added && [styles.pill, compact && styles.compactPill, block && styles.blockPill]}>
      {added ? (
        <>
          <Touchable {...step} aria-label={t.shopLess} onPress={takeOne}>
            <Icon name={qty === 1 ? 'trash-outline' : 'remove'} size={17} color={colors.onAccent} />
          </Touchable>
          <Text aria-live="polite" style={styles.qty}>
            {qty}
          </Text>
        </>
      ) : null}
      {/* The same button before and after, so that quick presses all count and the focus stays. */}
      <Touchable {...(added ? step : first)} aria-label={added ? t.shopMore : t.shopAdd} onPress={add}>
        <Icon name="add" size={added ? 19 : block ? 20 : 24} color={added ? colors.onAccent : colors.oliveDark} />
      </Touchable>
    </View>
  );
}

/**
 * The pill is as high as the lone button, 40, so the first press does not change the height of a
 * plain stepper. Variants come later in the style arrays and override the base: compact lowers the
 * pill to 36, and block stretches it to the given width.
 */
const styles = StyleSheet.create({
  add: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    borderWidth: 1,
    borderColor: colors.sage,
    backgroundColor: colors.oliveSoft,
  },
  blockAdd: { width: 32, height: 32, alignSelf: 'center' },
  pill: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.oliveFill,
  },
  compactPill: { height: 36 },
  blockPill: { alignSelf: 'stretch', justifyContent: 'space-between' },
  step: { width: 34, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  narrowStep: { width: 28 },
  qty: { ...sans(15, 'bold'), ...tabular, minWidth: 18, textAlign: 'center', color: colors.onAccent },
});
