/*
 * Builds the app's outermost frame: it starts the boot, shows `BootView` until that is done, and
 * then mounts the session, the unsaved notice and the route stack. The query client wraps both
 * branches. `booted` picks the branch, and `canUseDiary` goes to the stack and the gate alike, so
 * that both judge access by the same value.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { splash } from '@/platform/launch/splash';
import { useAccount } from '@/state/account';
import { useLeaveFieldWithKeyboard } from '@/ui/keyboard/useLeaveFieldWithKeyboard';
import { colors } from '@/ui/theme/tokens';
import { useTheme } from '@/ui/theme/useTheme';
import { BootView } from './boot/BootView';
import { CloudSession } from './boot/CloudSession';
import { useBackgroundWork } from './boot/useBackgroundWork';
import { useBoot } from './boot/useBoot';
import { GateRedirect } from './navigation/GateRedirect';
import { PageDescription } from './navigation/PageDescription';
import { RootStack } from './navigation/RootStack';
import { queryClient } from './queryClient';
import { UnsavedNotice } from './UnsavedNotice';

/**
 * Kept outside the component, so that a remount doesn't hide the splash a second time.
 */
let splashHidden = false;

/** A frame after the first layout, so that nothing blank shows between the splash and the app. */
function hideSplashOnce(): void {
  if (splashHidden) return;
  // Set before the frame is due, as `onLayout` can fire again in the meantime.
  splashHidden = true;
  requestAnimationFrame(() => splash.hide());
}

export function RootLayout() {
  const scheme = useTheme();
  const { state, retry } = useBoot();
  const booted = state.phase === 'booted';
  // True for a signed-in user, and for anyone where the account doesn't require signing in.
  const canUseDiary = useAccount((account) => account.user !== null || !account.signInRequired);
  useLeaveFieldWithKeyboard();
  // Hooks can't be called conditionally, so this one runs during the boot as well and is told by
  // `booted` how far it is.
  useBackgroundWork(booted, canUseDiary);

  // No route is drawn before the account has loaded: the gate would turn a signed-in person's link away.
  return (
    <QueryClientProvider client={queryClient}>
      <PageDescription />
      {booted ? (
        <>
          <CloudSession />
          <View style={styles.app} onLayout={hideSplashOnce}>
            <StatusBar style={scheme === 'dark' ? 'light' : 'dark'} />
            <UnsavedNotice />
            <RootStack canUseDiary={canUseDiary} />
            <GateRedirect canUseDiary={canUseDiary} />
          </View>
        </>
      ) : (
        <BootView state={state} onRetry={retry} />
      )}
    </QueryClientProvider>
  );
}

const styles = StyleSheet.create({
  app: { flex: 1, backgroundColor: colors.paper },
});
