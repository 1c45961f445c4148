/*
 * Edits each part of the household: people, product level, diet, period, extras and pets. Every
 * control shows a value from the shared household and sends a partial update through change, so
 * there is no draft and nothing to save. Small builders inside the component make the counters and
 * checks from a field name, and Setting groups them under an optional title and hint.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useT, useUiLocale } from '@/i18n/useT';
import { needName } from '@/lib/household/need';
import { householdGoesWithout } from '@/lib/household/needs';
import { useHousehold } from '@/lib/household/useHousehold';
import { COUNT_RANGES, type Count, DIETS, type Option } from '@/state/stored/household';
import { Segmented } from '@/ui/controls/Segmented';
import { Text } from '@/ui/text/Text';
import { colors, sans, space, type } from '@/ui/theme/tokens';
import { CheckOption } from '../../filters/CheckOption';
import { Counter } from './Counter';

export function HouseholdSettings() {
  const t = useT();
  const locale = useUiLocale();
  const { household, change } = useHousehold();
  // Names of the needs this household goes without, joined into the hint under the diet checks. An
  // empty list leaves the hint out.
  const leftOut = householdGoesWithout(household).map((need) => needName(need, locale));

  // Counters go through here rather than calling change directly, because the baby count can bring
  // a second field with it.
  function setCount(field: Count, count: number) {
    // Going from 0 to 1 baby also switches formula on, in the same update. Going from 1 to 2
    // leaves it as the user set it, but returning to 0 and adding a baby switches it on again.
    // When the test is false, the spread adds no field.
    const firstBaby = field === 'babies' && household.babies === 0;
    change({ [field]: count, ...(firstBaby && { formula: true }) });
  }

  // Spreading COUNT_RANGES supplies min and max, so each field's limits come from the same module
  // as the household's types.
  const counter = (field: Count, label: string) => (
    <Counter
      label={label}
      value={household[field]}
      {...COUNT_RANGES[field]}
      onChange={(count) => setCount(field, count)}
    />
  );
  // Option restricts the field to names whose value can be flipped as a boolean.
  const toggle = (field: Option, label: string) => (
    <CheckOption label={label} on={household[field]} onPress={() => change({ [field]: !household[field] })} />
  );

  // The segmented controls translate between stored values and choices: brands is a boolean shown
  // as two options, and days is written as 7 or 30. A stored number of days other than 30 shows as
  // the week. The formula check appears only while there is a baby.
  return (
    <>
      <Setting>
        {counter('adults', t.householdAdults)}
        {counter('children', t.householdChildren)}
        {counter('babies', t.householdBabies)}
        {household.babies > 0 ? toggle('formula', t.householdFormula) : null}
      </Setting>
      <Setting title={t.householdProducts} hint={t.householdProductsHint}>
        <Segmented
          label={t.householdProducts}
          options={[
            { value: 'economy', label: t.householdEconomy },
            { value: 'brands', label: t.householdBrands },
          ]}
          value={household.brands ? 'brands' : 'economy'}
          onChange={(products) => change({ brands: products === 'brands' })}
        />
      </Setting>
      <Setting title={t.householdDietNeeds} hint={leftOut.length > 0 && t.householdNoGluten(leftOut.join(', '))}>
        {toggle('lactoseFree', t.householdLactoseFree)}
        {toggle('glutenFree', t.householdGlutenFree)}
      </Setting>
      <Setting title={t.householdMeat} hint={t.householdMeatHint}>
        <Segmented
          label={t.householdMeat}
          options={DIETS.map((value) => ({ value, label: t.householdDiet[value] }))}
          value={household.diet}
          onChange={(diet) => change({ diet })}
        />
      </Setting>
      <Setting title={t.householdFor}>
        <Segmented
          label={t.householdFor}
          options={[
            { value: 'week', label: t.householdWeek },
            { value: 'month', label: t.householdMonth },
          ]}
          value={household.days === 30 ? 'month' : 'week'}
          onChange={(period) => change({ days: period === 'month' ? 30 : 7 })}
        />
      </Setting>
      <Setting title={t.householdAlso}>
        {toggle('house', t.householdHouse)}
        {toggle('water', t.householdWater)}
        {toggle('care', t.householdCare)}
      </Setting>
      <Setting hint={household.cats + household.dogs > 0 && t.householdPetsHint}>
        {counter('cats', t.householdCats)}
        {counter('dogs', t.householdDogs)}
      </Setting>
    </>
  );
}

interface SettingProps {
  title?: string;
  /**
   * Accepting false lets callers write a condition followed by && and the text. With no cats or
   * dogs, 0 > 0 yields false and no hint is drawn.
   */
  hint?: string | false;
  children: ReactNode;
}

/**
 * Omits the title or hint when it is empty, so no blank line or extra gap is left around the
 * controls.
 */
function Setting({ title, hint, children }: SettingProps) {
  return (
    <View style={styles.setting}>
      {title ? <Text style={type.label}>{title}</Text> : null}
      {children}
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  setting: { gap: space.xs },
  hint: { ...sans(13), lineHeight: 18, color: colors.muted },
});
