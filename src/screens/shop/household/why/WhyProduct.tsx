/*
 * Gives the reasons for a chain's pick: the rule it was chosen by, the sum that leads to its cost,
 * and the next products that would also fit. The pick and the choices arrive ready from the
 * parent, and nothing is ranked here. Pressing one of the next products hands its row to onOpen.
 */
import { StyleSheet } from 'react-native';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import { type ChainPick, costSign } from '@/lib/household/breakdown';
import type { NeedChoice } from '@/lib/household/candidates';
import type { HouseholdNeed } from '@/lib/household/need';
import { amountLabel } from '@/lib/household/need';
import { rowName } from '@/lib/prices/shelf/names';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular, type } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { ShelfPhoto } from '../../rows/ShelfPhoto';
import { OfferMark } from '../OfferMark';

/**
 * The most alternatives listed below the pick.
 */
const NEXT_SHOWN = 3;

interface WhyProductProps {
  shelf: Shelf;
  need: HouseholdNeed;
  pick: ChainPick;
  /** All that fits at the pick's chain, the cheapest first. */
  choices: readonly NeedChoice[];
  onOpen: (row: ShelfRow) => void;
}

export function WhyProduct({ shelf, need, pick, choices, onOpen }: WhyProductProps) {
  const { t, locale, money, chainName, unitPrice } = useWording(shelf);
  const { unit } = need;
  // Each size gets its own label, joined by an en dash, so sizes of 400 and 600 read as a range
  // from the one to the other.
  const packs = need.pack.map((size) => amountLabel(t, size, unit)).join('–');
  // The pick is removed by id before the cut, so it does not use up a place. With five choices and
  // the pick first, the second to fourth are shown. The order is that of the choices, cheapest
  // first.
  const next = choices.filter(({ row }) => row.id !== pick.row.id).slice(0, NEXT_SHOWN);

  // The count in the reason is at least 1, so the text still holds for the pick itself when the
  // choices are empty. In the sum, costSign supplies the sign between the product of amount and
  // unit price and the cost.
  return (
    <>
      <Text style={styles.reason}>
        {t.householdWhyPick(chainName(pick.retailer), t.householdWhyPerUnit[unit], Math.max(1, choices.length), packs)}
      </Text>
      {need.brands ? <Text style={styles.reason}>{t.householdWhyBrands}</Text> : null}
      <Text style={styles.sum}>
        {`${amountLabel(t, need.amount, unit)} × ${unitPrice(pick.perUnit, unit)} ${costSign(need, pick)} `}
        <Text style={styles.cost}>{money(pick.cost)}</Text> {pick.offer ? <OfferMark /> : null}
      </Text>
      {next.length > 0 ? <Text style={type.label}>{t.householdWhyNext}</Text> : null}
      {next.map(({ row, perUnit }) => (
        <Touchable
          key={row.id}
          role="link"
          accessibilityHint={t.shopOpenProduct}
          onPress={() => onOpen(row)}
          style={styles.next}
        >
          <ShelfPhoto shelf={shelf} id={row.id} size={32} />
          <Text numberOfLines={1} style={styles.name}>
            {rowName(row, locale)}
          </Text>
          <Text style={styles.unitPrice}>{unitPrice(perUnit, unit)}</Text>
        </Touchable>
      ))}
    </>
  );
}

/**
 * The minimum height keeps the rows easy to press, as their photo is only 32 high.
 */
const styles = StyleSheet.create({
  reason: { ...sans(15), lineHeight: 21, color: colors.inkSoft },
  sum: {
    ...sans(15),
    ...tabular,
    marginVertical: space.xxs,
    padding: space.sm,
    borderRadius: radius.sm,
    backgroundColor: colors.paperSunken,
  },
  cost: sans(15, 'bold'),
  next: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.xs },
  name: { ...sans(14), flex: 1 },
  unitPrice: { ...sans(14), ...tabular, color: colors.muted },
});
