/*
 * Closes the label flow once something has been sent, telling whether it was applied or still
 * waits. The user can log the food through the flow or go back.
 */
import { useT } from '@/i18n/useT';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Button } from '@/ui/controls/Button';
import { FormPage } from '@/ui/page/FormPage';
import { Body } from '@/ui/text/Body';
import { Title } from '@/ui/text/Title';
import { Choices } from '../Choices';
import { Subject } from './Subject';
import type { StageProps } from './useLabelFlow';

export function SentStage({ flow: { state, logSent } }: StageProps) {
  const t = useT();
  const goBack = useGoBack();
  const { stage, shelfFood, sentFood, applied, sending } = state;
  // Shows only while applied is false. It is the one text here that depends on which of the two
  // sent stages is current.
  const whileWaiting = stage === 'sent' ? t.labelFixSent : t.shelfLabelSentBody;

  return (
    <FormPage>
      <Subject food={shelfFood} />
      <Title role="heading">{applied ? t.shelfLabelAppliedTitle : t.labelFixSentTitle}</Title>
      <Body>{applied ? t.shelfLabelAppliedBody : whileWaiting}</Body>
      <Choices>
        {sentFood || shelfFood ? <Button label={t.labelLogWithThese} loading={sending} onPress={logSent} /> : null}
        <Button label={t.done} variant="ghost" onPress={goBack} />
      </Choices>
    </FormPage>
  );
}
