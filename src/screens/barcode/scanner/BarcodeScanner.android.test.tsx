/*
 * Tests the barcode scanner on a simulated phone with a fake camera, a mocked lookup and fake
 * timers. The helpers open the scanner with a fixed answer, feed it camera reads, press buttons
 * and type digits, and the tests then move the clock by hand. They cover which reads and digits
 * start a lookup, which answers count, and how camera permission is handled.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { BarcodeScanningResult } from 'expo-camera';
import { lookUpScan } from '@/lib/barcode/lookup/lookUpScan';
import type { BarcodeLookup } from '@/lib/barcode/lookup/lookupBarcode';
import { foodFromOffPack } from '@/lib/barcode/lookup/packFood';
import { aPack, CODE } from '@/lib/barcode/testing/packs';
import { ASKABLE, GRANTED, phoneCamera, resetPhoneCamera } from '@/platform/testing/expoCamera';
import { useProductView } from '@/state/productView';
import { passTime, renderOnPhone } from '@/ui/testing/phone';
import { BarcodeScanner, type BarcodeScannerProps } from './BarcodeScanner';

// Jest's Babel transform hoists this above the imports, so the scanner gets the mock too.
jest.mock('@/lib/barcode/lookup/lookUpScan');
jest.useFakeTimers();

const FOOD = foodFromOffPack(aPack());
const FOUND: BarcodeLookup = { status: 'found', food: FOOD, cached: false };
/**
 * How long a mocked answer takes. Tests pass this much time to let it arrive, or half of it to act
 * while it is still pending.
 */
const LOOKUP_MS = 100;
const FRAME_MS = 20;

const lookups = jest.mocked(lookUpScan);
const onFound = jest.fn();

const hasButton = (name: string) => screen.queryByRole('button', { name }) !== null;
const type = (digits: string) => act(async () => fireEvent.changeText(screen.getByLabelText('Barcode digits'), digits));

/**
 * Passes a frame after the press, so that what it sets off has been rendered before the next step.
 */
async function press(name: string): Promise<void> {
  await act(async () => fireEvent.press(screen.getByRole('button', { name })));
  await passTime(FRAME_MS);
}

/**
 * Sends all codes within one act, as when the camera reports several before React has rendered
 * again. The optional call lets a read vanish if the scanner has detached its handler, which a
 * test sees as an ignored read.
 */
function read(...codes: string[]): void {
  act(() => {
    for (const data of codes) phoneCamera.view?.onBarcodeScanned?.({ data, type: 'ean13' } as BarcodeScanningResult);
  });
}

/**
 * Sets the answer before rendering. The extra props come last, so a test can replace the default
 * callbacks.
 */
async function open(answer: BarcodeLookup, props: Partial<BarcodeScannerProps> = {}): Promise<void> {
  lookups.mockImplementation(() => new Promise((resolve) => setTimeout(() => resolve(answer), LOOKUP_MS)));
  await renderOnPhone(<BarcodeScanner onFound={onFound} onCancel={() => {}} {...props} />);
  await passTime(FRAME_MS);
}

// Clearing forgets the calls but not the implementations; open sets a new one for each test.
beforeEach(() => {
  jest.clearAllMocks();
  resetPhoneCamera();
});

test('one lookup runs at a time, and a code that stays in view counts again only after the hold', async () => {
  await open(FOUND);
  // The second code arrives during the first lookup and is ignored, not queued.
  read(CODE, '12345670');
  await passTime(LOOKUP_MS);
  read(CODE);
  expect(lookups.mock.calls).toEqual([[CODE, 'ean13']]);
  expect(onFound.mock.calls).toEqual([[FOOD, undefined]]);

  // With the 100 ms of the lookup, 2500 ms have gone by since the first read. The same code right
  // after the answer did not count; now it does.
  await passTime(2400);
  read(CODE);
  expect(lookups).toHaveBeenCalledTimes(2);
});

