import { router, useIsFocused, useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';
import type { SectionId } from '@/lib/prices/aisles/tables/sections';
import { type Filters, NO_FILTERS } from '@/lib/prices/browse/filters';
import { paramsOf, type Selection, type ShopParams, selectionOf } from '@/lib/prices/browse/selection';
import { type AisleSort, NEXT_AISLE_SORT, NEXT_SEARCH_SORT, sortOnEntering } from '@/lib/prices/browse/sorts';
import type { ShelfSearchOrder } from '@/lib/prices/search/searchShelf';
import { sameJson } from '@/lib/values/json';
import { addressBar } from '@/platform/page/addressBar';
import { useParam } from '@/shell/navigation/useParam';

/** Safari refuses an address that changes too often. A change also draws the navigators: the results come first. */
const ADDRESS_PAUSE_MS = 1000;

interface Choices extends Selection {
  aisleSort: AisleSort;
  searchSort: ShelfSearchOrder;
}

/** Rewrites the page's own history entry, so that Back leaves the screen and doesn't undo a key at a time. */
function useAddress(shown: Selection, wanted: Selection): void {
  const { c, q, f, s } = paramsOf(wanted);
  const navigation = useNavigation<{ setParams(params: ShopParams): void }>();
  const focused = useIsFocused();
  const behind = !sameJson(paramsOf(shown), paramsOf(wanted));

  useEffect(() => {
    if (!addressBar.present || !focused || !behind) return;
    const timer = setTimeout(() => navigation.setParams({ c, q, f, s }), ADDRESS_PAUSE_MS);
    return () => clearTimeout(timer);
  }, [navigation, focused, behind, c, q, f, s]);
}

/** What the user has chosen on one screen of the shop's stack. The route's parameters only say where it starts. */
export function useSelection(inApp: boolean) {
  const navigation = useNavigation();
  const addressed = selectionOf({ c: useParam('c'), q: useParam('q'), f: useParam('f'), s: useParam('s') });
  const [openedOnAisle] = useState(addressed.aisle !== null);
  const [choices, setChoices] = useState<Choices>({ ...addressed, aisleSort: 'score', searchSort: 'relevance' });
  useAddress(addressed, choices);

  const change = (changed: Partial<Choices>) => setChoices((last) => ({ ...last, ...changed }));
  const closeAisle = () => change({ aisle: null, shelves: [] });

  function openAisle(aisle: SectionId) {
    // A phone's route keeps its aisle after that is closed. Pushing the same one would only find this screen again.
    const inPlace = choices.aisle !== null || addressed.aisle !== null;
    if (inPlace) change({ aisle, shelves: [], aisleSort: sortOnEntering(aisle, choices.aisleSort) });
    else router.push({ pathname: inApp ? '/shop' : '/prices', params: paramsOf({ ...choices, aisle }) });
  }

  function leaveAisle() {
    const hasScreenBeneath = (navigation.getState()?.index ?? 0) > 0;
    if (openedOnAisle && hasScreenBeneath) router.back();
    else closeAisle();
  }

  return {
    ...choices,
    openAisle,
    closeAisle,
    leaveAisle,
    backToLanding: () => change({ typed: '', filters: NO_FILTERS }),
    setTyped: (typed: string) => change({ typed }),
    setShelves: (shelves: string[]) => change({ shelves }),
    setFilters: (filters: Filters) => change({ filters }),
    nextAisleSort: () => change({ aisleSort: NEXT_AISLE_SORT[choices.aisleSort] }),
    nextSearchSort: () => change({ searchSort: NEXT_SEARCH_SORT[choices.searchSort] }),
  };
}

export type ShopSelection = ReturnType<typeof useSelection>;
