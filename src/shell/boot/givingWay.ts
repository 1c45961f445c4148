import { restartApp } from '@/platform/launch/restartApp';
import { otherTabs } from '@/platform/page/otherTabs';
import { tabStorage } from '@/platform/storage/browser/pageStorage';
import { useAccount } from '@/state/account';

const GAVE_WAY_KEY = 'velmaris.gaveWay';

/** With nobody signed in, a tab leaves the diary to a newer one, such as an invitation's. Only a restart lets go of it. */
export function giveWayWhileSignedOut(): void {
  otherTabs.onAsked(() => {
    const signedOut = useAccount.hasLoaded() && useAccount.getState().user === null;
    if (signedOut && tabStorage.set(GAVE_WAY_KEY, '1')) restartApp();
  });
}

/** Whether this start is that restart, which must not ask for the diary back. It answers true only once. */
export function takeGaveWay(): boolean {
  return tabStorage.get(GAVE_WAY_KEY) === '1' && tabStorage.set(GAVE_WAY_KEY, '');
}
