/*
 * Builds the line between the shop's search and its results, in two forms that share one shelf
 * summary. SourceLine shows that summary with the origin of the prices, and ListBar shows either a
 * result count or the summary, next to the sort and view controls. The summary is null until both
 * the shelf and its index are there, which hides SourceLine and gives ListBar a skeleton. Sort
 * order and view mode live outside, in the selection and the shop view state, and the controls
 * here just switch them.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { aisleSortLabel, searchSortLabel } from '@/lib/prices/browse/sorts';
import { priceDay } from '@/lib/prices/format';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { dotted } from '@/lib/values/text/dotted';
import { useShopView } from '@/state/shopView';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Skeleton } from '@/ui/notices/Skeleton';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { SHOP_PADDING } from '../../kit/measures';
import { BadgeLegend } from '../BadgeLegend';
import { landingStyles } from '../ShopLanding';
import type { FoundProducts } from '../state/useResults';
import type { ShopSelection } from '../state/useSelection';

/** "1,200 products · 9 chains · prices of 5 Dec 2026" */
function useShelfSummary(shelf: Shelf | undefined, { index, request }: FoundProducts): string | null {
  const t = useT();
  const locale = useUiLocale();
  // The index can arrive later than the shelf, and the product count needs it.
  if (!shelf || !index) return null;
  const { retailers = {}, version, sample } = shelf.catalog;
  // Counts the chosen chains if there is a choice, otherwise the chains in the catalog. With 3
  // chosen out of 9 it says 3.
  const size = t.shopMeta(index.kindOf.size, request.chains?.size ?? Object.keys(retailers).length);
  // Sample data gets no price date; SourceLine labels it as sample prices instead.
  return sample ? size : dotted(size, t.shopPricesOf(priceDay(version, locale)));
}

interface SourceLineProps {
  shelf?: Shelf;
  found: FoundProducts;
}

/** Takes the list bar's place on the landing. */
export function SourceLine({ shelf, found }: SourceLineProps) {
  const t = useT();
  const summary = useShelfSummary(shelf, found);
  if (!shelf || !summary) return null;
  const { sample, source } = shelf.catalog;
  return (
    <Text style={landingStyles.proof}>
      {dotted(summary, sample ? t.samplePrices : source && t.shopLandingSource(source))}
    </Text>
  );
}

interface ListBarProps extends SourceLineProps {
  selection: ShopSelection;
  narrow: boolean;
}

/**
 * Matches take the search order even inside an aisle, so the aisle order applies there only while
 * hasMatches is false. With neither matches nor an aisle the result is null, and ListBar draws no
 * sort control.
 */
function useSort({ aisle, aisleSort, searchSort, nextAisleSort, nextSearchSort }: ShopSelection, hasMatches: boolean) {
  const t = useT();
  if (hasMatches) return { label: searchSortLabel(t, searchSort), onPress: nextSearchSort };
  return aisle && { label: aisleSortLabel(t, aisle, aisleSort), onPress: nextAisleSort };
}

export function ListBar({ shelf, selection, found, narrow }: ListBarProps) {
  const t = useT();
  const wide = useWideLayout();
  // The total decides whether a search counts as having matches. A search with total 0 sorted by
  // price still does, so the bar then reads as 0 results and keeps its sort control.
  const { kind, total } = found.results;
  // By price it stays even without matches, so that the order can be changed back.
  const hasMatches = kind === 'search' && (total > 0 || selection.searchSort === 'price');
  const sort = useSort(selection, hasMatches);
  const summary = useShelfSummary(shelf, found);

  // Typed text is trimmed, so a field holding nothing but spaces still counts as home.
  const atHome = kind === 'none' && !selection.aisle && !selection.typed.trim();
  // In an aisle without matches the count shown is the aisle's size rather than the total.
  const counted = hasMatches || selection.aisle !== null;
  // Without the wide layout and with nothing to count, the bar remains only at home and when not
  // narrow, where it shows the summary. This return has to stay below the hooks, which must run on
  // each render.
  if (!wide && !counted && (narrow || !atHome)) return null;

  return (
    <View style={styles.bar}>
      {summary ? null : <Skeleton width={narrow ? 80 : 280} height={12} />}
      {summary && (counted || atHome) ? (
        <Text aria-live="polite" numberOfLines={1} style={styles.text}>
          {counted ? t.shopResults(hasMatches ? total : found.aisleSize) : summary}
        </Text>
      ) : null}
      {summary && (hasMatches || kind === 'aisle') ? <BadgeLegend /> : null}
      <View style={styles.controls}>
        {sort ? (
          <Touchable onPress={sort.onPress} hitSlop={6} style={[styles.control, styles.sort]} testID="shop-order">
            <Icon name="swap-vertical" size={15} color={colors.olive} />
            <Text style={styles.sortLabel}>{sort.label}</Text>
          </Touchable>
        ) : null}
        {wide && !atHome ? <ViewToggle /> : null}
      </View>
    </View>
  );
}

/**
 * Icon and label name the view a press leads to, not the current one: in the grid it offers the
 * list.
 */
function ViewToggle() {
  const t = useT();
  const { grid, setGrid } = useShopView();
  return (
    <Touchable
      aria-label={grid ? t.shopViewList : t.shopViewGrid}
      onPress={() => setGrid(!grid)}
      style={styles.control}
    >
      <Icon name={grid ? 'list-outline' : 'grid-outline'} size={17} color={colors.olive} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: space.xxs, paddingHorizontal: SHOP_PADDING },
  text: { ...sans(14), flexShrink: 1, color: colors.muted },
  controls: { marginLeft: 'auto', flexDirection: 'row', gap: space.xs },
  control: {
    ...raised,
    minWidth: 32,
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
  },
  sort: { flexDirection: 'row', gap: space.xxs, paddingHorizontal: space.sm },
  sortLabel: { ...sans(14, 'semibold'), color: colors.olive },
});
