/*
 * Puts together the shop's price list: header, search, filters, results and the basket, for the
 * app's tab, the public route and the visitors' landing. The shelf and the selection go into
 * `useResults`, and what it finds feeds the header, the list bar, the results, the scroll handling
 * and the keyboard keys. A handful of flags derived on each render decides which parts show, so
 * there is no separate mode to keep in step. The basket appears as a side panel or a bottom bar,
 * and both open the same dialog of saved baskets, whose visibility is the state kept here.
 */
import { router } from 'expo-router';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { anyFilter } from '@/lib/prices/browse/filters';
import { useShelf } from '@/lib/prices/shelf/useShelf';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { EdgeFade } from '@/ui/scroll/EdgeFade';
import type { TextInputHandle } from '@/ui/text/TextInput';
import { space } from '@/ui/theme/tokens';
import { BasketPanel } from '../basket/panel/BasketPanel';
import { BottomBar } from '../basket/panel/BottomBar';
import { BasketsDialog } from '../basket/saved/BasketsDialog';
import { BasketFull } from '../kit/BasketFull';
import { PANEL, SHOP_PADDING, WIDE_INSET } from '../kit/measures';
import { SampleLine } from '../kit/SampleLine';
import { ShelfUnavailable } from '../kit/ShelfUnavailable';
import { ShopColumn } from '../kit/ShopColumn';
import { shopRoutes, useHomePath } from '../kit/shopRoutes';
import { Collapsing } from './head/Collapsing';
import { ListBar, SourceLine } from './head/ListBar';
import { PricesHeader } from './head/PricesHeader';
import { SearchRow } from './head/SearchRow';
import { AwaitedAisles } from './results/AwaitedAisles';
import { ShelfContent } from './results/ShelfContent';
import { ShelfLoading } from './results/ShelfLoading';
import { ShopLandingIntro } from './ShopLanding';
import { useListKeys } from './state/useListKeys';
import { useResults } from './state/useResults';
import { useResultsLayout } from './state/useResultsLayout';
import { useResultsScroll } from './state/useResultsScroll';
import { useRowActions } from './state/useRowActions';
import { useSelection } from './state/useSelection';

interface PricesScreenProps {
  /** In the shop's tab, and not on the visitors' route. */
  inApp?: boolean;
  /** Greets a visitor, until they search, browse or fill the basket. */
  landing?: boolean;
}

