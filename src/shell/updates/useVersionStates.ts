/*
 * Builds the icon, texts and busy flag for every state a version row can show, in the user's
 * language. The native row picks a state by name, and the web row mostly by the phase of its
 * check, so the keys have to match those phases.
 */
import { useT, useUiLocale } from '@/i18n/useT';
import { formatDateWithYear, formatTime } from '@/lib/time/format';
import type { IconName } from '@/ui/icon/Icon';
import { releasedAt } from './releasedAt';

export interface VersionState {
  icon: IconName;
  label: string;
  value?: string;
  busy?: boolean;
}

/** What a version row can say, on the phone and in the web app. */
export function useVersionStates() {
  const t = useT();
  const locale = useUiLocale();
  const release = releasedAt();
  // Without a valid release date this is undefined: most rows then lack a value, and the disabled
  // one falls back to the text for being current.
  const version = release ? t.thisVersion(`${formatDateWithYear(release, locale)}, ${formatTime(release)}`) : undefined;

  // Checking with satisfies keeps the exact keys, so a misspelt state name fails to compile.
  return {
    restarting: { icon: 'arrow-up-circle', label: t.updateRestarting, busy: true },
    ready: { icon: 'arrow-up-circle', label: t.updateReadyTitle, value: t.updateReadyHint },
    downloading: { icon: 'cloud-download-outline', label: t.updateDownloading, busy: true },
    checking: { icon: 'cloud-outline', label: t.updateChecking, value: version, busy: true },
    failed: { icon: 'cloud-offline-outline', label: t.updateFailed, value: t.updateRetry },
    current: { icon: 'checkmark-circle-outline', label: t.updateCurrent, value: version },
    unavailable: { icon: 'refresh-outline', label: t.getLatest, value: version },
    disabled: { icon: 'time-outline', label: version ?? t.updateCurrent },
  } satisfies Record<string, VersionState>;
}
