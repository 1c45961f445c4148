/*
 * Collects the photos of a label and shows them while they are being read. One component serves
 * both stages: the subject, lead text, notices and photos stay in place, and the lower part
 * switches from buttons to a progress note. The buttons either add photos, start the reading or go
 * over to typing, all through the flow.
 */
import { useT } from '@/i18n/useT';
import { MOST_PHOTOS } from '@/lib/barcode/label/flow/machine';
import { isForShelf } from '@/lib/barcode/label/flow/purpose';
import { Button } from '@/ui/controls/Button';
import { Banner } from '@/ui/notices/Banner';
import { FormPage } from '@/ui/page/FormPage';
import { Body } from '@/ui/text/Body';
import { Muted } from '@/ui/text/Muted';
import { Choices } from '../Choices';
import { ReadingNote } from '../ReadingNote';
import { PhotoRow } from './PhotoRow';
import { Subject } from './Subject';
import type { StageProps } from './useLabelFlow';

export function PhotosStage({ flow }: StageProps) {
  const t = useT();
  const { purpose, stage, shelfFood, cameWithFront, photos, readNote, error } = flow.state;
  // Reading closes both ways to change the photos: the thumbnails lose their remove action and the
  // buttons are not rendered.
  const isReading = stage === 'reading';
  // Counts just for a shelf purpose; others get labelPhotosBody whatever cameWithFront says.
  const shelfLead = cameWithFront ? t.shelfPhotosBodyTable : t.shelfPhotosBody;

  return (
    <FormPage>
      <Subject food={shelfFood} code={purpose.code} />
      <Body>{isForShelf(purpose) ? shelfLead : t.labelPhotosBody}</Body>
      {readNote ? <Banner tone="warning">{readNote}</Banner> : null}
      {error ? <Banner tone="danger">{error}</Banner> : null}
      {photos.length > 0 ? (
        <Choices>
          <PhotoRow photos={photos} onRemove={isReading ? undefined : (key) => flow.fire('removePhoto', key)} />
          <Muted>{t.labelPhotoCount(photos.length, MOST_PHOTOS)}</Muted>
        </Choices>
      ) : null}
      {isReading ? <ReadingNote label={t.labelReading} /> : <PhotoButtons flow={flow} />}
    </FormPage>
  );
}

/**
 * What is offered depends on the count. With no photo, taking one is the primary button and
 * reading is absent. From the first photo on, taking another turns secondary and reading appears.
 * At MOST_PHOTOS both ways to add disappear. While photos are being prepared, the library and
 * reading are blocked, but typing stays open.
 */
function PhotoButtons({ flow: { state, fire, pickFromLibrary, read } }: StageProps) {
  const t = useT();
  const { photos, preparingPhotos } = state;
  return (
    <Choices>
      {photos.length < MOST_PHOTOS ? (
        <>
          <Button
            label={t.labelTakePhoto}
            icon="camera"
            variant={photos.length === 0 ? 'primary' : 'secondary'}
            loading={preparingPhotos}
            onPress={() => fire('openCamera')}
          />
          <Button
            label={t.labelFromLibrary}
            icon="images-outline"
            variant="secondary"
            disabled={preparingPhotos}
            onPress={pickFromLibrary}
          />
        </>
      ) : null}
      {photos.length > 0 ? <Button label={t.labelRead} disabled={preparingPhotos} onPress={read} /> : null}
      <Button label={t.labelTypeInstead} variant="ghost" onPress={() => fire('typeInstead')} />
    </Choices>
  );
}