export function PricesScreen({ inApp = false, landing = false }: PricesScreenProps) {
  const insets = useSafeAreaInsets();
  // Shared by the search row and the list keys, so that the keys can reach the search field.
  const field = useRef<TextInputHandle>(null);
  const { data: shelf, isPending, refetch } = useShelf();
  const selection = useSelection(inApp);
  const found = useResults(shelf, selection);
  const { wide, narrow, layout, panelFits, measure, measurePage } = useResultsLayout();
  const { scroller, onScroll, headerHidden, scrolled } = useResultsScroll(found);
  const { expanded, actions } = useRowActions(shelf);
  const [listing, setListing] = useState(false);
  useListKeys(field, found, actions);

  // Folds `landing` into the selector, so on the other routes this stays false whatever the basket
  // holds. It turns false with the first line added and true again when the last one is removed.
  const greets = useBasket(({ lines }) => landing && lines.length === 0);
  const home = useHomePath();
  // A search of nothing but spaces does not count as typing, so it neither hides the intro nor
  // changes the placeholder.
  const typing = selection.typed.trim() !== '';
  // One search, aisle or filter is enough to end the intro, and undoing it brings the intro back
  // as long as the basket is empty. `greets` on its own stays true meanwhile, which is what gives
  // the header its way back to the landing.
  const intro = greets && !typing && !selection.aisle && !anyFilter(selection.filters);
  // The request has ended and left no shelf. With a shelf at hand this stays false, so a later
  // failure does not replace a list that can still be shown.
  const failed = !shelf && !isPending;
  // A shelf alone is not enough: without a search the content also waits for the index. A typed
  // search goes straight to the content once the shelf is there. Testing `shelf` first also
  // narrows its type for `ShelfContent`.
  const ready = shelf && (found.index || typing);
  // Wide layouts keep the header and the list bar in place, whatever the scroll direction says.
  const collapsed = headerHidden && !wide;
  // Leaves at most one view of the basket on screen: the panel where it fits, otherwise the bottom
  // bar. The intro shows neither, as the basket is empty then.
  const panel = panelFits && !intro;
  const routes = shopRoutes(inApp);
  // Shared by the panel and the bottom bar, so both get the same shelf and open the same dialog.
  const basketProps = { shelf, inApp, onSavedBaskets: () => setListing(true) };

  // The results area holds one of three things: the failure notice, a placeholder or the content.
  // While waiting, a search or an open aisle gets the placeholder for a list, and otherwise the
  // one for the aisles. The bottom inset is added to the scroll padding only outside the tab.
  // Picking a saved basket leads to the basket page only without the panel, since the panel
  // already shows the basket that was opened.
  return (
    <Screen>
      <ShopColumn onLayout={measurePage}>
        {intro ? (
          <ShopLandingIntro compact={!wide} onHome={() => router.push(home)} />
        ) : (
          <Collapsing collapsed={collapsed} maxHeight={140}>
            <PricesHeader
              selection={selection}
              index={found.index}
              day={narrow && !shelf?.catalog.sample ? shelf?.catalog.version : undefined}
              back={!inApp && !landing}
              up={greets ? selection.backToLanding : undefined}
            />
          </Collapsing>
        )}
        <SearchRow field={field} selection={selection} searching={found.searching && !failed} intro={intro} />
        {intro ? <SourceLine shelf={shelf} found={found} /> : <SampleLine of={shelf?.catalog} pinned />}
        {intro || failed ? null : (
          <Collapsing collapsed={collapsed} maxHeight={56}>
            <ListBar shelf={shelf} selection={selection} found={found} narrow={narrow} />
          </Collapsing>
        )}
        <View style={styles.columns}>
          <View style={styles.fill} onLayout={measure}>
            <PageScroll
              ref={scroller}
              inset={wide ? WIDE_INSET : 0}
              beside={panel ? PANEL.width + PANEL.gap : 0}
              onScroll={onScroll}
              scrollEventThrottle={32}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={[styles.content, { paddingBottom: space.xl + (inApp ? 0 : insets.bottom) }]}
            >
              {failed ? <ShelfUnavailable onRetry={() => void refetch()} /> : null}
              {failed || ready ? null : typing || selection.aisle ? (
                <ShelfLoading layout={layout} />
              ) : (
                <AwaitedAisles selection={selection} intro={intro} />
              )}
              {ready ? (
                <ShelfContent selection={selection} intro={intro} list={{ shelf, found, layout, expanded, actions }} />
              ) : null}
            </PageScroll>
            <EdgeFade edge="top" size={28} shown={scrolled} />
          </View>
          {panel ? (
            <ScrollView style={styles.panel} contentContainerStyle={styles.panelContent}>
              <BasketPanel {...basketProps} loading={isPending} />
            </ScrollView>
          ) : null}
        </View>
        <BasketFull style={styles.full} />
        {panel || intro ? null : <BottomBar {...basketProps} />}
      </ShopColumn>
      <BasketsDialog
        visible={listing}
        onClose={() => setListing(false)}
        shelf={shelf}
        onOpened={panel ? undefined : () => router.push(routes.basket)}
        onTypical={() => router.push(routes.household)}
      />
    </Screen>
  );
}

/**
 * The gap between the columns is the same `PANEL.gap` that is added to the panel's width for
 * `beside`, so the page scroll is told the full space taken next to it. The panel neither grows
 * nor shrinks, which leaves the rest of the width to the results.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  full: { paddingHorizontal: SHOP_PADDING, paddingVertical: space.xxs },
  columns: { flex: 1, flexDirection: 'row', gap: PANEL.gap },
  // Moved in, to end where the search row ends.
  panel: { flexGrow: 0, flexShrink: 0, width: PANEL.width, right: SHOP_PADDING },
  panelContent: { paddingTop: space.xxs, paddingBottom: space.md },
  content: { gap: space.sm, paddingTop: space.xxs, paddingHorizontal: SHOP_PADDING },
});
