/*
 * Tables of the app's screens: the route file behind each one, the address that opens it, and a
 * text that proves it has loaded. The main table is grouped by area and fits one prepared person,
 * so some addresses and expected texts come from her lunch, her milk and the name she proposed.
 * Separate lists serve the build with ideas, the same person as an admin, and a visitor, whose
 * list is built on request because one address is known only at run time. Nothing here opens a
 * page.
 */
import { EL as t } from '@/i18n/strings';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { PHOTOGRAPHED_LUNCH as LUNCH, MILK, PROPOSED_NAME } from '../support/regular';

/**
 * Enough to open a screen and tell that it is ready, with no word of the source behind it. The
 * path may carry a query, as in `/shop?c=dairy`.
 */
export interface Address {
  path: string;
  /** A whole text or label that is there once the right screen has its data. */
  shows: string | RegExp;
}

/**
 * The file keeps the router's own spelling, without an extension, while the path is what a browser
 * is given: `(tabs)/shop/index` goes with `/shop?c=dairy`, and `meal/[id]` with the real id of the
 * lunch. A file is no unique key: `(tabs)/progress` stands twice, once for each view, and `admin`
 * is also in the operator's list with another text.
 */
export interface Route extends Address {
  /** Under `src/routes`. */
  file: string;
}

/**
 * Worked out once, when the module loads, so both day screens ask for the same date. Loaded on 10
 * March, it stands for 8 March. The time zone set in the Playwright config keeps this day in step
 * with the browser's.
 */
const DAY = localDateDaysAgo(2);
/**
 * Shared by the label and pack screens, which both take it as `code` in the query.
 */
const CODE = '5200000000092';

/** Only the ranking has a price. */
const HOUSEHOLD = /^\d+,\d\d\s€$/;
/** Which of the two depends on whether another test has made an admin on the same service. */
const ADMIN_GATE = new RegExp(`${t.admSignInTitle}|${t.admSetupTitle}`);

/** For the regular of `support/regular.ts`, by area. */
export const ROUTES: Record<string, Route[]> = {
  diary: [
    { file: '(tabs)/index', path: '/', shows: 'Σουτζουκάκια και Χωριάτικη' },
    { file: '(tabs)/log', path: '/log', shows: /με καταγραφή/ },
    { file: 'day', path: `/day?date=${DAY}`, shows: 'Γεμιστά' },
    { file: 'day-score', path: `/day-score?date=${DAY}`, shows: 'Γεμιστά' },
    { file: 'meal/[id]', path: `/meal/${LUNCH.id}`, shows: t.portionAll },
    { file: 'photo/[id]', path: `/photo/${LUNCH.id}`, shows: t.editMeal },
    { file: 'add-food', path: '/add-food', shows: 'Ντάκος' },
    { file: 'crepe', path: '/crepe', shows: t.crepeOnePiece },
  ],
  logging: [
    { file: 'capture', path: '/capture', shows: t.shutter },
    { file: 'describe-food', path: '/describe-food', shows: t.noReaderDescribe },
    { file: 'meal-fix', path: `/meal-fix?id=${LUNCH.id}`, shows: t.noReaderFix },
    { file: 'scan', path: '/scan', shows: t.scanAim },
    { file: 'label', path: `/label?code=${CODE}`, shows: t.labelCameraTable },
    { file: 'pack', path: `/pack?code=${CODE}`, shows: t.packCameraHint },
    { file: 'my-proposals', path: '/my-proposals', shows: PROPOSED_NAME },
  ],
  progress: [
    { file: '(tabs)/progress', path: '/progress', shows: /^78,2/ },
    { file: '(tabs)/progress', path: '/progress?view=food', shows: t.statDailyAverage },
    { file: 'goal', path: '/goal', shows: t.targetChange },
    { file: 'about-you', path: '/about-you', shows: t.planHowActive },
    { file: 'plan-setup', path: '/plan-setup', shows: t.planStepGoalBody },
    { file: 'progress-photo', path: '/progress-photo?pose=side', shows: t.progressPhotoBody },
    { file: 'progress-compare', path: '/progress-compare?left=earlier&right=later', shows: /\(79,6 kg\) → / },
  ],
  shop: [
    { file: '(tabs)/shop/index', path: '/shop?c=dairy', shows: /^ΑΣΠΡΟΡΑΧΗ/ },
    { file: '(tabs)/shop/basket', path: '/shop/basket', shows: t.basketWhere },
    { file: '(tabs)/shop/household', path: '/shop/household', shows: HOUSEHOLD },
    { file: 'price/[id]', path: `/price/${MILK.id}`, shows: 'My market' },
    { file: 'product/[id]', path: `/product/${LUNCH.items[0]?.foodId}`, shows: t.productPer100 },
    { file: 'prices', path: '/prices', shows: /^Γαλακτοκομικά/ },
    { file: 'basket', path: '/basket', shows: t.basketWhere },
    { file: 'household', path: '/household', shows: HOUSEHOLD },
  ],
  account: [
    { file: '(tabs)/settings', path: '/settings', shows: t.accountRowHint },
    { file: 'account', path: '/account', shows: t.myInviteResend },
    { file: 'feedback', path: '/feedback', shows: t.feedbackIntro },
    { file: 'score-care', path: '/score-care', shows: t.nutrientFibre },
    { file: 'tab-bar', path: '/tab-bar', shows: t.tabBarHint },
    { file: 'admin', path: '/admin', shows: ADMIN_GATE },
    { file: 'welcome', path: '/welcome', shows: t.summaryEatenInRing },
    { file: '+not-found', path: '/nowhere', shows: t.notFoundTitle },
  ],
};

/** On the build that has ideas. */
export const IDEAS_ROUTES: Route[] = [
  { file: '(tabs)/ideas', path: '/ideas', shows: /που τρως συχνά/ },
  { file: 'suggest', path: '/suggest', shows: /που τρως συχνά/ },
  { file: 'recipe/[id]', path: '/recipe/horiatiki', shows: t.recipePerPortion },
  // An idea lives in memory, so its address alone never has one.
  { file: 'idea', path: '/idea', shows: t.ideaMissing },
];

/** For the regular once she is an admin too. */
export const OPERATOR_ROUTES: Route[] = [
  { file: 'stats', path: '/stats', shows: t.admHomeCost },
  { file: 'admin', path: '/admin', shows: t.admHomeCost },
];

/**
 * A function, since the caller must first have an invitation to pass in. The link is used
 * unchanged as the path of the join screen.
 */
export function visitorRoutes(invitationLink: string): Route[] {
  // The join screen counts as loaded once it shows an address at example.com, so the invitation
  // has to be for such an address.
  return [
    { file: 'sign-in', path: '/sign-in', shows: t.signInSendCode },
    { file: 'join', path: invitationLink, shows: /@example\.com/ },
  ];
}
