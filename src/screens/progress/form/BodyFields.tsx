/*
 * Binds the body fields to the settings. Height and weight are stored in metric units and typed in
 * the user's own, so each is converted on the way in and back on the way out. Weight and body fat
 * also record a snapshot when an edit ends; height and birth year only change the setting.
 */
import { useT } from '@/i18n/useT';
import { shownHeight, shownWeight } from '@/lib/body/form/shownValues';
import { useBodyChecks } from '@/lib/body/form/useBodyChecks';
import { recordManualSnapshot } from '@/lib/body/progress/recordSnapshots';
import { displayToCm, displayToKg } from '@/lib/body/units';
import { useSettings } from '@/state/settings';
import { Group } from '@/ui/page/Group';
import { BirthYearField } from './BirthYearField';
import { DecimalField, type DecimalFieldProps } from './DecimalField';
import { SexPicker } from './SexPicker';

/** Sex, height and year of birth. The ref is the height field's. */
export function PersonFields({ ref }: Pick<DecimalFieldProps, 'ref'>) {
  const t = useT();
  const { units, heightCm, birthYear, setSettings } = useSettings();
  const checks = useBodyChecks();

  // The && passes null through unconverted in both directions, so an emptied height is stored as
  // null.
  return (
    <Group>
      <SexPicker />
      <DecimalField
        ref={ref}
        label={units === 'imperial' ? t.heightIn : t.heightCm}
        stored={heightCm && shownHeight(heightCm, units)}
        onChangeNumber={(height) => setSettings({ heightCm: height && displayToCm(height, units) })}
        {...checks.height}
      />
      <BirthYearField value={birthYear} onChange={(year) => setSettings({ birthYear: year })} />
    </Group>
  );
}

/** The end of an edit is a weigh-in. */
export function WeightField({ ref }: Pick<DecimalFieldProps, 'ref'>) {
  const t = useT();
  const { units, currentWeightKg, setSettings } = useSettings();
  const checks = useBodyChecks();

  // DecimalField calls onChangeNumber before onCommit, so the setting is already written when the
  // snapshot is recorded. Any accepted edit commits, even if the number is the same or the field
  // was emptied; a refused one does not.
  return (
    <DecimalField
      ref={ref}
      label={units === 'imperial' ? t.currentWeightLb : t.currentWeightKg}
      stored={currentWeightKg && shownWeight(currentWeightKg, units)}
      onChangeNumber={(weight) => setSettings({ currentWeightKg: weight && displayToKg(weight, units) })}
      onCommit={() => recordManualSnapshot('weightKg')}
      {...checks.weight}
    />
  );
}

export function BodyFatField() {
  const t = useT();
  const { currentBodyFatPct, setSettings } = useSettings();
  const checks = useBodyChecks();

  // A percentage is the same in both unit systems, so the number goes to the settings unconverted.
  return (
    <DecimalField
      label={t.currentBodyFat}
      stored={currentBodyFatPct}
      onChangeNumber={(pct) => setSettings({ currentBodyFatPct: pct })}
      onCommit={() => recordManualSnapshot('bodyFatPct')}
      {...checks.bodyFat}
    />
  );
}
