/*
 * Shows the basket's page and decides what stands on it: an empty state, the results, a loading
 * state or a notice that the shelf is unavailable. The lines come from the basket store and the
 * prices from the shelf, and useBasketChains brings them together. The dialog with the saved
 * baskets opens from the title, the empty state and the results alike, through one piece of state
 * held here.
 */
import { type Href, router, useIsFocused } from 'expo-router';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useBasketChains } from '@/lib/prices/compare/useBasketChains';
import { useShelf } from '@/lib/prices/shelf/useShelf';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { space } from '@/ui/theme/tokens';
import { ChainsButton } from '../filters/ChainsButton';
import { SHOP_PADDING, WIDE_INSET } from '../kit/measures';
import { SampleLine } from '../kit/SampleLine';
import { ShelfUnavailable } from '../kit/ShelfUnavailable';
import { ShopColumn } from '../kit/ShopColumn';
import { ShopHeader } from '../kit/ShopHeader';
import { shopRoutes } from '../kit/shopRoutes';
import { BasketResults } from './BasketResults';
import { BasketEmpty, BasketLoading } from './BasketStates';
import { SECTION_GAP } from './Sections';
import { BasketsDialog } from './saved/BasketsDialog';
import { useBasketTitle } from './useBasketTitle';

/** A basket that is emptied leads back to the shop, but never pulls the user away from another screen. */
function useLeaveWhenEmptied(hasLines: boolean, focused: boolean, search: Href): void {
  // Starts with the present state, so a basket that is already empty when the screen opens shows
  // its empty state and leads nowhere. Only the change from some lines to none counts.
  const hadLines = useRef(hasLines);
  useEffect(() => {
    // Leaves before the ref is updated. A basket emptied while another screen is in front
    // therefore stays noted as filled, and the user is led to the shop when this screen has the
    // focus again.
    if (!focused) return;
    if (hadLines.current && !hasLines) router.dismissTo(search);
    hadLines.current = hasLines;
  }, [hasLines, focused, search]);
}

interface BasketScreenProps {
  /** In the shop's tab, and not on the visitors' route. */
  inApp?: boolean;
}

export function BasketScreen({ inApp = false }: BasketScreenProps) {
  const insets = useSafeAreaInsets();
  const wide = useWideLayout();
  const focused = useIsFocused();
  const title = useBasketTitle();
  const { data: shelf, isPending, refetch } = useShelf();
  // Only the number is selected, so a change within a line causes no render through this hook.
  const lineCount = useBasket(({ lines }) => lines.length);
  const basket = useBasketChains(shelf, focused);
  const [listing, setListing] = useState(false);
  const { search, household } = shopRoutes(inApp);
  const addMore = useGoBack(search);
  // Goes by the store's count and not by `basket`, which may be missing while the shelf is still
  // loading and would then look like an emptied basket.
  useLeaveWhenEmptied(lineCount > 0, focused, search);

  const listBaskets = () => setListing(true);

  // The order of the checks matters. An empty basket needs no prices, so it is settled before the
  // shelf is looked at. Results that are there are shown whatever the query is doing. With lines
  // but no results, a pending query means loading, and anything else offers another try.
  function content() {
    if (lineCount === 0) return <BasketEmpty onSearch={() => router.dismissTo(search)} onSavedBaskets={listBaskets} />;
    if (basket) return <BasketResults basket={basket} onAddMore={addMore} onKeep={listBaskets} />;
    return isPending ? <BasketLoading lines={lineCount} /> : <ShelfUnavailable onRetry={() => void refetch()} />;
  }

  return (
    <Screen>
      <ShopColumn>
        <ShopHeader
          title={title}
          onTitle={listBaskets}
          fallback={inApp ? search : undefined}
          compact={!wide}
          actions={<ChainsButton compact={!wide} />}
        />
        <SampleLine of={shelf?.catalog} pinned />
        <PageScroll
          inset={wide ? WIDE_INSET : 0}
          contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 32 }]}
        >
          {content()}
        </PageScroll>
      </ShopColumn>
      <BasketsDialog
        visible={listing}
        onClose={() => setListing(false)}
        shelf={shelf}
        onTypical={() => router.push(household)}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { gap: SECTION_GAP, paddingTop: space.xxs, paddingHorizontal: SHOP_PADDING },
});
