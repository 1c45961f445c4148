/*
 * Lays out the household page: who the household is and its settings on one side, what its basket
 * costs at each chain on the other. The shelf and the selected price mode feed one simulation,
 * whose needs and ranking supply the intro, the ranking, the history and the button for taking the
 * basket over. Household edits do not pass through this component, because the picker and the
 * simulation are not connected here by props. Where there is room the two groups stand side by
 * side, otherwise they stack.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT, useUiLocale } from '@/i18n/useT';
import type { PriceMode } from '@/lib/household/candidates';
import { priceDay } from '@/lib/prices/format';
import { useShelf } from '@/lib/prices/shelf/useShelf';
import { Banner } from '@/ui/notices/Banner';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { ChainsButton } from '../filters/ChainsButton';
import { SHOP_PADDING, WIDE_INSET } from '../kit/measures';
import { SampleLine } from '../kit/SampleLine';
import { ShelfUnavailable } from '../kit/ShelfUnavailable';
import { ShopColumn } from '../kit/ShopColumn';
import { ShopHeader } from '../kit/ShopHeader';
import { useRoomBeside } from '../kit/useRoomBeside';
import { HouseholdIntro } from './HouseholdIntro';
import { HouseholdPicker } from './picker/HouseholdPicker';
import { HouseholdHistory } from './results/HouseholdHistory';
import { MakeMine } from './results/MakeMine';
import { Ranking } from './results/Ranking';
import { RankingSkeleton } from './results/RankingSkeleton';
import { useShownSimulation } from './useShownSimulation';

/**
 * Used both for the column's style and for the room test, so the two must stay the same number.
 */
const SIDE_WIDTH = 340;

interface HouseholdScreenProps {
  /** In the shop's tab, and not on the visitors' route. */
  inApp?: boolean;
}

/**
 * Two separate measures shape the page: wide sets the header and the scroll inset, while beside
 * alone decides between columns and a stack.
 */
export function HouseholdScreen({ inApp = false }: HouseholdScreenProps) {
  const t = useT();
  const locale = useUiLocale();
  const insets = useSafeAreaInsets();
  const wide = useWideLayout();
  // Asks for the side column plus the gap between the columns, which is also space.lg. The answer
  // depends on measurePage being the column's onLayout handler.
  const { fits: beside, measurePage } = useRoomBeside(SIDE_WIDTH + space.lg);
  // The results column follows these values: a shelf with a simulation shows the ranking, a
  // pending load shows the skeleton, and no shelf with nothing pending shows the retry notice.
  const { data: shelf, isPending, refetch } = useShelf();
  // Kept here because the simulation, the ranking's own switch and the history all depend on it.
  // The history appears only for 'now'.
  const [prices, setPrices] = useState<PriceMode>('now');
  // The ranking may be empty even when a simulation exists, which is why the button for taking
  // over the first chain's basket checks ranked[0] before rendering.
  const { needs, sim } = useShownSimulation(shelf, prices);

  return (
    <Screen>
      <ShopColumn onLayout={measurePage}>
        <ShopHeader
          title={t.householdTitle}
          fallback={inApp ? '/shop' : undefined}
          info={t.householdIntro}
          actions={<ChainsButton compact={!wide} />}
          compact={!wide}
        />
        <SampleLine of={shelf?.catalog} pinned />
        <PageScroll
          inset={wide ? WIDE_INSET : 0}
          contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + space.xl }]}
        >
          <View style={beside ? styles.columns : styles.stack}>
            <View style={[styles.stack, beside && styles.side]}>
              <HouseholdIntro items={needs.length} />
              <HouseholdPicker side={beside} />
            </View>
            <View style={[styles.stack, beside && styles.fill]}>
              {shelf && sim ? (
                <>
                  <Ranking shelf={shelf} needs={needs} sim={sim} prices={prices} onPrices={setPrices} />
                  {prices === 'now' ? <HouseholdHistory shelf={shelf} ranked={sim.ranked} /> : null}
                  {sim.ranked[0] ? <MakeMine shelf={shelf} chain={sim.ranked[0]} inApp={inApp} /> : null}
                </>
              ) : null}
              {isPending ? <RankingSkeleton /> : null}
              {shelf || isPending ? null : <ShelfUnavailable onRetry={() => void refetch()} />}
            </View>
          </View>
          {shelf ? <Banner>{`${t.householdLeftOut}\n\n${t.householdProrated}`}</Banner> : null}
          {shelf && !shelf.catalog.sample ? (
            <Muted style={styles.source}>
              {t.householdSource(priceDay(shelf.catalog.version, locale), shelf.catalog.source)}
            </Muted>
          ) : null}
        </PageScroll>
      </ShopColumn>
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { gap: space.md, paddingTop: space.xxs, paddingHorizontal: SHOP_PADDING },
  stack: { gap: space.md },
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: space.lg },
  side: { width: SIDE_WIDTH },
  source: { textAlign: 'center' },
});
