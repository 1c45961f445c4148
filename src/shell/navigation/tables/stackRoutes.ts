import type { Href, NativeStackNavigationOptions } from 'expo-router';
import type { TextKey } from '@/i18n/strings';
import { FEATURES } from '@/lib/config/features';

export interface StackRoute {
  /** Who finds the route in the stack; without it, whoever may use the diary. The gate has the last word. */
  openTo?: 'anyone' | 'nobody';
  title?: TextKey;
  /** What the header's back button says. A route without it has no header. */
  back?: TextKey;
  /** Where going back leads when no screen lies beneath, as after a reload; Today without it. */
  parent?: Href;
  options?: NativeStackNavigationOptions;
}

const FROM_SETTINGS = { back: 'tabSettings', parent: '/settings' } as const;
const FROM_PROGRESS = { back: 'back', parent: '/progress' } as const;

const MODAL = { presentation: 'modal' } as const;
const FULL_SCREEN = { presentation: 'fullScreenModal' } as const;
const NO_GESTURES = { gestureEnabled: false } as const;
const QUICK_FADE = { animation: 'fade', animationDuration: 120 } as const;
const SEE_THROUGH = {
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
} as const;

/** The root stack, by route file. The first route that is open to someone is where the stack falls back to. */
export const STACK_ROUTES: Readonly<Record<string, StackRoute>> = {
  '(tabs)': {},
  account: { title: 'account', ...FROM_SETTINGS },
  goal: { title: 'goalTitle', ...FROM_PROGRESS },
  'about-you': { title: 'aboutYou', ...FROM_PROGRESS },
  'plan-setup': { title: 'planSetupTitle', ...FROM_PROGRESS },
  'score-care': { title: 'careTitle', ...FROM_SETTINGS },
  'tab-bar': { title: 'tabBarTitle', ...FROM_SETTINGS },
  feedback: { title: 'feedbackTitle', ...FROM_SETTINGS },
  'my-proposals': { title: 'myProposalsTitle', ...FROM_SETTINGS },
  stats: { title: 'statsTitle', ...FROM_SETTINGS },
  capture: { options: FULL_SCREEN },
  'meal/[id]': { options: { fullScreenGestureEnabled: false } },
  'photo/[id]': { options: SEE_THROUGH },
  crepe: { title: 'crepeTitle', back: 'tabToday' },
  'add-food': { title: 'addFood', back: 'back', options: QUICK_FADE },
  'describe-food': { title: 'describeFoodTitle', back: 'back' },
  'meal-fix': { title: 'fixTitle', back: 'back' },
  scan: { options: FULL_SCREEN },
  label: { title: 'labelTitleNew', back: 'back' },
  pack: { title: 'packTitle', back: 'back' },
  'product/[id]': {},
  'day-score': {},
  day: { parent: '/log' },
  'recipe/[id]': { back: 'tabIdeas', parent: '/ideas' },
  idea: { title: 'ideaTitle', back: 'back', parent: FEATURES.ideas ? '/ideas' : '/progress' },
  'progress-photo': { title: 'progressPhoto', ...FROM_PROGRESS, options: MODAL },
  'progress-compare': { title: 'compare', ...FROM_PROGRESS },
  suggest: {},

  welcome: { openTo: 'nobody', options: NO_GESTURES },

  'sign-in': { openTo: 'anyone', title: 'signIn' },
  join: { openTo: 'anyone', options: NO_GESTURES },
  prices: { openTo: 'anyone', parent: '/shop' },
  basket: { openTo: 'anyone', parent: '/shop' },
  household: { openTo: 'anyone', parent: '/shop' },
  'price/[id]': { openTo: 'anyone', parent: '/shop', options: MODAL },
  admin: { openTo: 'anyone', title: 'adminTitle', parent: '/settings' },
  '+not-found': { openTo: 'anyone', title: 'notFound', back: 'back' },
};
