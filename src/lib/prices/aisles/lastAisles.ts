import { queryOptions } from '@tanstack/react-query';
import * as v from 'valibot';
import { parseJson } from '@/lib/values/json';
import { keyValue } from '@/platform/storage/keyValue';
import type { SectionIndex } from './sectionIndex';
import { SECTIONS, type SectionId } from './tables/sections';

const STORAGE_KEY = 'velmaris.shop.aisles';

/** How many products each aisle has. */
export type AisleCounts = Readonly<Partial<Record<SectionId, number>>>;

const storedSchema = v.object({ choice: v.string(), counts: v.record(v.string(), v.number()) });

export function aisleCounts({ foods }: SectionIndex): AisleCounts {
  return Object.fromEntries(SECTIONS.map(({ id }) => [id, foods.get(id)?.length ?? 0]));
}

/** For the next visit, which shows the aisles before it has read the shelf. */
export async function rememberAisles(choice: string, index: SectionIndex): Promise<void> {
  await keyValue.set(STORAGE_KEY, JSON.stringify({ choice, counts: aisleCounts(index) })).catch(() => undefined);
}

export function forgetAisles(): Promise<void> {
  return keyValue.remove(STORAGE_KEY);
}

async function readLastAisles(choice: string): Promise<AisleCounts | null> {
  const stored = v.safeParse(storedSchema, parseJson(await keyValue.get(STORAGE_KEY)));
  return stored.success && stored.output.choice === choice ? stored.output.counts : null;
}

/** The aisles as the last visit with the same chains and filters left them. */
export function lastAislesQuery(choice: string) {
  return queryOptions({
    queryKey: ['last-aisles', choice],
    queryFn: () => readLastAisles(choice),
    networkMode: 'always',
    retry: false,
    staleTime: Number.POSITIVE_INFINITY,
  });
}
