/*
 * Gathers the details a plan rests on, from person and body fields to activity, and ends with the
 * resulting target and a link to reset the plan. The fields are given no values from here; this
 * screen itself touches only the maintenance override and the daily targets.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { useDailyTargets } from '@/lib/body/targets/useDailyTargets';
import { useToday } from '@/lib/time/useToday';
import { useSettings } from '@/state/settings';
import { Banner } from '@/ui/notices/Banner';
import { Group } from '@/ui/page/Group';
import { ActivityPicker } from '../form/ActivityPicker';
import { BodyFatField, PersonFields, WeightField } from '../form/BodyFields';
import { PlanPage } from '../form/PlanPage';
import { PlanResetLink } from '../form/PlanResetLink';
import { PlanSection } from '../form/PlanSection';
import { HealthRefresh } from '../health/HealthRefresh';
import { TargetLink } from './TargetLink';

export function AboutYouScreen() {
  const t = useT();
  const { maintenanceKcal, setSettings } = useSettings();
  const { targets } = useDailyTargets(useToday());

  // The banner appears only while a maintenance figure overrides the activity formula, and its
  // action clears that figure to null, which also hides the banner. It shows the target's kcal if
  // there are targets, otherwise the override: without targets, 2450.6 reads as 2451. After a
  // reset, replace is used so that going back does not return here.
  return (
    <PlanPage>
      <PlanSection icon="person-outline" title={t.planStepYou}>
        <PersonFields />
      </PlanSection>

      <PlanSection icon="scale-outline" title={t.planStepToday}>
        <Group>
          <WeightField />
          <BodyFatField />
          <HealthRefresh />
        </Group>
      </PlanSection>

      <PlanSection icon="footsteps-outline" title={t.planHowActive}>
        <ActivityPicker />
        {maintenanceKcal === null ? null : (
          <Banner action={{ label: t.activityUseFormula, onPress: () => setSettings({ maintenanceKcal: null }) }}>
            {t.activityOverridden(Math.round(targets?.kcal ?? maintenanceKcal))}
          </Banner>
        )}
      </PlanSection>

      <TargetLink targets={targets} />
      <PlanResetLink onDone={() => router.replace('/plan-setup')} />
    </PlanPage>
  );
}
