/*
 * Shows the stages of finding a product by a photo of its pack: camera, start page, reading,
 * suggestions, and an offer to photograph the table. All state and actions come from usePack, and
 * the screen only maps the current stage to its parts. The camera replaces the whole page, while
 * the other stages share one form page whose barcode line stays put.
 */
import { useT } from '@/i18n/useT';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import { useParam } from '@/shell/navigation/useParam';
import { Button } from '@/ui/controls/Button';
import { Thumbnail } from '@/ui/figures/Thumbnail';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { StageHeader } from '@/ui/page/StageHeader';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { Choices } from '../Choices';
import { LabelCamera } from '../LabelCamera';
import { ReadingNote } from '../ReadingNote';
import { Suggestions } from './Suggestions';
import { TableOffer } from './TableOffer';
import { type Pack, usePack } from './usePack';

/** Finds the product of an unknown barcode on the shelf, from a photo of its pack. */
export function PackScreen() {
  const t = useT();
  // Normalized once, so that the line on the page, the matching and the table offer all use the
  // same form of the code.
  const code = normalizeBarcode(useParam('code'));
  const pack = usePack(code);
  const { stage } = pack;

  // Closing the camera leads to the start page with no warning, whereas an unavailable camera
  // passes its message to start, which shows it as one. The 'in' checks narrow the union: photo
  // exists just on reading and pick, where reading may still hold null, and warning just on start
  // and pick.
  return (
    <>
      <StageHeader title={stage.name === 'offer' ? t.labelTitleShelf : t.packTitle} hidden={stage.name === 'camera'} />
      {stage.name === 'camera' ? (
        <LabelCamera
          count={0}
          max={1}
          hint={t.packCameraHint}
          onShot={pack.read}
          onClose={() => pack.start(null)}
          onUnavailable={pack.start}
        />
      ) : (
        <FormPage>
          {code ? <Muted>{t.labelBarcode(code)}</Muted> : null}
          {'photo' in stage && stage.photo ? <Thumbnail uri={stage.photo} /> : null}
          {'warning' in stage && stage.warning ? <Banner tone="warning">{stage.warning}</Banner> : null}
          {stage.name === 'start' ? <Start pack={pack} /> : null}
          {stage.name === 'reading' ? <ReadingNote label={t.packReading} /> : null}
          {stage.name === 'pick' ? <Suggestions choices={stage.choices} pack={pack} /> : null}
          {stage.name === 'offer' ? <TableOffer code={code} food={stage.food} mealId={stage.mealId} /> : null}
        </FormPage>
      )}
    </>
  );
}

interface StartProps {
  pack: Pack;
}

/**
 * Reached when the camera is closed or unavailable, and after a failed reading. It offers every
 * way on, including two that need no photo of the pack: the label page and the search list.
 */
function Start({ pack }: StartProps) {
  const t = useT();
  return (
    <>
      <Body>{t.packStart}</Body>
      <Choices>
        <Button label={t.labelTakePhoto} icon="camera" onPress={pack.openCamera} />
        <Button label={t.labelFromLibrary} icon="images-outline" variant="secondary" onPress={pack.pickFromLibrary} />
        <Button label={t.packToLabel} variant="ghost" onPress={pack.toLabel} />
        <Button label={t.scanPickProduct} variant="ghost" onPress={pack.toList} />
      </Choices>
    </>
  );
}
