/*
 * Combines the household presets with the detailed settings below them. Both parts change the
 * shared household through its hook, so no callbacks run between them; this component works out
 * which preset matches and whether the settings are visible. In a side column the settings stay
 * open under a small heading, elsewhere a toggle folds them away.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { presetOf } from '@/lib/household/presets';
import { useHousehold } from '@/lib/household/useHousehold';
import { Touchable } from '@/ui/controls/Touchable';
import { FoldChevron } from '@/ui/icon/FoldChevron';
import { Icon } from '@/ui/icon/Icon';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, radius, raised, sans, space } from '@/ui/theme/tokens';
import { HouseholdSettings } from './HouseholdSettings';
import { Presets } from './Presets';

interface HouseholdPickerProps {
  /** For a side column: the presets as a list, and the settings always open. */
  side?: boolean;
}

export function HouseholdPicker({ side = false }: HouseholdPickerProps) {
  const t = useT();
  // Has no effect in a side column, where the panel shows regardless. The settings start folded.
  const [open, setOpen] = useState(false);
  // Derived from the household on each render rather than stored, so editing a setting can clear
  // or change the highlighted preset by itself.
  const preset = presetOf(useHousehold().household);
  // With no matching preset, the label also says that the household is a custom one. That keeps
  // the fact visible while the panel is folded.
  const toggleLabel = preset ? t.householdCustomize : `${t.householdCustomize} · ${t.householdCustom}`;

  return (
    <View style={styles.picker}>
      <Presets matching={preset} side={side} />
      {side ? null : (
        <Touchable aria-label={toggleLabel} aria-expanded={open} onPress={() => setOpen(!open)} style={styles.toggle}>
          <Icon name="options-outline" size={18} color={colors.olive} />
          <Text style={styles.toggleLabel}>{toggleLabel}</Text>
          <FoldChevron open={open} size={16} color={colors.olive} />
        </Touchable>
      )}
      {side || open ? (
        <View style={styles.panel}>
          {side ? <Kicker>{preset ? t.householdCustomize : t.householdCustom}</Kicker> : null}
          <HouseholdSettings />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: space.sm },
  toggle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: space.xs },
  toggleLabel: { ...sans(15, 'semibold'), color: colors.olive },
  panel: { ...raised, gap: space.md, padding: space.md, borderRadius: radius.md },
});
