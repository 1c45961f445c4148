/*
 * Shows the open basket as a side panel: its title, its lines with steppers, the answers on where
 * to buy it and a button to the full basket page. The basket store supplies the title and the
 * number of lines, while the comparison is computed from the shelf and handed down to the line
 * list and the answer cards. The body has three states, tested in order: no lines, shelf still
 * loading, and lines with or without a comparison.
 */
import { router, useIsFocused } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { offersAt } from '@/lib/prices/basket/chains';
import { useBasket } from '@/lib/prices/basket/useBasket';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { useBasketChains } from '@/lib/prices/compare/useBasketChains';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Button } from '@/ui/controls/Button';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { radius, raised, rule, serif, space } from '@/ui/theme/tokens';
import { HouseholdTeaser } from '../../household/HouseholdTeaser';
import { QtyStepper } from '../../kit/QtyStepper';
import { shopRoutes } from '../../kit/shopRoutes';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';
import { EmptyBasketButton } from '../lines/EmptyBasketButton';
import { LineSkeletons } from '../lines/LineSkeletons';
import { LineSummary } from '../lines/LineSummary';
import { SavedBasketsButton } from '../saved/SavedBasketsButton';
import { useBasketTitle } from '../useBasketTitle';
import { BasketAnswersView } from './BasketAnswersView';
import { EmptyBasketArt } from './EmptyBasketArt';

const PHOTO = 36;
/**
 * Caps the placeholders, so that a long basket does not fill the panel with them: 3 lines show 3,
 * while 12 lines show 5.
 */
const SKELETON_LINES = 5;

interface BasketPanelProps {
  shelf: Shelf | undefined;
  loading: boolean;
  inApp: boolean;
  onSavedBaskets: () => void;
}

export function BasketPanel({ shelf, loading, inApp, onSavedBaskets }: BasketPanelProps) {
  const t = useT();
  const title = useBasketTitle();
  const lineCount = useBasket(({ lines }) => lines.length);
  // Called here and not in `body`, which returns early in some states, because hooks must run in
  // the same order on every render. The result can be missing, and `body` then shows a notice in
  // place of the lines.
  const basket = useBasketChains(shelf, useIsFocused());

  // The test for an empty basket comes before the one for loading, because an empty basket needs
  // no prices: its art and buttons show at once, even while the shelf is on its way.
  function body() {
    if (lineCount === 0) {
      return (
        <>
          <EmptyBasketArt />
          <Muted>{t.basketPanelEmpty}</Muted>
          <HouseholdTeaser shelf={shelf} inApp={inApp} />
          <SavedBasketsButton onPress={onSavedBaskets} />
        </>
      );
    }
    if (loading) {
      return (
        <Loading label={t.shopLoading}>
          <View style={shared.stack}>
            <Skeleton width="50%" />
            <LineSkeletons count={Math.min(lineCount, SKELETON_LINES)} photo={PHOTO} />
            <Skeleton height={92} />
          </View>
        </Loading>
      );
    }
    // The count comes from the basket store and not from the comparison, so it is still right when
    // there is no comparison to show.
    return (
      <>
        <Muted>{t.shopBasketBar(lineCount)}</Muted>
        {basket ? <PanelResults basket={basket} inApp={inApp} /> : <Muted>{t.shopUnavailable}</Muted>}
      </>
    );
  }

  return (
    <View role="complementary" aria-label={title} style={[shared.stack, styles.panel]}>
      <View style={shared.row}>
        <Text role="heading" numberOfLines={1} style={[serif(22), shared.fill]}>
          {title}
        </Text>
        {lineCount > 0 ? <EmptyBasketButton /> : null}
      </View>
      {body()}
    </View>
  );
}

interface PanelResultsProps {
  basket: BasketChains;
  inApp: boolean;
}

/**
 * Works from the lines, shelf and chosen chains carried by the comparison, not from the props of
 * the panel, so the line prices and the answer cards below them rest on the same data.
 */
function PanelResults({ basket, inApp }: PanelResultsProps) {
  const { lines, shelf, chosen } = basket;
  const { t, linePrice } = useWording(shelf);
  return (
    <>
      {lines.map(({ id, qty }) => {
        // Takes the first offer among the chosen chains. A product that is not on the shelf falls
        // back to an empty list, which leaves `cheapest` undefined. The line then stays in the
        // panel with a null price, so it can still be changed or removed with the stepper.
        const [cheapest] = offersAt(shelf.rows.get(id)?.p ?? [], chosen);
        return (
          <View key={id} style={[shared.row, styles.line]}>
            <LineSummary shelf={shelf} id={id} price={cheapest ? linePrice(qty, cheapest[1]) : null} photo={PHOTO} />
            <QtyStepper id={id} compact />
          </View>
        );
      })}
      <Text role="heading" style={serif(17)}>
        {t.basketWhere}
      </Text>
      <BasketAnswersView basket={basket} />
      <Button label={t.basketPanelDetails} variant="secondary" onPress={() => router.push(shopRoutes(inApp).basket)} />
    </>
  );
}

const styles = StyleSheet.create({
  panel: { ...raised, padding: space.md, borderRadius: radius.md },
  line: { ...rule, paddingBottom: space.sm },
});
