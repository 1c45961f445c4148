/*
 * Lists addresses with the text that each should show, in two groups: an unknown id leads to a
 * "missing" screen, while a bad parameter leaves the screen usable. `__proto__` and `constructor`
 * are there because plain objects inherit them, so a careless lookup finds something. `%` and
 * `%E0%A4%A` cannot be percent-decoded, 2026-02-31 has the form of a date but is none, and -1e999
 * parses as minus infinity. The expected texts are Greek, and some rest on the data in
 * `regular.ts`: its lunch of today, the photo `later` and the milk.
 */
import { EL as t } from '@/i18n/strings';
import { MILK } from '../support/regular';
import type { Address } from './routes';

/** Only today has this meal. */
const TODAY = /^Σουτζουκάκια/;
/**
 * Stands for the shop's opening list, expected when the address names no known category, as with
 * `c=__proto__`.
 */
const AISLES = /^Κατοικίδια/;

/** What a stale link, a slip of the hand or mischief can put in the address bar. */
export const ODD_ADDRESSES: Record<string, Address[]> = {
  'an unknown id gets the missing state of its screen': [
    { path: '/meal/__proto__', shows: t.mealNotFoundTitle },
    { path: '/meal/%', shows: t.mealNotFoundTitle },
    { path: '/meal-fix', shows: t.mealNotFoundTitle },
    { path: '/meal-fix?id=gone', shows: t.mealNotFoundTitle },
    { path: '/photo/gone', shows: t.photoUnavailable },
    { path: '/price/__proto__', shows: t.productUnlisted },
    { path: '/product/constructor', shows: t.productMissing },
    { path: '/product/%E0%A4%A', shows: t.productMissing },
    { path: '/recipe/__proto__', shows: t.recipeMissing },
    { path: '/progress-compare?left=__proto__&right=later', shows: t.photosMissing },
    { path: '/%', shows: t.notFoundTitle },
    { path: '/__proto__', shows: t.notFoundTitle },
    { path: '/meal/a/b', shows: t.notFoundTitle },
  ],
  'a malformed parameter is passed over': [
    { path: '/day?date=2026-02-31', shows: TODAY },
    { path: '/day?date=9999-12-31', shows: TODAY },
    { path: '/day?date=2026-01-01&date=2026-01-02', shows: TODAY },
    { path: '/day-score?date=%', shows: TODAY },
    { path: '/log?toString=1&valueOf=2&__proto__=3', shows: t.year },
    { path: '/add-food?key=__proto__&mealId=gone&teach=%&relink=1', shows: 'Ντάκος' },
    { path: '/crepe?mealId=a&mealId=b', shows: t.crepeOnePiece },
    { path: '/scan?for=pk:a&for=pk:b', shows: t.scanAim },
    { path: '/label?id=gone', shows: t.labelName },
    { path: '/label?target=pk:__proto__&fix=1', shows: /kcal/ },
    { path: '/pack?code=%', shows: t.packCameraHint },
    { path: '/progress?view=__proto__', shows: t.viewBody },
    { path: '/progress-photo?pose=__proto__', shows: t.progressPhotoBody },
    { path: '/goal?new=1&new=2', shows: t.targetChange },
    { path: '/shop?c=__proto__&f=constructor,%&s=x', shows: AISLES },
    { path: '/shop?c=dairy&c=fresh&s=__proto__', shows: /^ΑΣΠΡΟΡΑΧΗ/ },
    { path: `/price/${MILK.id}?mode=__proto__&grams=-1e999&barcode=%`, shows: t.productPer100ml },
  ],
};
