/*
 * Shows the web app's update state from the shared store, with a meter while a download has a
 * known size. Appearing starts a check unless one is under way, and the phase then decides both
 * the text and what a press does.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useT } from '@/i18n/useT';
import { webUpdates } from '@/platform/updates/webUpdates';
import { Meter } from '@/ui/figures/Meter';
import { rowStyles } from '@/ui/rows/rowStyles';
import { useAppUpdate } from './useAppUpdate';
import { useVersionStates } from './useVersionStates';
import { VersionStateRow } from './VersionStateRow';

function checkUnlessChecking(): void {
  // No check yet also counts as idle, so the first appearance starts one.
  const { check, checkNow } = useAppUpdate.getState();
  if (check?.phase !== 'checking' && check?.phase !== 'downloading') void checkNow();
}

/** The version row of an installed web app, which has no address bar to reload from. */
export function UpdateRow() {
  const t = useT();
  const states = useVersionStates();
  const { check, applying, apply, checkNow } = useAppUpdate();
  useEffect(checkUnlessChecking, []);

  if (applying) return <VersionStateRow {...states.restarting} />;

  // A total of 0 would divide by zero, so that case falls through to the plain downloading row.
  // With 3 of 12 done the share is 0.25, shown as 25%.
  if (check?.phase === 'downloading' && check.total > 0) {
    const share = check.done / check.total;
    const progress = `${t.updateProgress(check.done, check.total)} · ${Math.round(share * 100)}%`;
    return (
      <>
        <VersionStateRow {...states.downloading} value={progress} />
        <View style={rowStyles.unfolded}>
          <Meter value={share} />
        </View>
      </>
    );
  }

  // Before the first result the row reads as checking, since the effect above starts a check.
  const phase = check?.phase ?? 'checking';
  // A phase without an entry, such as checking, gets no press handler.
  const presses: Partial<Record<typeof phase, () => void>> = {
    ready: apply,
    current: checkNow,
    failed: checkNow,
    unavailable: webUpdates.reloadLatestApp,
  };
  return <VersionStateRow {...states[phase]} onPress={presses[phase]} />;
}
