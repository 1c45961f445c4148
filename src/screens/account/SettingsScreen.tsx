/*
 * Lays out the settings as one scrolling column of sections. The user is read from the account
 * store once here and handed down: the account section gets the user itself, the app section just
 * whether there is one. Signed out, the header also carries a subtitle.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { useAccount } from '@/state/account';
import { PageHeader } from '@/ui/page/PageHeader';
import { PageScroll } from '@/ui/page/PageScroll';
import { Screen } from '@/ui/page/Screen';
import { usePagePad } from '@/ui/page/usePagePad';
import { AccountSection } from './settings/AccountSection';
import { AppSection } from './settings/AppSection';
import { BodySection } from './settings/BodySection';
import { PreferencesSection } from './settings/PreferencesSection';

export function SettingsScreen() {
  const t = useT();
  const pad = usePagePad(useSafeAreaInsets().top, undefined, { column: true });
  // Has to be null, not undefined, when signed out: the subtitle would cope with either, but the
  // app section compares with null.
  const user = useAccount((account) => account.user);

  return (
    <Screen>
      <PageScroll contentContainerStyle={pad} keyboardShouldPersistTaps="handled">
        <PageHeader title={t.settingsTitle} subtitle={user ? undefined : t.settingsSubtitle} />
        <AccountSection user={user} />
        <BodySection />
        <PreferencesSection />
        <AppSection signedIn={user !== null} />
      </PageScroll>
    </Screen>
  );
}
