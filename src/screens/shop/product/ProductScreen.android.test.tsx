/*
 * Runs the product screen inside the launched app against canned server replies, and checks its
 * captions, chart, chain filter and correction notice. Each test calls `openProduct` first, which
 * opens the product by its path and lets time pass for the page to settle.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useProposals } from '@/lib/barcode/proposals/useProposals';
import type { ShelfOffer } from '@/lib/catalog/shelf/records';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { historyOf, TODAY } from '@/lib/prices/testing/history';
import { launchApp } from '@/shell/testing/app';
import type { SettingsState } from '@/state/stored/settingsState';
import { passTime } from '@/ui/testing/phone';

/**
 * Two chains tie at 1.2, the lowest price. The pack made below holds 0.5 kg, so a price per kg is
 * twice the pack's: 1.2 gives 2.4.
 */
const OFFERS = [1.2, 1.2, 1.35, 1.5, 1.99].map((price, index): ShelfOffer => [`chain${index}`, price, 2 * price, 0]);

async function openProduct(settings?: Partial<SettingsState>) {
  const products = [aShelfRow({ p: OFFERS, q: 0.5, u: 'kg', v: 'label' })];
  const replies = {
    '/api/catalog/products': { version: TODAY, products, retailers: { elsewhere: 'Elsewhere' } },
    '/api/prices/product': { history: historyOf([[100, 1.6]], 'chain0') },
  };
  await launchApp({ path: '/price/a1', settings, replies });
  await passTime(500);
  await passTime(500);
}

test('chains that tie share a caption, and the chart is read with a finger', async () => {
  await openProduct();
  expect(screen.getByText('CHEAPEST AT 2 CHAINS')).toBeOnTheScreen();
  expect(screen.queryByText('CHEAPEST')).toBeNull();
  expect(screen.getAllByText(/per kg/)).toHaveLength(1);

  const plot = screen.getByLabelText(/^chain0: from €1.20 to €1.60/);
  fireEvent(plot, 'layout', { nativeEvent: { layout: { width: 300 } } });
  // The touch is at 74 on the page and 44 within the plot, which puts the plot's left edge at 30.
  fireEvent(plot, 'responderGrant', { nativeEvent: { pageX: 74, locationX: 44 } });
  expect(screen.getByTestId('price-readout')).toHaveTextContent(/^11 Jan 2025chain0€1.60/);
  // From that edge, 380 on the page is 350 into a plot 300 wide, past its end, and the last day is
  // expected. The `locationX` of 3 would point near the start, so this fails if a move is read
  // from it.
  fireEvent(plot, 'responderMove', { nativeEvent: { pageX: 380, locationX: 3 } });
  expect(screen.getByTestId('price-readout')).toHaveTextContent(/^10 Apr 2025chain0€1.20/);
  fireEvent(plot, 'responderRelease');
  expect(screen.queryByTestId('price-readout')).toBeNull();
});

test('there are no prices when none of the chosen chains sells the product', async () => {
  // This chain has a name in the catalog reply but no offer in `OFFERS`.
  await openProduct({ chains: ['elsewhere'] });
  // Shows that the page did load; otherwise an empty screen would pass the next check as well.
  expect(screen.getByText('Nutrition')).toBeOnTheScreen();
  expect(screen.queryByText(/€/)).toBeNull();
});

test('a correction that waits takes the place of the link that sends one', async () => {
  await openProduct();
  expect(screen.getByText('Numbers not as on the pack? Fix them')).toBeOnTheScreen();

  const proposal = { id: 'p', kind: 'shelf', code: 'pk:a1', externalId: 'pk:a1', name: '', at: 0 } as const;
  // The store changes outside any event of the screen, so `act` is needed to have the new render
  // done before the checks.
  act(() => useProposals.getState().remember(proposal));
  expect(screen.queryByText('Numbers not as on the pack? Fix them')).toBeNull();
  expect(screen.getByText(/^You sent values for this pack/)).toBeOnTheScreen();
});
