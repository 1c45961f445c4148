/*
 * Runs the price screen inside the launched app with a canned catalogue reply, and checks how the
 * landing, the search and the aisles give way to each other. Each test launches the app at a path,
 * lets time pass, acts through labels or visible text and lets time pass again before it looks.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { aShelfRow } from '@/lib/catalog/testing/foods';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { soldAt } from '@/lib/prices/testing/shelves';
import { launchApp } from '@/shell/testing/app';
import { passTime } from '@/ui/testing/phone';
import { PricesScreen } from './PricesScreen';

const TITLE = 'Better prices.\nBetter food.';

/**
 * The two products differ in kind, so they fall into two aisles. The tests need that, both for the
 * count of aisles and for a search in one aisle that only another can answer.
 */
const PRODUCTS = [
  aShelfRow({ id: 'milk', n: 'Φρέσκο γάλα', e: 'Fresh milk', k: 'milk', p: soldAt(['bazaar']) }),
  aShelfRow({ id: 'rice', n: 'Ρύζι καρολίνα', e: 'Carolina rice', k: 'rice', p: soldAt(['bazaar']) }),
];

/**
 * Lets the time pass in four turns of 300 and not in one go, so that work started by one turn can
 * finish in a later one.
 */
async function settle() {
  for (let turn = 0; turn < 4; turn++) await passTime(300);
}

async function search(text: string) {
  fireEvent.changeText(screen.getByLabelText('Search milk, feta, coffee…'), text);
  await settle();
}

/**
 * The landing's source line is built from this reply: the version becomes 14 Mar 2026, and the two
 * retailers make 2 chains, although both products are sold at only one of them.
 */
const replies = {
  '/api/catalog/products': {
    version: '2026-03-14',
    retailers: { bazaar: 'Bazaar', synka: 'ΣΥΝ.ΚΑ' },
    products: PRODUCTS,
  },
};

test('the landing greets a visitor until they search or fill the basket', async () => {
  // The gate lets no visitor reach the public route, so the landing stands in for one that is open to them.
  await launchApp({ path: '/sign-in', user: null, replies, routes: { 'sign-in': () => <PricesScreen landing /> } });
  await settle();
  expect(screen.getByText(TITLE)).toBeOnTheScreen();
  expect(screen.getByText(/^2 products · 2 chains · prices of 14 Mar 2026$/)).toBeOnTheScreen();
  expect(screen.getAllByTestId(/^aisle-/)).toHaveLength(2);
  expect(screen.getByText('Ελληνικά')).toBeOnTheScreen();

  // Searching hides the greeting while the basket is still empty, and the button for all
  // categories brings it back. This shows that the search alone had hidden it.
  await search('milk');
  expect(screen.queryByText(TITLE)).toBeNull();
  fireEvent.press(screen.getByLabelText('All categories'));
  await settle();
  expect(screen.getByText(TITLE)).toBeOnTheScreen();

  // The search is cleared again after the product is added, so only the filled basket can be what
  // keeps the greeting away.
  await search('milk');
  fireEvent.press(screen.getByLabelText('Add to basket'));
  await search('');
  expect(useBasket.getState().lines).toMatchObject([{ id: 'milk', qty: 1 }]);
  expect(screen.queryByText(TITLE)).toBeNull();
});

test('a search that an aisle cannot answer is widened to the whole shop', async () => {
  await launchApp({ path: '/shop?c=dairy', replies });
  await settle();
  expect(screen.getByText('Fresh milk')).toBeOnTheScreen();

  // Rice is not in the dairy aisle that the path opened, so the screen names the one match
  // elsewhere and waits for a press before it widens the search.
  await search('rice');
  expect(screen.getByText('Not in Dairy & eggs, but the other categories have 1 product.')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Search every category'));
  await settle();
  expect(screen.getByText('Carolina rice')).toBeOnTheScreen();
});

test('an aisle that was closed in place can be opened again', async () => {
  await launchApp({ path: '/shop?c=dairy', replies });
  await settle();
  fireEvent.press(screen.getByLabelText('All categories'));
  await settle();

  // The same aisle that the path named is chosen a second time. If closing it left the old choice
  // behind in the path or the state, this press could change nothing.
  fireEvent.press(screen.getByTestId('aisle-dairy'));
  await settle();
  expect(screen.getByText('Fresh milk')).toBeOnTheScreen();
});
