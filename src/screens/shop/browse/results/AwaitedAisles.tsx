import { useQuery } from '@tanstack/react-query';
import { lastAislesQuery } from '@/lib/prices/aisles/lastAisles';
import { useChosenChains } from '@/lib/prices/basket/useChosenChains';
import { choiceKey } from '@/lib/prices/browse/aisleIndex';
import { AisleStrip } from '../../aisles/AisleStrip';
import { ShopLandingCategories } from '../ShopLanding';
import type { ShopSelection } from '../state/useSelection';
import { ShelfLoading } from './ShelfLoading';

interface AwaitedAislesProps {
  selection: ShopSelection;
  intro: boolean;
}

/** While the shelf is being read, the aisles stand as the last visit left them. One can be opened already. */
export function AwaitedAisles({ selection, intro }: AwaitedAislesProps) {
  const { data: counts, isPending } = useQuery(lastAislesQuery(choiceKey(useChosenChains(), selection.filters)));
  if (isPending) return null;
  if (!counts) return <ShelfLoading layout={null} />;
  const Aisles = intro ? ShopLandingCategories : AisleStrip;
  return <Aisles counts={counts} onOpen={selection.openAisle} />;
}
