/*
 * Introduces the plan with a picture, three numbered steps and two ways on: a button that opens
 * the setup and one that connects to the health data. A single result of useHealthConnect feeds
 * the outcome notice, the connect button and the note at the bottom, so they show the same state.
 */
import { router } from 'expo-router';
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { useHealthConnect } from '@/lib/body/health/useHealthConnect';
import { Button } from '@/ui/controls/Button';
import { Card } from '@/ui/page/Card';
import { Body } from '@/ui/text/Body';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { ConnectButton } from '../health/ConnectButton';
import { HealthOutcome } from '../health/HealthOutcome';
import { JourneyArt } from '../journey/JourneyArt';
import { StepRow } from './StepRow';

/**
 * `as const` keeps the keys as literal types, so that the lookups `t[title]` and `t[hint]` are
 * checked by the compiler. The rows made from them get neither `done` nor `onPress`, which leaves
 * them as numbered lines that can't be pressed.
 */
const STEPS = [
  { title: 'planStepYou', hint: 'welcomeStepYouHint' },
  { title: 'planStepToday', hint: 'welcomeStepTodayHint' },
  { title: 'planStepGoal', hint: 'welcomeStepGoalHint' },
] as const;

/** The whole tab, for somebody who has nothing to show yet. */
export function ProgressWelcome() {
  const t = useT();
  const health = useHealthConnect();

  return (
    <>
      <HealthOutcome outcome={health.outcome} />
      <Card style={styles.card}>
        <JourneyArt stops={STEPS.map(() => false)} />
        <Headline>{t.welcomeTitle}</Headline>
        <Body>{t.welcomeBody}</Body>
        <View>
          {STEPS.map(({ title, hint }, index) => (
            <StepRow key={title} step={{ title: t[title], hint: t[hint] }} number={index + 1} />
          ))}
        </View>
        <Button label={t.welcomeStart} onPress={() => router.push('/plan-setup')} />
        <ConnectButton health={health} variant="secondary" />
        <Muted style={styles.note}>{health.connecting ? t.healthConnecting : t.welcomeNote}</Muted>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: space.sm },
  note: { textAlign: 'center' },
});
