/*
 * Leads someone from an invitation link to an account. The token from the address goes to the
 * hook, whose phase decides between a spinner, the step for the name, an error and a way to the
 * normal sign-in.
 */
import { router } from 'expo-router';
import { ActivityIndicator } from 'react-native';
import { useT } from '@/i18n/useT';
import { useParam } from '@/shell/navigation/useParam';
import { Button } from '@/ui/controls/Button';
import { colors } from '@/ui/theme/tokens';
import { EntryPage } from './signIn/EntryPage';
import { MessageLine } from './signIn/MessageLine';
import { NameStep } from './signIn/NameStep';
import { useJoin } from './signIn/useJoin';
import { WipeDialog } from './signIn/WipeDialog';

export function JoinScreen() {
  const token = useParam('invite').trim();
  // The key starts everything over for another token, so no state of one invitation is left for
  // the next.
  return <Invitation key={token} token={token} />;
}

function Invitation({ token }: { token: string }) {
  const t = useT();
  const { phase, email, attempt, wipeQuestion, join } = useJoin(token);
  // One entry for each phase. All are worked out on every render, so `joinInvited` is also called
  // while the check still runs. A failure has no prompt, as the message line tells it.
  const prompts = {
    checking: t.joinChecking,
    ready: t.joinInvited(email),
    gone: t.joinGone,
    missing: t.joinMissing,
    failed: undefined,
  };

  // The sign-in button belongs to 'gone', 'missing' and 'failed', where the invitation leads no
  // further. It replaces this screen, so that going back does not return here.
  return (
    <EntryPage title={t.joinTitle} prompt={prompts[phase]}>
      {phase === 'checking' ? <ActivityIndicator aria-label={t.loading} color={colors.olive} /> : null}
      {phase === 'ready' ? <NameStep attempt={attempt} onSubmit={join} /> : null}
      {phase === 'failed' ? <MessageLine error={attempt.error} /> : null}
      {phase === 'checking' || phase === 'ready' ? null : (
        <Button label={t.joinSignIn} variant="secondary" onPress={() => router.replace('/sign-in')} />
      )}
      <WipeDialog question={wipeQuestion} />
    </EntryPage>
  );
}
