/*
 * Shows the account of whoever is signed in, or else a note with a button to sign in. The choice
 * follows the account store, so signing in or out swaps the content without leaving the screen.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { useAccount } from '@/state/account';
import { Button } from '@/ui/controls/Button';
import { FormPage } from '@/ui/page/FormPage';
import { PageHeader } from '@/ui/page/PageHeader';
import { SignedInAccount } from './account/SignedInAccount';

export function AccountScreen() {
  const t = useT();
  // Selects the user alone, so other changes in the store do not draw this screen again.
  const user = useAccount((account) => account.user);
  return (
    <FormPage>
      {user ? (
        <SignedInAccount user={user} />
      ) : (
        <>
          <PageHeader title={t.accountTitle} subtitle={t.deviceOnly} />
          <Button label={t.signIn} onPress={() => router.push('/sign-in')} />
        </>
      )}
    </FormPage>
  );
}
