import { QueryClient } from '@tanstack/react-query';
import { afterEach, expect, test, vi } from 'vitest';
import { refusal, scriptService } from '@/lib/cloud/testing/scriptedService';
import { pass, renderHook } from '@/lib/diary/testing/renderHook';
import { useSettings } from '@/state/settings';
import { aShelf } from '../testing/shelves';
import { useChosenChains } from './useChosenChains';

afterEach(() => void vi.useRealTimers());

test('a chosen chain counts while the shelf has it, and every chain does when none of the chosen is left', async () => {
  vi.useFakeTimers();
  scriptService(refusal(503));
  useSettings.setState({ chains: ['bazaar', 'synka'] });
  const client = new QueryClient();
  const { results } = await renderHook(useChosenChains, null, client);
  expect(results.at(-1)).toEqual(new Set(['bazaar', 'synka']));

  async function chosenOf(...chains: string[]) {
    const { catalog, ...shelf } = aShelf([]);
    const retailers = Object.fromEntries(chains.map((id) => [id, id]));
    client.setQueryData(['price-shelf'], { ...shelf, catalog: { ...catalog, retailers } });
    await pass(10);
    return results.at(-1);
  }
  expect(await chosenOf('bazaar', 'masoutis')).toEqual(new Set(['bazaar']));
  expect(await chosenOf('masoutis')).toBeNull();
  expect(await chosenOf('masoutis', 'synka')).toEqual(new Set(['synka']));
});
