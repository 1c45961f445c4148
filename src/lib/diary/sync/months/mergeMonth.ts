import type { MealFields } from '@/lib/meal/records';
import { nowIso } from '@/lib/time/instant';
import { useAccount } from '@/state/account';
import type { MonthKey } from '../../monthKeys';
import { getRepository } from '../../store/openRepository';
import type { Generation } from '../generation';
import type { MonthSnapshot } from '../wire';
import { mergeSnapshots } from './merge';

/** Takes in the cloud's whole month, from a pull or from the reply to a push. Gives the meals as they then are. */
export async function mergeMonthLocally(
  month: MonthKey,
  snapshot: MonthSnapshot,
  generation: Generation,
): Promise<MealFields[]> {
  generation.throwIfEnded();
  // One step of the repository: a meal written between the read and the replacement would be erased.
  const { meals } = await getRepository().mergeMonth(month, (stored) => mergeSnapshots(stored, snapshot));

  generation.throwIfEnded();
  const { monthVersions, setAccount } = useAccount.getState();
  const { [month]: _seen, ...others } = monthVersions;
  const version = snapshot.updatedAt && { [month]: snapshot.updatedAt };
  setAccount({ monthVersions: { ...others, ...version }, lastSyncAt: nowIso() });
  return meals;
}
