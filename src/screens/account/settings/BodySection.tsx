/*
 * Sums up the person and their goal in two rows, each leading to the screen behind it. Both values
 * are derived from the settings and the locale, so they follow a change of either. The goal row
 * opens the plan setup while `goalWeightKg` is null, and the goal screen for any number.
 */
import { router } from 'expo-router';
import { useT, useUiLocale } from '@/i18n/useT';
import { aboutYouSummary, goalSummary } from '@/lib/body/form/summaries';
import { useSettings } from '@/state/settings';
import { Group } from '@/ui/page/Group';
import { SettingsRow } from '@/ui/rows/SettingsRow';

export function BodySection() {
  const t = useT();
  const locale = useUiLocale();
  const settings = useSettings();

  return (
    <Group flush>
      <SettingsRow
        first
        icon="body-outline"
        label={t.aboutYou}
        value={aboutYouSummary(settings, locale)}
        onPress={() => router.push('/about-you')}
      />
      <SettingsRow
        icon="flag-outline"
        label={t.goalTitle}
        value={goalSummary(settings, locale)}
        onPress={() => router.push(settings.goalWeightKg === null ? '/plan-setup' : '/goal')}
      />
    </Group>
  );
}
