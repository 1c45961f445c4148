/*
 * Decides what stands in the scrolling part once the shelf is loaded: the open aisle's header or
 * the strip of aisles, a note on loose produce, a loading state, and the results. The choice rests
 * on the selection, which follows the typing at once, and on the found products, which may still
 * be catching up.
 */
import { useT } from '@/i18n/useT';
import { aisleCounts } from '@/lib/prices/aisles/lastAisles';
import { stockedShelves } from '@/lib/prices/browse/results';
import { asksForLooseProduce } from '@/lib/prices/traits';
import { Banner } from '@/ui/notices/Banner';
import { AisleHeader } from '../../aisles/AisleHeader';
import { AisleStrip } from '../../aisles/AisleStrip';
import { ShopLandingCategories } from '../ShopLanding';
import type { ShopSelection } from '../state/useSelection';
import { NothingFound } from './NothingFound';
import type { ProductList } from './ProductGrid';
import { Results } from './Results';
import { ShelfLoading } from './ShelfLoading';

interface ShelfContentProps {
  selection: ShopSelection;
  intro: boolean;
  list: ProductList;
}

/** What scrolls, once the shelf is there. */
export function ShelfContent({ selection, intro, list }: ShelfContentProps) {
  const t = useT();
  const { aisle, shelves, typed, openAisle, setShelves } = selection;
  const { index, results, searching } = list.found;
  // Spaces alone don't count, so the aisles stay in view.
  const typing = typed.trim() !== '';
  const Aisles = intro ? ShopLandingCategories : AisleStrip;

  // Typed text takes precedence over the aisle: a search inside 'fresh' brings up the banner only
  // if its own words ask for loose produce.
  const wantsLooseProduce = typing ? asksForLooseProduce(typed) : aisle === 'fresh';
  // No rows can mean two things. While a typed search runs, skeletons show; once it has settled,
  // NothingFound does, unless the kind is 'none', where nothing was asked for.
  const empty = results.rows.length === 0;

  return (
    <>
      {index && aisle ? (
        <AisleHeader
          key={aisle}
          section={aisle}
          index={index}
          shelves={stockedShelves(index, aisle, shelves)}
          onShelves={setShelves}
        />
      ) : null}
      {index && !aisle && !typing ? <Aisles counts={aisleCounts(index)} onOpen={openAisle} /> : null}
      {wantsLooseProduce ? <Banner>{t.shopNoLooseProduce}</Banner> : null}
      {empty && searching && typing ? <ShelfLoading layout={list.layout} label={t.shopSearching} /> : null}
      <Results list={list}>
        {empty && !searching && results.kind !== 'none' ? <NothingFound selection={selection} list={list} /> : null}
      </Results>
    </>
  );
}
