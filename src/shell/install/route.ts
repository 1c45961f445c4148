import { isOneOf } from '@/lib/values/lists';
import type { Browser } from '@/platform/install/homeScreen.port';

const ROUTES_BY_HAND = ['ios-safari', 'ios-browser', 'android-menu', 'in-app'] as const;

export type RouteByHand = (typeof ROUTES_BY_HAND)[number];

/** How this browser puts a web app on the home screen. */
export type InstallRoute = RouteByHand | 'installed' | 'prompt' | 'none';

/** Another app's built-in browser, which can't install anything. */
const IN_APP =
  /FBAN|FBAV|FB_IAB|Instagram|Messenger|LinkedInApp|Snapchat|TikTok|musical_ly|Line\/|Twitter|Pinterest|GSA\/|; wv\)/i;
const IOS_BUT_NOT_SAFARI = /CriOS|EdgiOS|FxiOS|OPiOS/;

/** An iPad calls itself a Mac, but no Mac has a touch screen. */
function isIos({ userAgent, maxTouchPoints }: Browser): boolean {
  return /iPhone|iPad|iPod/.test(userAgent) || (userAgent.includes('Macintosh') && maxTouchPoints > 1);
}

function isAndroid({ userAgent }: Browser): boolean {
  return userAgent.includes('Android');
}

export function isMobile(browser: Browser): boolean {
  return isIos(browser) || isAndroid(browser);
}

export function installRoute(browser: Browser & { standalone: boolean; promptReady: boolean }): InstallRoute {
  if (browser.standalone) return 'installed';
  if (IN_APP.test(browser.userAgent)) return 'in-app';
  if (isIos(browser)) return IOS_BUT_NOT_SAFARI.test(browser.userAgent) ? 'ios-browser' : 'ios-safari';
  if (browser.promptReady) return 'prompt';
  return isAndroid(browser) ? 'android-menu' : 'none';
}

export function hasInstructions(route: InstallRoute): route is RouteByHand {
  return isOneOf(ROUTES_BY_HAND, route);
}

export function canInstall(route: InstallRoute): boolean {
  return route !== 'installed' && route !== 'none';
}
