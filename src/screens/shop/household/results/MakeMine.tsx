/*
 * Offers a button that starts a new basket from a chain's picks and then goes to the basket page.
 * If the basket store refuses, the page stays and a banner names the limit.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SimulatedChain } from '@/lib/household/simulateBasket';
import { linesFromPicks } from '@/lib/prices/basket/linesFromPicks';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { useDraftName } from '@/lib/prices/basket/useDraftName';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { MAX_BASKETS } from '@/state/stored/savedBasket';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { shopRoutes } from '../../kit/shopRoutes';
import { useWording } from '../../kit/useWording';

interface MakeMineProps {
  shelf: Shelf;
  chain: SimulatedChain;
  inApp: boolean;
}

/** Turns what the household would buy at a chain into the user's own basket. */
export function MakeMine({ shelf, chain, inApp }: MakeMineProps) {
  const { t, chainName } = useWording(shelf);
  const draftName = useDraftName();
  const [refused, setRefused] = useState(false);

  // The store is read at the moment of the press, so this component does not subscribe to basket
  // changes. Needs in chain.missing are not handed over, since the lines are built from the picks
  // alone.
  function start() {
    const started = useBasket.getState().startNew(draftName, linesFromPicks(chain.picks));
    // Set on both outcomes, so that a later success clears the banner of an earlier refusal.
    // Navigation waits for a started basket.
    setRefused(!started);
    if (started) router.push(shopRoutes(inApp).basket);
  }

  return (
    <View style={styles.block}>
      <Button label={t.householdMakeMine} variant="secondary" icon="basket-outline" onPress={start} />
      {refused ? <Banner tone="danger">{t.basketsFull(MAX_BASKETS)}</Banner> : null}
      <Muted>{t.householdMakeMineHint(chainName(chain.retailer))}</Muted>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: space.xs },
});
