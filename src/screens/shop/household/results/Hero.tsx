/*
 * Shows the chain at the head of the ranking with its estimated total, the cost per person and
 * day, and what it saves against the last chain. The figures come from the ranked list that the
 * caller passes in, while the number of people and days is read from the household hook. The
 * layout puts the name and the total side by side on wide screens and stacks them otherwise.
 */
import { StyleSheet, View } from 'react-native';
import { peopleIn } from '@/lib/household/needs';
import type { SimulatedChain } from '@/lib/household/simulateBasket';
import { useHousehold } from '@/lib/household/useHousehold';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Icon } from '@/ui/icon/Icon';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular, type } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';

interface HeroProps {
  shelf: Shelf;
  ranked: readonly SimulatedChain[];
}

export function Hero({ shelf, ranked }: HeroProps) {
  const { t, money, chainName } = useWording(shelf);
  const { household } = useHousehold();
  const wide = useWideLayout();
  // The list must arrive cheapest first, because its two ends are taken without comparing. With
  // one chain both ends are the same object, and with an empty list both are undefined and nothing
  // is drawn.
  const cheapest = ranked[0];
  const dearest = ranked.at(-1);
  if (!cheapest || !dearest) return null;

  // A single chain or a tie gives 0, and the line about saving is then left out. With 92 at the
  // end and 84 at the front it is 8. The daily figure divides by people and then by days, so 84
  // for 4 people over 7 days prints as 3.
  const saving = dearest.estimated - cheapest.estimated;
  return (
    <View style={styles.hero}>
      <View style={wide && styles.sideBySide}>
        <View style={styles.chain}>
          <Kicker>{t.householdCheapestKicker}</Kicker>
          <Text numberOfLines={1} style={type.title}>
            {chainName(cheapest.retailer)}
          </Text>
        </View>
        <View style={wide && styles.atEnd}>
          <Text style={styles.total}>{money(cheapest.estimated)}</Text>
          <Text style={styles.perDay}>
            {t.householdPerDay(money(cheapest.estimated / peopleIn(household) / household.days))}
          </Text>
        </View>
      </View>
      {saving > 0 ? (
        <View style={styles.saving}>
          <Icon name="trending-down" size={18} color={colors.olive} />
          <Text style={styles.savingText}>{t.householdSaves(money(saving), chainName(dearest.retailer))}</Text>
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  hero: { gap: space.sm, padding: space.md, borderRadius: radius.md, backgroundColor: colors.oliveSoft },
  sideBySide: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: space.sm,
  },
  chain: { flexShrink: 1, gap: space.xxs },
  atEnd: { alignItems: 'flex-end' },
  total: { ...type.display, ...tabular, color: colors.olive },
  perDay: { ...sans(15), color: colors.inkSoft },
  saving: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  savingText: { ...sans(15, 'semibold'), flexShrink: 1, color: colors.olive },
});
