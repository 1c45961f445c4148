/*
 * Shows the preferences with their present values and writes changes straight to the settings
 * store. Language, units and cuisine unfold in place as choice rows, while the cares and the tab
 * bar have screens of their own. Which choice is unfolded is the only local state; each value
 * shown is read from the store, so there is no draft to save.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { useSettings } from '@/state/settings';
import { Group } from '@/ui/page/Group';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { ChoiceRow } from '@/ui/rows/ChoiceRow';
import { SettingsRow } from '@/ui/rows/SettingsRow';
import { Section } from './Section';

/**
 * Names the rows that can unfold, not the settings they change: 'cuisine' stands for
 * `cuisineRegion`.
 */
type Choice = 'language' | 'units' | 'cuisine';

/**
 * `as const` keeps the values as the literals 'metric' and 'imperial'. As plain strings they would
 * lose the link to the units that `setSettings` is given.
 */
const UNIT_OPTIONS = [
  { value: 'metric', label: 'kg / cm' },
  { value: 'imperial', label: 'lb / in' },
] as const;

export function PreferencesSection() {
  const t = useT();
  const wide = useWideLayout();
  const settings = useSettings();
  const { setSettings } = settings;
  const [openChoice, setOpenChoice] = useState<Choice | null>(null);
  // Both lists count towards one number: two entries in `scoreCare` and one in `avoid` give 3. At
  // 0 the row shows `t.careNone` instead of a count.
  const careCount = settings.scoreCare.length + settings.avoid.length;

  // Makes the folding props of one row. As a single value holds the open row, two can't be open
  // together: with 'units' open, a press on 'language' stores 'language' and 'units' folds; a
  // second press stores null and folds them all.
  function folding(choice: Choice) {
    const open = openChoice === choice;
    return { open, onToggle: () => setOpenChoice(open ? null : choice) };
  }

  return (
    <Section title={t.preferences}>
      <Group flush>
        <SettingsRow
          first
          icon="heart-outline"
          label={t.careTitle}
          value={careCount > 0 ? t.careCount(careCount) : t.careNone}
          inline
          onPress={() => router.push('/score-care')}
        />
        <ChoiceRow
          icon="language-outline"
          label={t.language}
          value={settings.uiLocale}
          options={[
            { value: 'en', label: t.english },
            { value: 'el', label: t.greek },
          ]}
          onChange={(uiLocale) => setSettings({ uiLocale })}
          {...folding('language')}
        />
        <ChoiceRow
          icon="speedometer-outline"
          label={t.units}
          value={settings.units}
          options={UNIT_OPTIONS}
          onChange={(units) => setSettings({ units })}
          {...folding('units')}
        />
        <ChoiceRow
          icon="restaurant-outline"
          label={t.cuisineRegion}
          value={settings.cuisineRegion}
          options={[
            { value: 'greece', label: t.greece },
            { value: 'mediterranean', label: t.med },
            { value: 'global', label: t.global },
          ]}
          onChange={(cuisineRegion) => setSettings({ cuisineRegion })}
          {...folding('cuisine')}
        />
        {wide ? null : (
          <SettingsRow
            icon="reorder-four-outline"
            label={t.tabBarTitle}
            value={t.tabBarCount(settings.tabBar.length)}
            inline
            onPress={() => router.push('/tab-bar')}
          />
        )}
      </Group>
    </Section>
  );
}
