/*
 * Leads through signing in by email, code and, for a new account, name. useSignIn holds the step
 * and its data, and the page shows the one form that fits the step. When the app requires a
 * sign-in and there is no user, the page has no close button and no skip link. Otherwise both lead
 * back.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useAccount } from '@/state/account';
import { TextButton } from '@/ui/controls/TextButton';
import { Banner } from '@/ui/notices/Banner';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { CodeStep } from './signIn/CodeStep';
import { EmailStep } from './signIn/EmailStep';
import { EntryPage } from './signIn/EntryPage';
import { NameStep } from './signIn/NameStep';
import { useDeletedNotice } from './signIn/useDeletedNotice';
import { useSignIn } from './signIn/useSignIn';
import { WipeDialog } from './signIn/WipeDialog';

export function SignInScreen() {
  const t = useT();
  const signIn = useSignIn();
  const { step, address, attempt } = signIn;
  // Any running attempt holds the user back, not just the last step of a sign-in.
  const user = useUserWhenIdle(attempt.busy !== null);
  // Uses the held user, so a page that opened gated stays so until the attempt ends, even if the
  // store already has a user.
  const gated = useAccount((account) => account.signInRequired) && !user;
  const deleted = useDeletedNotice();
  // Keyed by step, so a new step needs a prompt here too. All three are built on each render and
  // one is shown.
  const prompts = { email: t.signInEmailPrompt, code: t.signInCodeSent(address), name: t.signUpPrompt(address) };
  const leave = useGoBack();

  return (
    <EntryPage
      title={step === 'name' ? t.joinTitle : t.signIn}
      tagline={gated ? t.welcomeTagline : undefined}
      prompt={prompts[step]}
      note={user ? t.signedInAs(user.name) : undefined}
      onClose={gated ? undefined : leave}
    >
      {step === 'email' && deleted ? <Banner>{t.accountDeleted}</Banner> : null}
      {step === 'email' ? <EmailStep {...signIn} /> : null}
      {step === 'code' ? <CodeStep {...signIn} /> : null}
      {step === 'name' ? <NameStep attempt={attempt} onSubmit={signIn.create} /> : null}
      {gated ? null : (
        <View style={styles.skip}>
          <TextButton label={t.signInSkip} onPress={leave} />
          <Muted>{t.signInSkipHint}</Muted>
        </View>
      )}
      <WipeDialog question={signIn.wipeQuestion} />
    </EntryPage>
  );
}

/** A sign-in stores its user before it has fetched their diary. The page must not change under them meanwhile. */
function useUserWhenIdle(busy: boolean) {
  const user = useAccount((account) => account.user);
  const [shown, setShown] = useState(user);
  // Setting state while rendering makes React render again at once, before the old user reaches
  // the screen. The comparison ends the loop. Signing in from null: shown stays null while busy,
  // then takes the new user in the first idle render.
  if (!busy && shown !== user) setShown(user);
  return shown;
}

const styles = StyleSheet.create({
  skip: { alignItems: 'center', gap: space.xxs, marginTop: space.xs },
});
