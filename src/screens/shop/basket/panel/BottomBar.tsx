/*
 * Docks a one-line bar that sums up the basket and leads on to a fuller view of it. With lines in
 * the basket, the bar shows their number and the best headline the comparison can give, and opens
 * the basket page. Without lines it offers the saved baskets if there are any, and otherwise the
 * typical household with its price where one is known. The two states are separate components, so
 * the hooks that price a basket or a household run only for the bar that is showing.
 */
import { router, useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHousehold } from '@/lib/household/useHousehold';
import { useHouseholdSimulation } from '@/lib/household/useHouseholdSimulation';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import { useBasketChains } from '@/lib/prices/compare/useBasketChains';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { dotted } from '@/lib/values/text/dotted';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { SHOP_PADDING } from '../../kit/measures';
import { shopRoutes } from '../../kit/shopRoutes';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';

interface BottomBarProps {
  shelf: Shelf | undefined;
  inApp: boolean;
  onSavedBaskets: () => void;
}

/** Keeps the basket in view where there is no room for its panel. */
export function BottomBar(props: BottomBarProps) {
  // Added as a margin only outside the app's tab. Inside the tab the dock adds no bottom inset of
  // its own.
  const { bottom } = useSafeAreaInsets();
  const hasLines = useBasket(({ lines }) => lines.length > 0);
  return (
    <View style={[styles.dock, { marginBottom: props.inApp ? 0 : bottom }]}>
      {hasLines ? <FilledBar {...props} /> : <EmptyBar {...props} />}
    </View>
  );
}

function FilledBar({ shelf, inApp }: BottomBarProps) {
  const { t, money, chainName } = useWording(shelf);
  const lineCount = useBasket(({ lines }) => lines.length);
  // The fallback to an empty object lets the destructuring work before there is a comparison. Both
  // answers are then undefined and the headline falls back to the line count.
  const { same, similar } = useBasketChains(shelf, useIsFocused())?.answers ?? {};

  // Prefers the exact answer, then the one with substitutes, whose total is worded as approximate,
  // then the plain number of lines. The small caption under the headline follows the same order:
  // it shows only when the `similar` answer was used.
  function headline(): string {
    if (same) return `${chainName(same.retailer)} ${money(same.total)}`;
    return similar
      ? `${chainName(similar.retailer)} ${t.basketAbout(money(similar.total))}`
      : t.shopBasketBar(lineCount);
  }

  return (
    <Touchable onPress={() => router.push(shopRoutes(inApp).basket)} style={[shared.row, styles.bar, styles.filled]}>
      <View style={styles.mark}>
        <Icon name="basket" size={22} color={colors.onAccent} />
        <Text style={styles.badge}>{lineCount}</Text>
      </View>
      <View style={shared.fill}>
        <Text numberOfLines={1} style={[sans(16, 'bold'), styles.onFill]}>
          {headline()}
        </Text>
        {!same && similar ? <Text style={[sans(12), styles.onFill]}>{t.answerSimilar}</Text> : null}
      </View>
      <Icon name="chevron-forward" size={18} color={colors.onAccent} />
    </Touchable>
  );
}

/**
 * The label and the press target both hang on `anySaved`, and must be changed together, or the bar
 * would name one place and open another.
 */
function EmptyBar({ shelf, inApp, onSavedBaskets }: BottomBarProps) {
  const { t, money, chainName } = useWording(shelf);
  const anySaved = useBasket(({ saved }) => saved.length > 0);
  const { household, chosen } = useHousehold();
  // The focus hook has to stay first in this chain. Behind `chosen &&` it would be skipped on some
  // renders, which breaks the rule that hooks run in the same order each time.
  const priced = useIsFocused() && chosen && !anySaved;
  // The simulation gets the shelf only while the screen is in focus, a household was chosen and no
  // basket is saved, since its price would not be shown otherwise. Without a result, `typical` is
  // the general text for an empty basket.
  const cheapest = useHouseholdSimulation(priced ? shelf : undefined, household, useChosenChains()).sim?.ranked[0];
  const typical = cheapest
    ? dotted(t.householdTitle, `${chainName(cheapest.retailer)} ${money(cheapest.estimated)}`)
    : t.shopBasketEmptyBar;

  return (
    <Touchable
      onPress={anySaved ? onSavedBaskets : () => router.push(shopRoutes(inApp).household)}
      style={[shared.row, styles.bar, raised]}
    >
      <Icon name="basket-outline" size={20} color={colors.olive} />
      <Text numberOfLines={1} style={[shared.name, shared.fill]}>
        {anySaved ? t.basketsTitle : typical}
      </Text>
      <Icon name="chevron-forward" size={18} color={colors.muted} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  dock: { paddingHorizontal: SHOP_PADDING, paddingVertical: space.xs },
  bar: { minHeight: 48, paddingHorizontal: space.md, borderRadius: radius.pill },
  filled: { backgroundColor: colors.oliveFill },
  onFill: { color: colors.onAccent },
  mark: { marginRight: space.xs },
  badge: {
    ...sans(11, 'bold'),
    position: 'absolute',
    top: -6,
    left: 14,
    minWidth: 16,
    paddingHorizontal: space.xxs,
    borderRadius: radius.pill,
    lineHeight: 16,
    textAlign: 'center',
    color: colors.onAccent,
    backgroundColor: colors.clayFill,
  },
});
