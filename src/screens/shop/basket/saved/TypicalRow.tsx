/*
 * Shows the current household as a row that links onward, with the price of its simulated shopping
 * at the first chain in the ranking. The household, the chosen chains and the shelf go into the
 * simulation, and the name is worded for the interface language.
 */
import { View } from 'react-native';
import { useUiLocale } from '@/i18n/useT';
import { householdName } from '@/lib/household/presets';
import { useHousehold } from '@/lib/household/useHousehold';
import { useHouseholdSimulation } from '@/lib/household/useHouseholdSimulation';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';

interface TypicalRowProps {
  shelf: Shelf | undefined;
  onPress: () => void;
}

export function TypicalRow({ shelf, onPress }: TypicalRowProps) {
  const { t, money, chainName } = useWording(shelf);
  const locale = useUiLocale();
  const { household } = useHousehold();
  // Stays undefined while there is no simulation or when it ranks no chain. The row then shows the
  // name without a price and can still be pressed.
  const cheapest = useHouseholdSimulation(shelf, household, useChosenChains()).sim?.ranked[0];

  // Has the role of a link, unlike the radio rows of the saved baskets, because pressing it leads
  // elsewhere and selects nothing.
  return (
    <View style={shared.stack}>
      <SectionLabel>{t.householdTitle}</SectionLabel>
      <Touchable role="link" onPress={onPress} style={[shared.card, shared.row]}>
        <Icon name="people-outline" size={20} color={colors.olive} />
        <View style={shared.fill}>
          <Text numberOfLines={1} style={shared.name}>
            {householdName(household, t, locale)}
          </Text>
          {cheapest ? (
            <Text style={shared.detail}>{t.basketsFrom(money(cheapest.estimated), chainName(cheapest.retailer))}</Text>
          ) : null}
        </View>
        <Icon name="chevron-forward" size={18} color={colors.muted} />
      </Touchable>
    </View>
  );
}
