import type { ComponentType } from 'react';
import type { TextKey } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { errandOf, type LabelErrand } from '@/lib/barcode/label/flow/errand';
import { isCleanReading } from '@/lib/barcode/label/flow/formView';
import type { LabelStage } from '@/lib/barcode/label/flow/machine';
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

const TITLES = {
  new: 'labelTitleNew',
  edit: 'labelTitleEdit',
  shelf: 'labelTitleShelf',
  shelfFix: 'labelTitleEdit',
} satisfies Record<LabelErrand['mode'], TextKey>;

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
  const errand = errandOf({
    target: useParam('target'),
    code: useParam('code'),
    id: useParam('id'),
    meal: useParam('meal'),
    fix: useParam('fix'),
    link: useParam('link'),
  });
  // Nothing of one product's label may be sent for another.
  return <Errand key={JSON.stringify(errand)} errand={errand} />;
}

interface ErrandProps {
  errand: LabelErrand;
}

function Errand({ errand }: ErrandProps) {
  const t = useT();
  const flow = useLabelFlow(errand);
  const Stage = STAGES[flow.state.stage];
  return (
    <>
      <StageHeader title={t[TITLES[errand.mode]]} hidden={flow.state.stage === 'camera'} />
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

function FormStage({ flow }: StageProps) {
  return isCleanReading(flow.state) ? <Confirmation flow={flow} /> : <FullForm flow={flow} />;
}