test('an answer that comes after the scanner has closed is dropped', async () => {
  await open(FOUND);
  read(CODE);
  // Unmounting with the lookup still pending: its answer comes 100 ms later and must not reach
  // onFound.
  screen.unmount();
  await passTime(LOOKUP_MS);
  expect(onFound).not.toHaveBeenCalled();
});

test('a miss holds the camera’s reads back until the user scans again', async () => {
  const onTeach = jest.fn();
  await open({ status: 'unknown', code: CODE }, { onTeach });
  read(CODE);
  await passTime(LOOKUP_MS);
  // Even a different code is ignored after a miss, until the user presses to scan again.
  read('12345670');
  expect(lookups).toHaveBeenCalledTimes(1);
  // The miss is also left in the shared product view store.
  expect(useProductView.getState().recentUnknown()).toBe(CODE);
  await press('Which product is this?');
  expect(onTeach).toHaveBeenCalledWith(CODE);

  await press('Scan again');
  read(CODE);
  expect(lookups).toHaveBeenCalledTimes(2);
});

test('typed digits wait for a press unless they are a whole, valid code; the torch outlasts the typing', async () => {
  await open({ status: 'unreadable' });
  fireEvent.press(screen.getByRole('switch', { name: 'Light' }));
  await press('Type the digits instead');

  // Seven digits are too few, and eight are offered. The 13 digits are not: the weighted sum of
  // the first twelve is 106, which calls for a check digit of 4, but they end in 0. None of the
  // four starts a lookup by itself.
  const offered = [];
  for (const digits of ['5201234', '52012345', '5201234567890', `0${CODE}`]) {
    await type(digits);
    offered.push(hasButton('Look up'));
  }
  expect(offered).toEqual([false, true, false, true]);
  expect(lookups).not.toHaveBeenCalled();

  await type('520123456');
  await press('Look up');
  await passTime(LOOKUP_MS);
  expect(screen.getByText(/That did not read as a barcode/)).toBeOnTheScreen();
  await press('Back to the camera');
  // The light was switched on before typing began, and the camera that comes back must have it on
  // again.
  expect(phoneCamera.view?.enableTorch).toBe(true);
});

test('the code in the field is the one that counts, also when another is still being looked up', async () => {
  await open(FOUND);
  await press('Type the digits instead');
  await type(CODE);
  // Taking off the last digit while the lookup runs makes its answer stale, so nothing may be
  // reported.
  await type(CODE.slice(0, -1));
  await passTime(LOOKUP_MS);
  expect(onFound).not.toHaveBeenCalled();

  // The first lookup still has 50 ms to go when the code changes. The new mock answer applies to
  // later calls only, so both answers arrive within the wait, and just the one for the code in the
  // field may count.
  await type(CODE);
  await passTime(LOOKUP_MS / 2);
  const other = { ...FOOD, id: 'other' };
  lookups.mockResolvedValue({ ...FOUND, food: other });
  await type('5209876543214');
  await passTime(LOOKUP_MS);
  expect(onFound.mock.calls).toEqual([[other, undefined]]);
  // A dropped answer must not leave the button stuck in its waiting state.
  expect(screen.getByRole('button', { name: 'Look up' })).toBeEnabled();
});

test('the camera is asked for once, and then only on a press; one that cannot start stays off', async () => {
  // The first request is answered with a permission that can still be asked for, so the scanner
  // must stop after one try and leave the next to a press.
  Object.assign(phoneCamera, { permission: ASKABLE, answer: ASKABLE });
  await open(FOUND);
  expect(screen.getByText('Velmaris needs the camera to read a barcode.')).toBeOnTheScreen();
  expect(phoneCamera.timesAsked).toBe(1);

  phoneCamera.answer = GRANTED;
  await press('Allow camera');
  // Permission is granted by now, so the failure to start comes from the camera itself. No button
  // that would ask or try again may be left.
  act(() => phoneCamera.view?.onMountError?.({ message: 'In use' }));
  expect(screen.getByText(/The camera is blocked/)).toBeOnTheScreen();
  expect(['Allow camera', 'Back to the camera', 'Try again'].filter(hasButton)).toEqual([]);
});
