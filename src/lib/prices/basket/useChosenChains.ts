import { useMemo } from 'react';
import { saveSettings } from '@/state/saveSettings';
import { useSettings } from '@/state/settings';
import { type ChainSet, chainSet } from './chains';

/** The same set until the choice changes, so a memo may depend on it. */
export function useChosenChains(): ChainSet {
  const chains = useSettings((settings) => settings.chains);
  return useMemo(() => chainSet(chains), [chains]);
}

export function saveChains(chains: string[]): void {
  saveSettings({ chains });
}
