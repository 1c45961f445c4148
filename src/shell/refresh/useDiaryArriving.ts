import { useAccount } from '@/state/account';

/** Whether a new device still waits for the account's diary. Until then, no screen can know that there is nothing in it. */
export function useDiaryArriving(): boolean {
  return useAccount(({ firstPull }) => firstPull === 'due');
}
