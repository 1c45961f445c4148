/*
 * Opens every route file in turn, with a stored user and an empty diary, and looks for one text
 * that belongs to the screen it ends on. A separate test compares the route files with the stack's
 * table. Both work from `ROUTE_FILES`, so a new route fails here until it has its entries.
 */
import { screen } from '@testing-library/react-native';
import { EN as t } from '@/i18n/strings';
import { passTime } from '@/ui/testing/phone';
import { launchApp } from '../testing/app';
import { ROUTE_FILES } from '../testing/routeFiles';
import { STACK_ROUTES } from './tables/stackRoutes';

/** A text or label of the screen that each route ends on, for an empty diary. A header's title would prove nothing. */
const SHOWN: Record<string, string> = {
  '(tabs)/ideas': t.summaryEaten,
  '(tabs)/index': t.summaryEaten,
  '(tabs)/log': t.year,
  '(tabs)/progress': t.welcomeTitle,
  '(tabs)/settings': t.accountRowHint,
  '(tabs)/shop/basket': t.basketEmpty,
  '(tabs)/shop/household': t.householdStartHere,
  '(tabs)/shop/index': t.shopBasketEmptyBar,
  '+not-found': t.notFoundTitle,
  'about-you': t.planHowActive,
  account: t.signOut,
  'add-food': t.search,
  admin: t.admSignInTitle,
  basket: t.basketEmpty,
  capture: t.shutter,
  crepe: t.crepeSubtitle,
  day: t.summaryEaten,
  'day-score': t.dayQualityTitle,
  'describe-food': t.describeFoodBody,
  feedback: t.feedbackIntro,
  goal: t.goalWhen,
  household: t.householdStartHere,
  idea: t.ideaMissing,
  join: t.summaryEaten,
  label: t.labelCameraTable,
  'meal-fix': t.mealNotFoundTitle,
  'meal/[id]': t.mealNotFoundTitle,
  'my-proposals': t.myProposalsBody,
  pack: t.packCameraHint,
  'photo/[id]': t.photoUnavailable,
  'plan-setup': t.birthYearHint,
  'price/[id]': t.shopUnavailable,
  prices: t.shopBasketEmptyBar,
  'product/[id]': t.productMissing,
  'progress-compare': t.photosMissing,
  'progress-photo': t.progressPhotoBody,
  'recipe/[id]': t.summaryEaten,
  scan: t.scanAim,
  'score-care': t.nutrientFibre,
  'sign-in': t.signInSendCode,
  stats: t.admPeriods.d30,
  suggest: t.welcomeTitle,
  'tab-bar': t.tabBarHint,
  welcome: t.summaryEaten,
};

/** Long enough for a request to be tried again and given up. */
const RETRIES_MS = 2000;

/**
 * Turns a route file into a path: `(tabs)/index` gives `/`, `(tabs)/shop/index` gives `/shop/`,
 * and `meal/[id]` gives `/meal/unknown`, an id that nothing has. That is why such routes are
 * expected to show their "missing" texts.
 */
const pathOf = (route: string) => `/${route.replace('(tabs)/', '').replace('index', '').replace('[id]', 'unknown')}`;

// The root stack takes its guarded screens from the table, so a route without a row would get no
// guard there. Routes inside the tabs are left out because the single `(tabs)` row covers them.
test('every route outside the tabs has its row, and with it a guard', () => {
  expect(ROUTE_FILES.filter((route) => !route.startsWith('(tabs)/') && !STACK_ROUTES[route])).toEqual([]);
});

test.each(ROUTE_FILES)('%s draws its screen, given no parameters and no connection', async (route) => {
  // Routes that the gate moves on, such as `welcome` and `join`, are listed with the text of the
  // screen they lead to.
  const shown = SHOWN[route];
  if (!shown) throw new Error('The table does not say what this route shows');

  await launchApp({ path: pathOf(route) });
  await passTime(RETRIES_MS);
  // The text may stand on the screen more than once, or only as a label, so one match of either
  // kind is enough.
  expect([...screen.queryAllByText(shown), ...screen.queryAllByLabelText(shown)]).not.toHaveLength(0);
});
