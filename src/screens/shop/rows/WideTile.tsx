/*
 * Lays out a product as a wide tile: photo and name side by side, then quality, prices and a foot
 * with the number of chains and the stepper. The offers can't be unfolded here, so that number is
 * plain text and not a toggle.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { Text } from '@/ui/text/Text';
import { colors, sans, space } from '@/ui/theme/tokens';
import { TILE_PHOTO } from '../kit/measures';
import { QtyStepper } from '../kit/QtyStepper';
import { NameBlock } from './NameBlock';
import { PriceGroup } from './PriceGroup';
import { QualityLine } from './QualityLine';
import { RowPhoto } from './RowPhoto';
import type { ProductProps } from './shownProduct';

export function WideTile({ product }: ProductProps) {
  const t = useT();
  return (
    <View style={styles.tile}>
      <View style={styles.head}>
        <RowPhoto product={product} size={TILE_PHOTO} />
        <NameBlock product={product} size={14} subLine="oneLine" />
      </View>
      <QualityLine product={product} upTo="score" />
      <PriceGroup product={product} />
      <View style={styles.foot}>
        <Text style={styles.chains}>{t.shopAtChains(product.offers.length)}</Text>
        <QtyStepper id={product.row.id} compact />
      </View>
    </View>
  );
}

/**
 * The tile grows to the height it is given, and the foot's auto margin takes up the spare room, so
 * the feet of neighbouring tiles line up at the bottom.
 */
const styles = StyleSheet.create({
  tile: { flexGrow: 1, gap: space.xs, padding: space.sm },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  foot: { minHeight: 40, marginTop: 'auto', flexDirection: 'row', alignItems: 'center' },
  chains: { ...sans(13), flex: 1, color: colors.muted },
});
