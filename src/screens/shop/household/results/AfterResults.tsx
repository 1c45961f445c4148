/*
 * Follows a household ranking with a price history and a button that turns the cheapest chain's
 * picks into the user's own basket. The ranking feeds both: needBaskets converts all of it for the
 * history, while the button uses the first chain alone. A successful start leads to the basket
 * page, and a refused one shows a banner here.
 */
import { router } from 'expo-router';
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PriceMode } from '@/lib/household/candidates';
import type { SimulatedChain } from '@/lib/household/simulateBasket';
import { linesFromPicks } from '@/lib/prices/basket/linesFromPicks';
import { MAX_BASKETS } from '@/lib/prices/basket/savedBasket';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useDraftName } from '@/lib/prices/basket/useDraftName';
import { euros } from '@/lib/prices/format';
import { needBaskets } from '@/lib/prices/history/chainBaskets';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { useRetailers } from '@/lib/prices/shelf/useRetailers';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { BasketHistory } from '../../basket/BasketHistory';
import { shopRoutes } from '../../kit/shopRoutes';
import { useWording } from '../../kit/useWording';

interface AfterResultsProps {
  shelf: Shelf;
  ranked: readonly SimulatedChain[];
  prices: PriceMode;
  inApp: boolean;
}

export function AfterResults({ shelf, ranked, prices, inApp }: AfterResultsProps) {
  const { t, locale, chainName } = useWording(shelf);
  const names = useRetailers();
  const draftName = useDraftName();
  // Set from the outcome of each attempt, so a later success clears the banner.
  const [refused, setRefused] = useState(false);
  // A history is of the prices that were charged, offers included.
  const baskets = useMemo(() => (prices === 'now' ? needBaskets(ranked) : null), [ranked, prices]);
  // Nothing is rendered for an empty ranking. The return has to come after the hooks, which must
  // run on each render.
  const [cheapest] = ranked;
  if (!cheapest) return null;

  // Reads the store at the moment of the press, so this component does not re-render on basket
  // changes. Navigation depends on startNew reporting success; otherwise the user stays and sees
  // the message about the MAX_BASKETS limit.
  function makeMine({ picks }: SimulatedChain) {
    const started = useBasket.getState().startNew(draftName, linesFromPicks(picks));
    setRefused(!started);
    if (started) router.push(shopRoutes(inApp).basket);
  }

  return (
    <>
      {baskets ? (
        <BasketHistory
          baskets={baskets}
          shelf={shelf}
          names={names}
          money={euros(locale)}
          note={t.householdHistoryNote}
        />
      ) : null}
      <View style={styles.makeMine}>
        <Button
          label={t.householdMakeMine}
          variant="secondary"
          icon="basket-outline"
          onPress={() => makeMine(cheapest)}
        />
        {refused ? <Banner tone="danger">{t.basketsFull(MAX_BASKETS)}</Banner> : null}
        <Muted>{t.householdMakeMineHint(chainName(cheapest.retailer))}</Muted>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  makeMine: { gap: space.xs },
});
