/*
 * Shows one proposed exchange: the product in the basket struck through, its substitute below, and
 * a last row with how close the two are, any change of pack and price, and a button to refuse.
 * Refusing writes to the basket store. Nothing is changed locally, so the suggestion goes away
 * only when the parent passes different lines.
 */
import { StyleSheet, View } from 'react-native';
import { useBasket } from '@/lib/prices/basket/useBasket';
import type { DiffLine } from '@/lib/prices/compare/alternativeDiff';
import type { Substitute } from '@/lib/prices/compare/fillGaps';
import { closenessBand } from '@/lib/prices/compare/similarAt';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, rule, sans, space } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { ShelfPhoto } from '../../rows/ShelfPhoto';
import { ROW_GAP, shared } from '../basketStyles';
import { Delta } from './Delta';

/**
 * Used for both photos and again for the indent of the last row, so that they stay aligned when it
 * changes.
 */
const PHOTO = 40;

interface SwapProps {
  line: DiffLine;
  substitute: Substitute;
  shelf: Shelf;
}

/**
 * The same qty goes to linePrice for the old and the new price, so the two figures stay
 * comparable. A null delta means there is no difference to state, and the Delta is left out.
 */
export function Swap({ line: { id, qty, before, after, delta }, substitute: { row, closeness }, shelf }: SwapProps) {
  const { t, productName, linePrice, pack } = useWording(shelf);
  // The band is a key twice over, into the translated closeness words and into the bands styles
  // below, so a new band needs an entry in both.
  const band = closenessBand(closeness);
  // Packs are compared as displayed text and mentioned only if both are known and differ: 500 g
  // against 400 g is shown, 500 g against 500 g is not.
  const oldPack = pack(id);
  const newPack = pack(row.id);

  return (
    <View style={styles.swap}>
      <View style={shared.row}>
        <ShelfPhoto shelf={shelf} id={id} size={PHOTO} opacity={0.6} />
        <Text numberOfLines={2} style={[sans(14), shared.fill, shared.struck]}>
          {productName(id)}
        </Text>
        <Text style={[sans(14), shared.struck]}>{linePrice(qty, before)}</Text>
      </View>
      <View style={shared.row}>
        <ShelfPhoto shelf={shelf} id={row.id} size={PHOTO} />
        <Icon name="arrow-forward" size={15} color={colors.olive} />
        <Text numberOfLines={2} style={[shared.name, shared.fill]}>
          {productName(row.id)}
        </Text>
        <Text style={shared.price}>{linePrice(qty, after)}</Text>
      </View>
      <View style={[shared.row, styles.meta]}>
        <Text style={[styles.closeness, bands[band]]}>{t.closeness[band]}</Text>
        {oldPack && newPack && oldPack !== newPack ? (
          <Text style={shared.detail}>{`${oldPack} → ${newPack}`}</Text>
        ) : null}
        {delta === null ? null : <Delta amount={delta} />}
        <Touchable
          accessibilityHint={t.compareRefuseHint}
          onPress={() => useBasket.getState().refuse(id, row.id)}
          hitSlop={10}
          style={[shared.inline, styles.refuse]}
        >
          <Icon name="close" size={15} color={colors.inkSoft} />
          <Text style={sans(13, 'semibold')}>{t.compareRefuse}</Text>
        </Touchable>
      </View>
    </View>
  );
}

/**
 * The last row is indented by 40 + 10 = 50, which lines it up with the text beside the photos. The
 * automatic margin pushes the refuse button to the far end, also when the row wraps.
 */
const styles = StyleSheet.create({
  swap: { ...rule, gap: 6, paddingBottom: space.sm },
  meta: { flexWrap: 'wrap', marginLeft: PHOTO + ROW_GAP },
  closeness: { ...sans(12, 'bold'), paddingHorizontal: space.xs, paddingVertical: 2, borderRadius: radius.pill },
  refuse: { marginLeft: 'auto' },
});

/**
 * Keyed by what closenessBand returns, so the names have to match its results exactly.
 */
const bands = StyleSheet.create({
  veryClose: { backgroundColor: colors.sage, color: colors.oliveDark },
  close: { backgroundColor: colors.paperSunken, color: colors.inkSoft },
  loose: { backgroundColor: colors.warningSoft, color: colors.warning },
});
