import type { Food } from '@/lib/catalog/food';
import { barcodeInExternalId, shelfForBarcode } from '@/lib/catalog/packs/foodPrices';
import { PACK_SIZED_TAG } from '@/lib/catalog/packs/packFoodMarks';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import type { FoodAccess } from '@/lib/diary/store/repository';
import { normalizeBarcode } from '../barcode';
import { packName } from '../packName';
import { type BarcodeLink, findBarcodeLink } from './barcodeLink';
import { fetchPack, type PackMiss } from './fetchPack';
import { foodAt } from './foodAt';
import { offExternalId } from './packFood';
import { readableName } from './readableName';

interface Found {
  status: 'found';
  food: Food;
  /** The food was already on the device. */
  cached: boolean;
  /** Set when a link decided it. */
  link?: BarcodeLink;
}

export type BarcodeMiss = { status: 'unreadable' } | { status: PackMiss; code: string };

export type BarcodeLookup = Found | BarcodeMiss;

interface LookupOptions {
  /** The symbology, when a camera read the code. */
  type?: string | null;
  /** The external id to which the user has linked the code, while that link waits to be checked. */
  localLink?(code: string): string | null;
}

/** A pack that was stored with less than the service can tell about it now. */
function isStale({ source, nameEn, kind, cuisineTags, typicalPlatedGrams }: Food): boolean {
  const hasSize = cuisineTags.includes(PACK_SIZED_TAG) && typicalPlatedGrams !== null;
  return source === 'off' && !(readableName(nameEn) && kind && hasSize);
}

async function deviceFood(code: string, repository: FoodAccess): Promise<Food | undefined> {
  const foods = await repository.searchFoods(code);
  return foods.find(({ externalId, aliases }) => externalId === offExternalId(code) || aliases.includes(code));
}

/** A pack is only on the devices that have come across it. */
async function fetchedTarget({ target }: BarcodeLink, repository: FoodAccess): Promise<Food | undefined> {
  const code = barcodeInExternalId(target);
  const fetched = code && (await fetchPack(code, repository));
  if (fetched === 'unreachable') throw new Error('The linked pack could not be asked for');
  return typeof fetched === 'string' ? undefined : fetched;
}

async function byConfirmedLink(code: string, repository: FoodAccess): Promise<Found | undefined> {
  const link = await findBarcodeLink(code);
  if (!link) return undefined;
  const food = (await foodAt(link.target, repository)) ?? (await fetchedTarget(link, repository));
  return food && { status: 'found', food, cached: true, link };
}

async function shelfFood(code: string, repository: FoodAccess): Promise<Food | undefined> {
  const row = await shelfForBarcode(code);
  return row ? foodAt(PK_PREFIX + row.id, repository) : undefined;
}

async function byPendingLink(code: string, target: string, repository: FoodAccess): Promise<Found | undefined> {
  const food = await foodAt(target, repository);
  return food && { status: 'found', food, cached: true, link: { code, target, name: packName(food), pending: true } };
}

/**
 * The first source that knows the code decides: a sound food on the device, a confirmed link, the open food database,
 * a stale food on the device, the user's own pending link, the shelf. One that could not be asked holds up none of the
 * others, but without it the code is not unknown. Rejects only when the repository fails.
 */
export async function lookupBarcode(
  raw: string,
  repository: FoodAccess,
  { type, localLink }: LookupOptions = {},
): Promise<BarcodeLookup> {
  const code = normalizeBarcode(raw, type);
  if (!code) return { status: 'unreadable' };

  const held = await deviceFood(code, repository);
  if (held && !isStale(held)) return { status: 'found', food: held, cached: true };

  let status: PackMiss = 'unknown';
  function noteUnasked() {
    status = 'unreachable';
  }

  const linked = await byConfirmedLink(code, repository).catch(noteUnasked);
  if (linked) return linked;

  const fetched = await fetchPack(code, repository);
  if (typeof fetched !== 'string') return { status: 'found', food: fetched, cached: false };
  if (fetched === 'unreachable') noteUnasked();

  if (held) return { status: 'found', food: held, cached: true };

  const target = localLink?.(code);
  const taught = target && (await byPendingLink(code, target, repository).catch(noteUnasked));
  if (taught) return taught;

  const shelved = await shelfFood(code, repository).catch(noteUnasked);
  return shelved ? { status: 'found', food: shelved, cached: true } : { status, code };
}

/** Whether the food is a stored pack, which may have changed since and is worth refreshing in the background. */
export function staleable(lookup: BarcodeLookup): boolean {
  return lookup.status === 'found' && lookup.cached && !lookup.link && lookup.food.source === 'off';
}
