/*
 * Checks that a language change redraws the texts and the decimal mark together, while a change of
 * units draws nothing.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useSettings } from '@/state/settings';
import { formatDecimal } from './numbers';
import { useT } from './useT';

jest.mock('@/platform/storage/keyValue', () => jest.requireActual('@/platform/storage/keyValue.fake'));

test('words and numbers change language together, and no other setting draws the screen again', async () => {
  // Settings that finished loading later could cause another draw and upset the count.
  await useSettings.loaded;
  // `useT` has to run first, as it sets the decimal mark.
  const draw = jest.fn(() => `${useT().today} ${formatDecimal(2.5)}`);
  const { result } = renderHook(draw);
  expect(result.current).toBe('Today 2.5');

  act(() => useSettings.getState().setSettings({ units: 'imperial' }));
  expect(draw).toHaveBeenCalledTimes(1);

  act(() => useSettings.setState({ uiLocale: 'el' }));
  expect(result.current).toBe('Σήμερα 2,5');
});
