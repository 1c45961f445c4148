/*
 * Lays out the product page for a food that is already at hand. The opened food goes through the
 * label lookup, and what comes out, not `opened`, feeds the prices, the score and the cards, so
 * the page can change while it is shown. The mode and the basket's place then decide which
 * controls appear in the head or in a dock, and how much space the page's end needs.
 * `useProductScroll` links the scroll view, the head, the breakdown and the thin head.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLabelLookup } from '@/lib/barcode/label/useLabelLookup';
import type { Food } from '@/lib/catalog/food';
import { pricesQuery } from '@/lib/catalog/packs/foodPrices';
import { qualityOf } from '@/lib/catalog/quality/foodQuality';
import { pkIdOf } from '@/lib/catalog/shelf/pkId';
import { basketPlace, productMode } from '@/lib/prices/product/modes';
import { useParam } from '@/shell/navigation/useParam';
import { useScoreCare } from '@/ui/food/quality/useScoreCare';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { space } from '@/ui/theme/tokens';
import { SampleLine } from '../kit/SampleLine';
import { Dock } from './Dock';
import { LinkedBarcode } from './head/LinkedBarcode';
import { ProductHead } from './head/ProductHead';
import { ScoreRow } from './head/ScoreRow';
import { ThinHead } from './head/ThinHead';
import { LogActions } from './LogActions';
import { productColumn } from './layout';
import { InMealLine } from './nutrition/InMealLine';
import { LookingNotice } from './nutrition/LookingNotice';
import { NutritionCard } from './nutrition/NutritionCard';
import { BasketBar } from './prices/BasketBar';
import { BasketControl } from './prices/BasketControl';
import { PricesCard } from './prices/PricesCard';
import { ScoreBreakdown } from './score/ScoreBreakdown';
import { useProductScroll } from './useProductScroll';

const TOP_SPACE = { shop: 16, diary: 64 };
/** So that the dock never covers the end of the page. */
const BOTTOM_SPACE = { view: 32, bar: 96, pick: 96, log: 140 };

interface ProductPageProps {
  opened: Food;
  shop: boolean;
}

export function ProductPage({ opened, shop }: ProductPageProps) {
  const insets = useSafeAreaInsets();
  const mode = productMode(useParam('mode'), shop);
  const lookup = useLabelLookup(opened);
  const { food, label } = lookup;
  const { data: prices } = useQuery(pricesQuery(food));
  const [howOpen, setHowOpen] = useState(false);
  const care = useScoreCare();

  const rowId = pkIdOf(food);
  // A food without a shelf row can still get a photo through the product its prices were found
  // for, once those have loaded.
  const photoId = rowId ?? prices?.id;
  // Null for a non-food, which leaves out the nutrition card, the looking notice and the score
  // breakdown together.
  const quality = food.nonFood ? null : qualityOf(food, care);
  // A quiet lookup neither shows the notice nor blocks logging. The score row is stricter: it gets
  // no quality during any lookup, quiet or not.
  const waiting = label.status === 'looking' && !label.quiet;
  // A `bar` belongs with the `view` mode: in the other modes `LogActions` is docked at the same
  // bottom edge, and the two would cover each other.
  const basket = basketPlace(mode, rowId !== null, useWideLayout());

  const paddingTop = insets.top + TOP_SPACE[shop ? 'shop' : 'diary'];
  // The basket's bar outranks the mode, since a viewed page with a bar needs 96 and not 32. With a
  // bottom inset of 34 that makes 130.
  const paddingBottom = insets.bottom + BOTTOM_SPACE[basket === 'bar' ? basket : mode];
  const scroll = useProductScroll(paddingTop);

  // The breakdown is opened first and the scroll waits for the next frame, so that the open state
  // can be rendered before the page moves to it.
  function showHow() {
    setHowOpen(true);
    requestAnimationFrame(scroll.toBreakdown);
  }

  return (
    <>
      <ScrollView {...scroll.page} contentContainerStyle={[styles.content, { paddingTop, paddingBottom }]}>
        <ProductHead {...scroll.head} food={food} photoId={photoId} spaceAbove={paddingTop} besideCross={shop}>
          <ScoreRow food={food} quality={label.status === 'looking' ? null : quality} onExplain={showHow} />
          {rowId && basket === 'head' ? <BasketControl id={rowId} filled /> : null}
          <LinkedBarcode food={food} picking={mode === 'pick'} />
          {basket === 'bar' ? null : <SampleLine of={prices} />}
        </ProductHead>
        <InMealLine food={food} />
        {quality && waiting ? <LookingNotice /> : null}
        {quality ? <NutritionCard lookup={lookup} reasons={quality.reasons} /> : null}
        <PricesCard food={food} basket={basket} />
        {quality ? (
          <ScoreBreakdown ref={scroll.breakdown} quality={quality} open={howOpen} onToggle={setHowOpen} />
        ) : null}
      </ScrollView>
      {shop ? <ThinHead food={food} photoId={photoId} shown={scroll.pastHead} /> : null}
      {rowId && basket === 'bar' ? (
        <Dock>
          <BasketBar food={food} id={rowId} />
        </Dock>
      ) : null}
      {mode === 'view' ? null : (
        <Dock>
          <LogActions food={food} picking={mode === 'pick'} waiting={waiting} />
        </Dock>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { ...productColumn, gap: space.md },
});
