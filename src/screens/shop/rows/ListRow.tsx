/*
 * Lays out a product as a list row: photo, facts and quantity stepper side by side, with the
 * offers unfolding below. The row holds no state of its own: `open` comes from the parent, and a
 * press on the prices calls `onToggle`. The name and the score get the product's `onOpen` instead.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { ROW_PHOTO } from '../kit/measures';
import { QtyStepper } from '../kit/QtyStepper';
import { NameBlock } from './NameBlock';
import { PriceGroup } from './PriceGroup';
import { QualityLine } from './QualityLine';
import { RowOffers } from './RowOffers';
import { RowPhoto } from './RowPhoto';
import type { ProductProps } from './shownProduct';

/**
 * Extends the pressable area beyond the price line, 16 to the right and 6 on the other sides,
 * without moving anything in the layout.
 */
const TOGGLE_REACH = { top: 6, bottom: 6, left: 6, right: 16 };

interface ListRowProps extends ProductProps {
  open: boolean;
  /**
   * Takes no argument: the parent knows which row this is and flips its state.
   */
  onToggle: () => void;
}

export function ListRow({ product, open, onToggle }: ListRowProps) {
  const t = useT();
  // The count in the toggle is the length of `product.offers`, the same list that `RowOffers`
  // draws, so the two agree. `RowOffers` is mounted only while the row is open.
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <RowPhoto product={product} size={ROW_PHOTO} />
        <View style={styles.facts}>
          <NameBlock product={product} size={17} subLine="whole" />
          <Touchable aria-expanded={open} onPress={onToggle} hitSlop={TOGGLE_REACH} style={styles.toggle}>
            <PriceGroup product={product}>
              <Text style={styles.chains}>
                {t.shopAtChains(product.offers.length)} <FoldChevron open={open} size={12} color={colors.olive} />
              </Text>
            </PriceGroup>
          </Touchable>
          <QualityLine product={product} upTo="reasons" />
        </View>
        <View style={styles.stepper}>
          <QtyStepper id={product.row.id} />
        </View>
      </View>
      {open ? <RowOffers product={product} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm, padding: space.sm },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 14 },
  facts: { flex: 1, gap: space.xs },
  toggle: { maxWidth: '100%', alignSelf: 'flex-start' },
  chains: { ...sans(13, 'semibold'), color: colors.olive },
  stepper: { alignSelf: 'center' },
});
