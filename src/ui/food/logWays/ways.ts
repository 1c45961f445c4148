/*
 * Describes each way to log a food as data, with the function that opens its screen.
 */
import { router } from 'expo-router';
import { keyboard } from '@/platform/input/keyboard';
import { arrival } from '@/platform/page/arrival';

export type Way = 'scan' | 'search' | 'describe';

/** The search whose pick becomes a new meal on the viewed day. */
export const SEARCH_ROUTE = '/add-food?key=today';

function openScanner(): void {
  router.push('/scan');
}

/**
 * The keyboard is primed during the press itself, before the navigation is handed on.
 */
function openSearch(): void {
  keyboard.prime();
  arrival.arriveSoftly(() => router.push(SEARCH_ROUTE));
}

function openDescription(): void {
  router.push('/describe-food');
}

/**
 * `as const` keeps the names as literals, so they can serve as typed keys of the string table.
 */
export const LOG_WAYS = [
  { way: 'scan', icon: 'barcode-outline', label: 'logWayScan', hint: 'logWayScanHint', open: openScanner },
  { way: 'search', icon: 'search', label: 'logWaySearch', hint: 'logWaySearchHint', open: openSearch },
  {
    way: 'describe',
    icon: 'chatbubble-outline',
    label: 'logWayDescribe',
    hint: 'logWayDescribeHint',
    open: openDescription,
  },
] as const;
