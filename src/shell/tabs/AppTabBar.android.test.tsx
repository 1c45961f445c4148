/*
 * Tests the tab bar inside the launched app: which buttons it has at each width, the avatar's
 * initial, the shop's badge, and how tabs are drawn and pressed. The tabs' screens are blank, so
 * the buttons that are found belong to the bar.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useNavigation } from 'expo-router';
import type { BottomTabNavigationProp } from 'expo-router/js-tabs';
import { useEffect } from 'react';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { passTime } from '@/ui/testing/phone';
import { ELENI, launchApp } from '../testing/app';

const blank = () => null;
const routes = Object.fromEntries(
  ['index', 'log', 'progress', 'shop/index', 'settings'].map((name) => [`(tabs)/${name}`, blank]),
);

const buttons = () => screen.getAllByRole('button').map(({ props }) => props.accessibilityLabel);

// The narrow bar follows the stored `tabBar` in its order, here without `ideas`. The wide one
// shows its full row and the account, whatever was stored.
test.each([
  [390, ['Settings', 'Today']],
  [900, ['Today', 'Log', 'Progress', 'Prices', 'Settings', 'Account']],
])('at a width of %i the bar shows %j', async (width, labels) => {
  await launchApp({ routes, width, settings: { tabBar: ['settings', 'ideas', 'index'] } });
  expect(buttons()).toEqual(labels);
});

// The space in front is skipped and the letter made a capital; a name of nothing but spaces falls
// back to a dot.
test.each([
  [' έλενα', 'Ε'],
  [' ', '·'],
])('the avatar of %j shows %s', async (name, initial) => {
  await launchApp({ routes, width: 1280, user: { ...ELENI, name } });
  expect(screen.getByText(initial, { includeHiddenElements: true })).toBeOnTheScreen();
});

test('the shop’s badge counts products, not packs', async () => {
  await launchApp({ routes });
  const shop = () => screen.getByRole('button', { name: 'Prices' });
  expect(shop()).not.toHaveTextContent(/\d/);

  act(() =>
    useBasket.setState({
      lines: [
        { id: 'feta', qty: 2 },
        { id: 'milk', qty: 1 },
      ],
    }),
  );
  // Two lines with three packs between them give 2, so adding up `qty` would fail here.
  expect(shop()).toHaveTextContent(/2/);
});

/**
 * Filled by `Log` in the order things happen, and shared by the whole module, so the test below
 * relies on nothing else drawing `Log` before it.
 */
const heard: string[] = [];

function Log() {
  const navigation = useNavigation<BottomTabNavigationProp<Record<string, undefined>>>();
  useEffect(() => {
    heard.push('drawn');
    return navigation.addListener('tabPress', () => heard.push('pressed'));
  }, [navigation]);
  return null;
}

// The tab is not drawn at launch, but is within 1500 ms, while the path is still `/`. The second
// press comes when the tab is already open and must be heard too. A single 'drawn' at the end
// shows that the presses did not mount the screen again.
test('a tab is drawn ahead of its first press, and hears every press', async () => {
  const { currentPath } = await launchApp({ routes: { ...routes, '(tabs)/log': Log } });
  expect(heard).toEqual([]);
  await passTime(1500);
  expect([currentPath(), heard]).toEqual(['/', ['drawn']]);

  for (let press = 0; press < 2; press++) {
    fireEvent.press(screen.getByRole('button', { name: 'Log' }));
    await passTime(100);
  }
  expect([currentPath(), heard]).toEqual(['/log', ['drawn', 'pressed', 'pressed']]);
});
