/*
 * Fills the page in front of the console and picks its content from the gate's step: a
 * placeholder, the first setup, the sign-in or a forced password change. Whichever form succeeds
 * reports through the same `onSignedIn`. `pageError` stands above the card, apart from the errors
 * that the forms show themselves.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import type { AdminUser } from '@/lib/admin/accounts/wire';
import { Banner } from '@/ui/notices/Banner';
import { Skeleton } from '@/ui/notices/Skeleton';
import { centredColumn } from '@/ui/page/columns';
import { Screen } from '@/ui/page/Screen';
import { space } from '@/ui/theme/tokens';
import { AuthCard } from './AuthCard';
import { PasswordForm } from './PasswordForm';
import { SetupCard } from './SetupCard';
import { SignInCard } from './SignInCard';
import type { Gate } from './useGate';

interface SignInPageProps {
  gate: Gate;
  pageError: string | null;
  onSignedIn: (admin: AdminUser) => void;
}

/** Everything that comes before the console. */
export function SignInPage({ gate: { step }, pageError, onSignedIn }: SignInPageProps) {
  const t = useT();
  const { top, bottom } = useSafeAreaInsets();
  const insets = { paddingTop: top + space.lg, paddingBottom: bottom + space.lg };

  // `AdminScreen` sends step `in` here only while `mustChange` is set, hence the password form.
  // `keyboardShouldPersistTaps` lets a tap reach a button while the keyboard is open instead of
  // just closing it.
  return (
    <Screen immersive>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={[styles.page, insets]}>
        <View role="main" style={styles.column}>
          {pageError ? <Banner tone="danger">{pageError}</Banner> : null}
          {step === 'loading' ? <Skeleton height={300} /> : null}
          {step === 'setup' ? <SetupCard onSignedIn={onSignedIn} /> : null}
          {step === 'signIn' ? <SignInCard onSignedIn={onSignedIn} /> : null}
          {step === 'in' ? (
            <AuthCard title={t.admMustChangeTitle} body={t.admMustChangeBody}>
              <PasswordForm onDone={onSignedIn} />
            </AuthCard>
          ) : null}
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * `flexGrow: 1` lets the content fill the height, so a short card is centred while a tall one can
 * still scroll.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: space.md },
  column: { ...centredColumn(400), gap: space.sm },
});
