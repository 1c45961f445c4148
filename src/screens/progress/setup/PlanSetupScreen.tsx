/*
 * Walks the user through the plan's setup one step at a time, inside a scrolling page. The step to
 * open with is picked once from the settings and from then on lives in local state. The fields of
 * the shown step hand up a handle through one shared ref. The forward button first ends the edit
 * through that handle, then turns to the next step or, on the last one, leaves the screen. Turning
 * in either direction also scrolls the page back to its top.
 */
import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import { isAnswered, openingStep, SETUP_STEPS, type SetupStep } from '@/lib/body/form/setupSteps';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useSettings } from '@/state/settings';
import { Button } from '@/ui/controls/Button';
import { Group } from '@/ui/page/Group';
import { space } from '@/ui/theme/tokens';
import { ActivityPicker } from '../form/ActivityPicker';
import { PersonFields, WeightField } from '../form/BodyFields';
import type { DecimalFieldHandle } from '../form/DecimalField';
import { PlanPage } from '../form/PlanPage';
import { PlanSection } from '../form/PlanSection';
import { GoalStep } from './GoalStep';
import { StepHead } from './StepHead';

export function PlanSetupScreen() {
  const page = useRef<ScrollView>(null);
  return (
    <PlanPage ref={page}>
      <Steps onTurn={() => page.current?.scrollTo({ y: 0, animated: false })} />
    </PlanPage>
  );
}

interface StepsProps {
  onTurn: () => void;
}

function Steps({ onTurn }: StepsProps) {
  const t = useT();
  const goBack = useGoBack();
  // Read once through getState and not through the hook, so answers given later don't move the
  // user to another step by themselves.
  const [step, setStep] = useState(() => openingStep(useSettings.getState()));
  const answered = useSettings((settings) => isAnswered(step, settings));
  const field = useRef<DecimalFieldHandle>(null);
  const index = SETUP_STEPS.indexOf(step);
  // Both ends fall outside the array and give undefined. On the first step the index is 0 and -1
  // holds nothing, so there is no back button; on the last one `next` is missing, which turns the
  // forward button into the closing one.
  const [previous, next] = [SETUP_STEPS[index - 1], SETUP_STEPS[index + 1]];

  function turnTo(other: SetupStep) {
    setStep(other);
    onTurn();
  }

  function moveOn() {
    // A missing handle stops the move just like an edit that can't be ended, so the fields of each
    // step have to set the ref.
    if (!field.current?.endEdit()) return;
    if (next) turnTo(next);
    else goBack();
  }

  return (
    <>
      <StepHead step={step} />
      {step === 'you' ? <PersonFields ref={field} /> : null}
      {step === 'today' ? (
        <>
          <Group>
            <WeightField ref={field} />
          </Group>
          <PlanSection icon="footsteps-outline" title={t.planHowActive}>
            <ActivityPicker />
          </PlanSection>
        </>
      ) : null}
      {step === 'goal' ? <GoalStep ref={field} /> : null}
      {/* Each step has buttons of its own, so that a double click doesn't leave out the next. */}
      <View key={step} style={styles.buttons}>
        <Button label={next ? t.planNext : t.done} disabled={!answered} onPress={moveOn} />
        {previous ? <Button label={t.back} variant="ghost" onPress={() => turnTo(previous)} /> : null}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: space.sm },
});
