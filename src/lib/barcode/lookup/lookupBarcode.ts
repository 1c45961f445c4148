import type { Food } from '@/lib/catalog/food';
import type { FoodAccess } from '@/lib/diary/store/repository';
import { normalizeBarcode } from '../barcode';
import { packName } from '../packName';
import { type BarcodeLink, findBarcodeLink } from './barcodeLink';
import { fetchPack, type PackMiss } from './fetchPack';
import { offExternalId } from './packFood';
import { PACK_SIZED_TAG } from './packFoodMarks';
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
function isStale({ source, nameEn, kind, cuisineTags }: Food): boolean {
  return source === 'off' && !(readableName(nameEn) && kind && cuisineTags.includes(PACK_SIZED_TAG));
}

async function deviceFood(code: string, repository: FoodAccess): Promise<Food | undefined> {
  const foods = await repository.searchFoods(code);
  return foods.find(({ externalId, aliases }) => externalId === offExternalId(code) || aliases.includes(code));
}

async function foodAt(target: string | null | undefined, repository: FoodAccess): Promise<Food | undefined> {
  return target ? (await repository.listFoods()).find(({ externalId }) => externalId === target) : undefined;
}

async function byConfirmedLink(code: string, repository: FoodAccess): Promise<Found | undefined> {
  const link = await findBarcodeLink(code);
  const food = await foodAt(link?.target, repository);
  return link && food ? { status: 'found', food, cached: true, link } : undefined;
}

function byPendingLink(code: string, food: Food): Found {
  const link = { code, target: food.externalId, name: packName(food), pending: true };
  return { status: 'found', food, cached: true, link };
}

/**
 * The first source that knows the code decides: a sound food on the device, a confirmed link, the open food database,
 * a stale food on the device, the user's own pending link. Rejects only when the repository fails.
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

  const linked = await byConfirmedLink(code, repository);
  if (linked) return linked;

  const fetched = await fetchPack(code, repository);
  if (typeof fetched !== 'string') return { status: 'found', food: fetched, cached: false };

  if (held) return { status: 'found', food: held, cached: true };

  const taught = await foodAt(localLink?.(code), repository);
  return taught ? byPendingLink(code, taught) : { status: fetched, code };
}

/** Whether the food is a stored pack, which may have changed since and is worth refreshing in the background. */
export function staleable(lookup: BarcodeLookup): boolean {
  return lookup.status === 'found' && lookup.cached && !lookup.link && lookup.food.source === 'off';
}
