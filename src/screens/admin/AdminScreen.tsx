/*
 * Shows the console only to a signed-in admin with no password change due; any other gate state
 * stays on the sign-in page.
 */
import { SignInPage } from './gate/SignInPage';
import { useGate } from './gate/useGate';
import { AdminShell } from './shell/AdminShell';

export function AdminScreen() {
  const { gate, pageError, enter, keep, leave } = useGate();
  if (gate.step === 'in' && !gate.admin.mustChange) {
    return <AdminShell admin={gate.admin} onAdminChanged={keep} onSignOut={leave} />;
  }
  return <SignInPage gate={gate} pageError={pageError} onSignedIn={enter} />;
}
