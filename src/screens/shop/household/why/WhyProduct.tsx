import { StyleSheet } from 'react-native';
import type { ShelfRow } from '@/lib/catalog/shelf/records';
import type { ChainPick } from '@/lib/household/breakdown';
import type { NeedChoice } from '@/lib/household/candidates';
import type { HouseholdNeed } from '@/lib/household/need';
import { rowName } from '@/lib/prices/shelf/names';
import { Touchable } from '@/ui/controls/Touchable';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular, type } from '@/ui/theme/tokens';
import { OfferMark } from '../OfferMark';
import { PickPhoto } from '../PickPhoto';
import { useWording } from '../useWording';

const NEXT_SHOWN = 3;

interface WhyProductProps {
  need: HouseholdNeed;
  pick: ChainPick;
  /** All that fits at the pick's chain, the cheapest first. */
  choices: readonly NeedChoice[];
  onOpen: (row: ShelfRow) => void;
}

export function WhyProduct({ need, pick, choices, onOpen }: WhyProductProps) {
  const { t, locale, money, chainName, amount, unitPrice } = useWording();
  const { unit } = need;
  const packs = need.pack.map((size) => amount(size, unit)).join('–');
  const next = choices.filter(({ row }) => row.id !== pick.row.id).slice(0, NEXT_SHOWN);

  return (
    <>
      <Text style={styles.reason}>
        {t.householdWhyPick(chainName(pick.retailer), t.householdWhyPerUnit[unit], Math.max(1, choices.length), packs)}
      </Text>
      {need.brands ? <Text style={styles.reason}>{t.householdWhyBrands}</Text> : null}
      <Text style={styles.sum}>
        {`${amount(need.amount, unit)} × ${unitPrice(pick.perUnit, unit)} = `}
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
          <PickPhoto row={row} size={32} />
          <Text numberOfLines={1} style={styles.name}>
            {rowName(row, locale)}
          </Text>
          <Text style={styles.unitPrice}>{unitPrice(perUnit, unit)}</Text>
        </Touchable>
      ))}
    </>
  );
}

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
