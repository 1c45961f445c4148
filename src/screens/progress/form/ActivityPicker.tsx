/*
 * Offers the activity levels as a radio group bound directly to the settings. A press writes the
 * level at once, and the changed setting comes back through the selector to move the mark, so
 * there is no local state or save step.
 */
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { ACTIVITY_NAMES } from '@/lib/body/form/activityNames';
import { useSettings } from '@/state/settings';
import { ACTIVITY_LEVELS, type ActivityLevel } from '@/state/stored/profile';
import type { IconName } from '@/ui/icon/Icon';
import { space } from '@/ui/theme/tokens';
import { PlanChoice } from './PlanChoice';

/**
 * Record requires an entry for each ActivityLevel, so a new level without a hint and icon fails to
 * compile. The order on screen comes from ACTIVITY_LEVELS, not from here.
 */
const ROWS: Record<ActivityLevel, { hint: TextKey; icon: IconName }> = {
  sedentary: { hint: 'activitySitting', icon: 'laptop-outline' },
  light: { hint: 'activityLight', icon: 'walk-outline' },
  moderate: { hint: 'activityModerate', icon: 'bicycle-outline' },
  active: { hint: 'activityActive', icon: 'barbell-outline' },
};

export function ActivityPicker() {
  const t = useT();
  // If the stored level matches none of the rows, no row is marked.
  const chosen = useSettings((settings) => settings.activityLevel);
  const setSettings = useSettings((settings) => settings.setSettings);

  return (
    <View role="radiogroup" aria-label={t.planHowActive} style={styles.rows}>
      {ACTIVITY_LEVELS.map((level) => (
        <PlanChoice
          key={level}
          icon={ROWS[level].icon}
          label={t[ACTIVITY_NAMES[level]]}
          hint={t[ROWS[level].hint]}
          on={level === chosen}
          onPress={() => setSettings({ activityLevel: level })}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: space.xs },
});
