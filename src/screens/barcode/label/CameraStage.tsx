/*
 * Connects the label flow's state to the camera: photos go into the flow, and the way out depends
 * on how the camera ends. Done starts the reading, while closing and a camera fault fire the same
 * event, with null or with the message to show.
 */
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import { type LabelState, MOST_PHOTOS } from '@/lib/barcode/label/flow/machine';
import { isForShelf } from '@/lib/barcode/label/flow/purpose';
import { LabelCamera } from '../LabelCamera';
import type { StageProps } from './useLabelFlow';

/**
 * Asks for the side of the pack that comes next. A shelf product that came without a front is
 * asked for the front first and then the table; other products start with the table and then the
 * front. With `cameWithFront`, both steps ask for the table. From two photos on, the hint is the
 * general one.
 */
function hintOf({ purpose, cameWithFront, photos }: LabelState, t: StringTable): string {
  const forShelf = isForShelf(purpose);
  if (photos.length === 0) return forShelf && !cameWithFront ? t.shelfCameraFront : t.labelCameraTable;
  if (photos.length === 1) return forShelf || cameWithFront ? t.labelCameraTable : t.labelCameraFront;
  return t.labelCameraMore;
}

export function CameraStage({ flow: { state, fire, addAssets, read } }: StageProps) {
  return (
    <LabelCamera
      count={state.photos.length}
      max={MOST_PHOTOS}
      busy={state.preparingPhotos}
      hint={hintOf(state, useT())}
      onShot={(photo) => addAssets([photo])}
      onDone={read}
      onClose={() => fire('closeCamera', null)}
      onUnavailable={(message) => fire('closeCamera', message)}
    />
  );
}
