/*
 * Lists the setup tasks with a count, a meter and a row for each, and renders nothing when none is
 * open. The list is built anew on each render from the three flags and the health connection.
 * Count, meter, picture and highlighted row are derived from that one list, so they agree with
 * each other.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useHealthConnect } from '@/lib/body/health/useHealthConnect';
import { Meter } from '@/ui/figures/Meter';
import { Card } from '@/ui/page/Card';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { sans, space, type } from '@/ui/theme/tokens';
import { connectTask } from '../health/ConnectRow';
import { HealthOutcome } from '../health/HealthOutcome';
import { JourneyArt } from '../journey/JourneyArt';
import { StepRow } from './StepRow';
import type { Task } from './TaskRow';

interface SetupStepsProps {
  hasMetrics: boolean;
  hasGoal: boolean;
  /** Null while the diary is being read or still arrives. */
  hasMeals: boolean | null;
  /** The list heads the page. */
  lead: boolean;
}

/** What is still to be set up. Gone once everything is. */
export function SetupSteps({ hasMetrics, hasGoal, hasMeals, lead }: SetupStepsProps) {
  const t = useT();
  const health = useHealthConnect();
  const openSetup = () => router.push('/plan-setup');

  // The order matters: the rows are numbered by it, and the first open task is the one marked as
  // next.
  const steps: Task[] = [
    { title: t.setupYou, hint: t.setupYouHint, done: hasMetrics, onPress: openSetup },
    { title: t.setupGoal, hint: t.setupGoalHint, done: hasGoal, onPress: openSetup },
  ];
  // While it is unknown whether there are meals, the task is left out, so it isn't shown as undone
  // by mistake. The total grows by one when the answer comes.
  if (hasMeals !== null) {
    steps.push({ title: t.setupMeal, hint: t.setupMealHint, done: hasMeals, onPress: () => router.navigate('/') });
  }
  // Where there is neither a connection nor a way to make one, the task is left out and doesn't
  // count in the total.
  if (health.connected || health.canConnect) steps.push(connectTask(health, t));

  // A task without a `done` value counts as open.
  const open = steps.filter(({ done }) => !done);
  if (open.length === 0) return null;
  // At least one task is open here, so the meter stays below 1 and never divides by zero. With
  // four tasks and three of them open, the count is 1 and the meter stands at 0.25.
  const doneCount = steps.length - open.length;

  return (
    <>
      <HealthOutcome outcome={health.outcome} />
      <Card style={styles.card}>
        {lead ? <JourneyArt stops={steps.map(({ done = false }) => done)} /> : null}
        <View style={styles.head}>
          <Text role="heading" aria-level={2} style={lead ? styles.leadTitle : styles.title}>
            {t.setupTitle}
          </Text>
          <Muted>{t.setupCount(doneCount, steps.length)}</Muted>
        </View>
        <Meter value={doneCount / steps.length} height={6} />
        <View>
          {steps.map((step, index) => (
            <StepRow key={step.title} step={step} number={index + 1} next={step === open[0]} />
          ))}
        </View>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  head: { flexDirection: 'row', alignItems: 'baseline', gap: space.sm },
  leadTitle: { ...type.headline, flex: 1 },
  title: { ...sans(17, 'bold'), flex: 1 },
});
