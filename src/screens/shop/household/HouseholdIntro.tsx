/*
 * Heads the household page with the current household's name and a summary of its basket. It reads
 * the household from the shared hook, so it follows changes made in the picker.
 */
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { householdName, householdSummary } from '@/lib/household/presets';
import { useHousehold } from '@/lib/household/useHousehold';
import { Banner } from '@/ui/notices/Banner';
import { Headline } from '@/ui/text/Headline';
import { Kicker } from '@/ui/text/Kicker';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';

interface HouseholdIntroProps {
  /**
   * The number of needs in the simulated basket, passed on to the summary wording.
   */
  items: number;
}

export function HouseholdIntro({ items }: HouseholdIntroProps) {
  const t = useT();
  const locale = useUiLocale();
  // Until a household has been chosen, a banner invites the user to start here.
  const { household, chosen } = useHousehold();
  return (
    <View style={styles.intro}>
      <View style={styles.who}>
        <Kicker>{t.householdWho}</Kicker>
        <Headline>{householdName(household, t, locale)}</Headline>
        <Muted>{householdSummary(household, items, t, locale)}</Muted>
      </View>
      {chosen ? null : <Banner>{t.householdStartHere}</Banner>}
    </View>
  );
}

const styles = StyleSheet.create({
  intro: { gap: space.sm },
  who: { gap: space.xxs },
});
