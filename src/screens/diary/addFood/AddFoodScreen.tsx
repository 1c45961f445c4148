/*
 * Lets the user search for a food or scan its barcode, and log it. The outer component decides
 * when a visit is new and remounts the search by its key. Inside, the typed text drives the
 * search, whose result goes to the list together with the actions of its rows. The scanner takes
 * the place of the page while it is open, and logs through the same addFood.
 */
import { useIsFocused, useNavigation, useRoute } from 'expo-router';
import { useCallback, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { keyboard } from '@/platform/input/keyboard';
import { useParam } from '@/shell/navigation/useParam';
import { useSoftArrival } from '@/ui/motion/useSoftArrival';
import { Banner } from '@/ui/notices/Banner';
import { columnStyle } from '@/ui/page/columns';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { StageHeader } from '@/ui/page/StageHeader';
import { useWhileFocused } from '@/ui/page/useWhileFocused';
import { space } from '@/ui/theme/tokens';
import { UndoOffer } from '@/ui/undo/UndoOffer';
import { SearchScanner } from './barcode/SearchScanner';
import { TeachBanner } from './barcode/TeachBanner';
import { useTeaching } from './barcode/useTeaching';
import { ResultList } from './ResultList';
import { SearchBar } from './SearchBar';
import { useAddFood } from './useAddFood';
import { useFoodSearch } from './useFoodSearch';
import { useRowActions } from './useRowActions';

const LIST_END_PAD = 24;

/** Each visit is a new search. After the browser's Back, the router may open the screen of the last one again. */
export function AddFoodScreen() {
  const [visit, setVisit] = useState(0);
  const wasClosed = useRef(false);
  const navigation = useNavigation();
  const { key } = useRoute();
  useWhileFocused(
    useCallback(() => {
      // A new key remounts FoodSearch, which drops the typed text, an open scanner and the field's
      // first focus. On the first visit the flag is still false.
      if (wasClosed.current) setVisit((last) => last + 1);
      return () => {
        // Runs as the screen loses focus. A screen pushed on top leaves this route in the list, so
        // the search is kept for the return; a route that is gone was closed. No state at all
        // counts as closed.
        wasClosed.current = navigation.getState()?.routes.every((route) => route.key !== key) ?? true;
      };
    }, [navigation, key]),
  );
  return <FoodSearch key={visit} />;
}

function FoodSearch() {
  const t = useT();
  const insets = useSafeAreaInsets();
  const title = useParam('title') || t.addFood;
  const [scanning, setScanning] = useState(false);
  const page = useSoftArrival();
  const list = useRef<ScrollView>(null);
  const [typed, setTyped] = useState('');
  // The result trails the typed text, and the list learns that it is behind by comparing the two
  // queries.
  const result = useFoodSearch(typed, useIsFocused());
  const { addFood, failed } = useAddFood();
  const teaching = useTeaching();
  // Adding from a row goes through the relinking proposal first, while the scanner below is handed
  // the plain addFood.
  const actions = useRowActions(result, teaching.withProposal(addFood));

  function changeQuery(query: string) {
    setTyped(query);
    // Without this, a new query would leave the reader deep in the list, past its best matches.
    list.current?.scrollTo({ y: 0, animated: false });
  }

  function openScanner() {
    keyboard.dismiss();
    setScanning(true);
  }

  return (
    <>
      <StageHeader title={title} hidden={scanning} />
      {scanning ? (
        <SearchScanner addFood={addFood} onTeach={teaching.teach} onClose={() => setScanning(false)} />
      ) : null}
      <Screen ref={page} style={scanning && styles.hidden}>
        <View style={[styles.column, styles.head]}>
          <SearchBar query={typed} onChange={changeQuery} onScan={openScanner} />
          {failed ? <Banner tone="danger">{t.couldNotLogFood}</Banner> : null}
        </View>
        <PageScroll
          ref={list}
          keyboardShouldPersistTaps="handled"
          // Not `keyboardDismissMode`: in a browser that also answers to the scroll back to the top, in mid-word.
          onScrollBeginDrag={keyboard.dismiss}
          onTouchMove={keyboard.dismiss}
          contentContainerStyle={[styles.column, { paddingBottom: insets.bottom + LIST_END_PAD }]}
          testID="food-search-results"
        >
          <TeachBanner teaching={teaching} />
          <ResultList result={result} searching={result?.query !== typed} actions={actions} />
        </PageScroll>
        <UndoOffer />
      </Screen>
    </>
  );
}

/**
 * The page is hidden, not unmounted, while scanning, so the text and the results are still there
 * when the scanner closes.
 */
const styles = StyleSheet.create({
  column: { ...columnStyle, paddingHorizontal: 20 },
  hidden: { display: 'none' },
  head: { gap: space.xs, paddingVertical: space.xs },
});
