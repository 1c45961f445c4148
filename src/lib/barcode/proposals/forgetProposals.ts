import { getRepository } from '@/lib/diary/store/openRepository';
import { usePackShot } from './usePackShot';
import { useProposals } from './useProposals';

/**
 * For when the person leaves the device. The foods made from their waiting labels go too: nothing would ever settle
 * those, and the next person's scan would log numbers that nobody has checked.
 */
export async function forgetProposals(): Promise<void> {
  const { sent, clear } = useProposals.getState();
  const labels = Object.values(sent).filter(({ kind }) => kind === 'label');
  // A food that can't be removed must not hold up a sign-out.
  await Promise.allSettled(labels.map(({ externalId }) => getRepository().removeFood(externalId)));
  usePackShot.getState().clear();
  clear();
}
