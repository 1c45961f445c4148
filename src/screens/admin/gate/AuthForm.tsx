/*
 * Holds what the auth forms share: a hook that sends their request and a wrapper that puts the
 * error above the fields. The two aren't linked; each form passes `error` from one to the other.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { offlineMessage } from '@/lib/cloud/failure';
import { useAttempt } from '@/ui/controls/useAttempt';
import { Banner } from '@/ui/notices/Banner';
import { space } from '@/ui/theme/tokens';

/** The request of a form that ends in a signed-in admin. */
export function useAuthRequest(onDone: (admin: AdminUser) => void, onFailure?: () => void) {
  const { busy, error, setError, run } = useAttempt<'send'>();

  // Turns a failure into the message to show, after giving the form a chance to reset its fields.
  function fail(failure: unknown): string {
    onFailure?.();
    return offlineMessage(failure);
  }

  // `onDone` is chained into the promise, so a throw inside it rejects just as a failed request
  // would.
  function send(request: () => Promise<AdminUser>): void {
    void run('send', () => request().then(onDone), fail);
  }

  return { busy: busy !== null, error, setError, send };
}

interface AuthFormProps {
  error: string | null;
  children: ReactNode;
}

export function AuthForm({ error, children }: AuthFormProps) {
  return (
    <View style={styles.form}>
      {error ? <Banner tone="danger">{error}</Banner> : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: space.sm },
});
