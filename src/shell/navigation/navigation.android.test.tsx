/*
 * Launches the app at a path, signed in or out, and checks the path it settles on. That covers the
 * gate and the stack's guards working together, as well as what is left to go back to afterwards.
 * Screens whose content does not matter are replaced by blank ones.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { router } from 'expo-router';
import { useAccount } from '@/state/account';
import { passTime } from '@/ui/testing/phone';
import { launchApp } from '../testing/app';

const blank = () => null;
const routes = Object.fromEntries(
  ['(tabs)/progress', '(tabs)/shop/index', '(tabs)/shop/basket', 'prices', 'basket', 'admin', 'welcome'].map((name) => [
    name,
    blank,
  ]),
);

test('with nobody stored, the app opens on the sign-in screen', async () => {
  const { currentPath } = await launchApp({ user: null });
  expect(currentPath()).toBe('/sign-in');
  expect(screen.getByRole('button', { name: 'Email me a code' })).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'Today' })).toBeNull();
});

test('with a stored user and no connection, the app opens on Today', async () => {
  const { currentPath } = await launchApp();
  expect(currentPath()).toBe('/');
  expect(screen.getByRole('button', { name: 'Today', selected: true })).toBeOnTheScreen();
});

// `/prices` ends at sign-in although its row in the route table is open to anyone, because the
// gate does not list it for signed-out visitors. `/join` is listed, so it stays and keeps its
// query.
test.each([
  ['/score-care', '/sign-in'],
  ['/admin', '/sign-in'],
  ['/prices', '/sign-in'],
  ['/welcome', '/sign-in'],
  ['/nowhere', '/sign-in'],
  ['/join?invite=abc', '/join?invite=abc'],
])('signed out, %s leads to %s', async (path, target) => {
  const { currentPath } = await launchApp({ path, routes, user: null });
  expect(currentPath()).toBe(target);
});

// The gate's targets are plain paths, so `/prices?c=dairy` loses its aisle on the way to `/shop`.
// `/sign-in` has no entry among the moved pages and stays. The last three cases are not the gate's
// doing: it has no entry for their first segments.
test.each([
  ['/score-care', '/score-care'],
  ['/sign-in', '/sign-in'],
  ['/welcome', '/'],
  ['/join?invite=abc', '/'],
  ['/prices?c=dairy', '/shop'],
  ['/basket', '/shop/basket'],
  ['/ideas', '/'],
  ['/recipe/moussaka', '/'],
  ['/suggest', '/progress'],
])('signed in, %s leads to %s', async (path, target) => {
  const { currentPath } = await launchApp({ path, routes });
  expect(currentPath()).toBe(target);
});

test('a session that ends leaves only the sign-in screen', async () => {
  const { currentPath } = await launchApp({ path: '/score-care' });
  act(() => useAccount.getState().endSession());
  // The redirect runs in an effect after the session's end has been drawn, so the path is read
  // only once some time has passed.
  await passTime(100);
  expect(currentPath()).toBe('/sign-in');
  expect(router.canGoBack()).toBe(false);
});

test('"Go to Today" leaves no unknown path to go back to', async () => {
  const { currentPath } = await launchApp({ path: '/nowhere' });
  fireEvent.press(screen.getByRole('button', { name: 'Go to Today' }));
  await passTime(100);
  expect(currentPath()).toBe('/');
  expect(router.canGoBack()).toBe(false);
});
