/*
 * Lists the rows about the app itself and holds the state of the reset at the end of them. The
 * facts about the app come first, then links that depend on who is looking, then the row that
 * opens `ResetDialog`. That row erases nothing: it only shows the dialog, which calls back here
 * once the erasing is done.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { useStatsAccess } from '@/lib/admin/home/statsAccess';
import { InstallRow } from '@/shell/install/InstallRow';
import { Banner } from '@/ui/notices/Banner';
import { Group } from '@/ui/page/Group';
import { SettingsRow } from '@/ui/rows/SettingsRow';
import { ResetDialog } from './ResetDialog';
import { RunningAsRow } from './RunningAsRow';
import { Section } from './Section';
import { VersionRow } from './VersionRow';

interface AppSectionProps {
  signedIn: boolean;
}

export function AppSection({ signedIn }: AppSectionProps) {
  const t = useT();
  // The statistics row hangs on this hook alone, while the proposals and feedback rows hang on
  // `signedIn`.
  const maySeeStats = useStatsAccess();
  const [confirmingReset, setConfirmingReset] = useState(false);
  const [erased, setErased] = useState(false);

  // Runs as the dialog's `onDone`, after the erasing has succeeded. Cancelling goes through
  // `onClose` instead and leaves `erased` as it was. Nothing sets `erased` back to false, so the
  // banner stays until this section unmounts.
  function finishReset() {
    setConfirmingReset(false);
    setErased(true);
  }

  return (
    <Section title={t.appSection}>
      <Group flush>
        <RunningAsRow />
        <VersionRow />
        <InstallRow />
        {signedIn ? (
          <SettingsRow
            icon="barcode-outline"
            label={t.myProposalsTitle}
            value={t.myProposalsHint}
            onPress={() => router.push('/my-proposals')}
          />
        ) : null}
        {signedIn ? (
          <SettingsRow
            icon="chatbubble-ellipses-outline"
            label={t.feedbackTitle}
            value={t.feedbackRowHint}
            onPress={() => router.push('/feedback')}
          />
        ) : null}
        {maySeeStats ? (
          <SettingsRow
            icon="stats-chart-outline"
            label={t.statsTitle}
            value={t.statsRowHint}
            onPress={() => router.push('/stats')}
          />
        ) : null}
        <SettingsRow
          icon="trash-outline"
          label={t.resetTitle}
          danger
          chevron={false}
          onPress={() => setConfirmingReset(true)}
        />
      </Group>
      {erased ? <Banner>{t.resetDone}</Banner> : null}
      <ResetDialog visible={confirmingReset} onClose={() => setConfirmingReset(false)} onDone={finishReset} />
    </Section>
  );
}
