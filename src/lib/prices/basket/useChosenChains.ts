import { useMemo } from 'react';
import { saveSettings } from '@/state/saveSettings';
import { useSettings } from '@/state/settings';
import { useShelf } from '../shelf/useShelf';
import { type ChainSet, chainSet } from './chains';

/** The chosen chains that the shelf has. One that has left it would empty the shop, and counts again once it is back. */
export function useChainChoice(): readonly string[] {
  const chosen = useSettings((settings) => settings.chains);
  const retailers = useShelf(false).data?.catalog.retailers;
  return useMemo(() => chosen.filter((id) => !retailers || Object.hasOwn(retailers, id)), [chosen, retailers]);
}

/** The same set until the choice changes, so a memo may depend on it. */
export function useChosenChains(): ChainSet {
  const chains = useChainChoice();
  return useMemo(() => chainSet(chains), [chains]);
}

export function saveChains(chains: string[]): void {
  saveSettings({ chains });
}
