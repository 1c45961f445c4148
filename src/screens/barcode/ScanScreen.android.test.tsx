/*
 * Feeds a barcode to the fake phone camera and checks which address the app ends up on. The lookup
 * is mocked, so each case chooses its own answer, while routing and the product state are the
 * app's own. The last test goes on to the search page, where a code that was not recognised is
 * offered for linking.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { BarcodeScanningResult } from 'expo-camera';
import { lookUpScan } from '@/lib/barcode/lookup/lookUpScan';
import type { BarcodeLookup } from '@/lib/barcode/lookup/lookupBarcode';
import { foodFromOffPack } from '@/lib/barcode/lookup/packFood';
import { aPack, CODE } from '@/lib/barcode/testing/packs';
import { getRepository } from '@/lib/diary/store/openRepository';
import { phoneCamera } from '@/platform/testing/expoCamera';
import { launchApp } from '@/shell/testing/app';
import { useProductView } from '@/state/productView';
import { passTime } from '@/ui/testing/phone';

jest.mock('@/lib/barcode/lookup/lookUpScan');

/**
 * The id is replaced by a shelf id, so the food counts as the wanted product when the address says
 * `for=pk:A1`.
 */
const FOOD = { ...foodFromOffPack(aPack()), externalId: 'pk:A1' };
const LINK = { code: CODE, target: FOOD.externalId, name: '' };

const FOUND: BarcodeLookup = { status: 'found', food: FOOD, cached: false };
const LINKED = { ...FOUND, link: LINK };
/**
 * A link that exists but is not yet confirmed; the scan must not treat it like `LINKED`.
 */
const PENDING = { ...FOUND, link: { ...LINK, pending: true } };
const UNKNOWN: BarcodeLookup = { status: 'unknown', code: CODE };

const blank = () => null;
/**
 * Empty screens stand in for the destinations, since the address is what most of these tests
 * check.
 */
const routes = { label: blank, pack: blank, 'product/[id]': blank, 'meal/[id]': blank };

async function scan(answer: BarcodeLookup): Promise<void> {
  // The answer has to be in place before the camera reports the code, because the scan triggers
  // the lookup.
  jest.mocked(lookUpScan).mockResolvedValue(answer);
  act(() => phoneCamera.view?.onBarcodeScanned?.({ data: CODE, type: 'ean13' } as BarcodeScanningResult));
  await passTime(0);
}

// `off:1` is no shelf id, so that scan behaves like a plain one. For a shelf target, `link=1` is
// left out in one case: the food found is the target and its link is not pending. A pending link,
// another product (`pk:B2`) and an unknown code all add it. `%3A` is the encoded colon.
test.each([
  ['/scan', LINKED, `/product/${FOOD.id}?barcode=${CODE}&linked=1`],
  ['/scan?for=off:1', PENDING, `/product/${FOOD.id}?barcode=${CODE}&linked=1&pending=1`],
  ['/scan?for=pk:A1', LINKED, `/label?target=pk%3AA1&code=${CODE}`],
  ['/scan?for=pk:A1', PENDING, `/label?target=pk%3AA1&code=${CODE}&link=1`],
  ['/scan?for=pk:B2', LINKED, `/label?target=pk%3AB2&code=${CODE}&link=1`],
  ['/scan?for=pk:A1', UNKNOWN, `/label?target=pk%3AA1&code=${CODE}&link=1`],
])('a scan on %s leads on (case %#)', async (path, answer, destination) => {
  const { currentPath } = await launchApp({ path, routes });
  await scan(answer);
  expect(currentPath()).toBe(destination);
});

test('a pack that cannot be logged opens as a product', async () => {
  const { currentPath } = await launchApp({ path: '/scan', routes });
  // A found pack without a link is logged straight away, so the failing store is what sends this
  // scan to the product page.
  jest.spyOn(getRepository(), 'createMeal').mockRejectedValueOnce(new Error('Disk full'));
  await scan(FOUND);
  expect(currentPath()).toBe(`/product/${FOOD.id}`);
});

test('an unknown code leads to its pack’s photo, and is offered on the next search', async () => {
  const { currentPath } = await launchApp({ path: '/scan', routes });
  await scan(UNKNOWN);
  fireEvent.press(screen.getByRole('button', { name: 'Photograph the pack' }));
  expect(currentPath()).toBe(`/pack?code=${CODE}`);

  // The code in this address has a wrong check digit, so it is not taught.
  await launchApp({ path: '/add-food?teach=5201234567890', routes });
  // The code offered here is the one remembered from the scan, not the one in the address.
  fireEvent.press(screen.getByRole('button', { name: 'Yes, that’s the one' }));
  expect(screen.getByText(`Which product is barcode ${CODE}?`)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Not now' }));
  expect(screen.queryByText(new RegExp(CODE))).toBeNull();
  // Declining also clears the remembered code, so it is not offered a second time.
  expect(useProductView.getState().recentUnknown()).toBeNull();
});
