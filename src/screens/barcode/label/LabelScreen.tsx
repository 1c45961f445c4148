/*
 * Turns the route's parameters into a purpose and shows the stage that the label flow is in. The
 * purpose picks the title, and the flow's state picks the component from a table. Stages get the
 * same flow object, through which they read state and fire changes, so moving on is a matter of
 * state and not of navigation.
 */
import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { isCleanReading } from '@/lib/barcode/label/flow/formView';
import type { LabelStage } from '@/lib/barcode/label/flow/machine';
import { type LabelPurpose, purposeOf } from '@/lib/barcode/label/flow/purpose';
import { useParam } from '@/shell/navigation/useParam';
import { Loading } from '@/ui/notices/Loading';
import { Skeleton } from '@/ui/notices/Skeleton';
import { FormPage } from '@/ui/page/FormPage';
import { StageHeader } from '@/ui/page/StageHeader';
import { CameraStage } from './CameraStage';
import { Confirmation } from './Confirmation';
import { FullForm } from './FullForm';
import { PhotosStage } from './PhotosStage';
import { SentStage } from './SentStage';
import { type StageProps, useLabelFlow } from './useLabelFlow';

/**
 * The satisfies check fails to compile when a mode lacks a title, yet keeps the exact keys for
 * indexing t.
 */
const TITLES = {
  new: 'labelTitleNew',
  edit: 'labelTitleEdit',
  shelf: 'labelTitleShelf',
  shelfFix: 'labelTitleEdit',
} satisfies Record<LabelPurpose['mode'], TextKey>;

/**
 * A new stage does not compile until it has a component here. Where two stages share one, as
 * photos and reading do, React keeps it mounted between them, and it has to tell them apart by the
 * stage.
 */
const STAGES: Record<LabelStage, ComponentType<StageProps>> = {
  loading: LoadingStage,
  camera: CameraStage,
  photos: PhotosStage,
  reading: PhotosStage,
  form: FormStage,
  sent: SentStage,
  shelfSent: SentStage,
};

/** From photos of a pack's nutrition table, or its typed numbers, to a proposal. */
export function LabelScreen() {
  const purpose = purposeOf({
    target: useParam('target'),
    code: useParam('code'),
    id: useParam('id'),
    meal: useParam('meal'),
    fix: useParam('fix'),
    link: useParam('link'),
  });
  // Nothing of one product's label may be sent for another.
  return <Purpose key={JSON.stringify(purpose)} purpose={purpose} />;
}

interface PurposeProps {
  purpose: LabelPurpose;
}

/**
 * Needs a fresh mount for another purpose: the title would follow a changed prop, but the flow
 * would not.
 */
function Purpose({ purpose }: PurposeProps) {
  const t = useT();
  const flow = useLabelFlow(purpose);
  const Stage = STAGES[flow.state.stage];
  return (
    <>
      <StageHeader title={t[TITLES[purpose.mode]]} hidden={flow.state.stage === 'camera'} />
      <Stage flow={flow} />
    </>
  );
}

function LoadingStage() {
  return (
    <FormPage>
      <Loading>
        <Skeleton height={60} />
      </Loading>
      <Skeleton height={300} />
    </FormPage>
  );
}

/**
 * Decided on each render, so a state that stops counting as a clean reading moves to the full form
 * without a change of stage.
 */
function FormStage({ flow }: StageProps) {
  return isCleanReading(flow.state) ? <Confirmation flow={flow} /> : <FullForm flow={flow} />;
}
