/*
 * Turns the state of a label look-up into notes and links above the nutrition table. The
 * conditions are independent, so several can show at once: a result from the web gives both a link
 * to its source and a retry. Foods with estimated values are kept apart and get the typical-values
 * note in place of the failure and thank-you notes.
 */
import { useT } from '@/i18n/useT';
import type { LabelLookup } from '@/lib/barcode/label/useLabelLookup';
import { hasEstimatedValues } from '@/lib/catalog/foodMarks';
import { barcodeOf } from '@/lib/catalog/packs/foodPrices';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { hostOf } from '@/lib/values/text/webAddress';
import { openOutside } from '@/platform/links/openOutside';
import { Note, NoteLink } from '../Note';
import { ShelfTableLink } from './ShelfTableLink';

/** Where the table's values come from, and how to get better ones. */
export function LabelNotes({ food, label, code, lookAgain }: LabelLookup) {
  const t = useT();
  const typical = hasEstimatedValues(food);
  const fromWeb = label.status === 'found' && label.web;
  // Either false or the address, so a web result without a source shows no link but can still be
  // retried.
  const sourceUrl = fromWeb && label.sourceUrl;
  // Typical values have a note of their own, and nobody asked for their look-up.
  const failed = label.status === 'failed' && !typical;
  // A food with a barcode that isn't a shelf product keeps its retry link whatever the look-up's
  // status.
  const isPack = !isPkFood(food) && barcodeOf(food) !== null;

  return (
    <>
      {label.status === 'same' ? <Note role="status">{t.labelNoBetter}</Note> : null}
      {failed ? <Note role="status">{t.labelLookFailed}</Note> : null}
      {sourceUrl ? (
        <NoteLink role="link" label={t.labelFrom(hostOf(sourceUrl))} onPress={() => openOutside(sourceUrl)} />
      ) : null}
      {fromWeb || isPack || failed ? <NoteLink label={t.labelRetry} onPress={lookAgain} /> : null}
      {label.status === 'queued' && !typical ? <Note>{t.labelThanks}</Note> : null}
      {typical ? <Note>{label.status === 'none' ? t.typicalValuesNotFound : t.typicalValuesNote}</Note> : null}
      {typical && isPkFood(food) ? <ShelfTableLink target={food.externalId} code={code} /> : null}
    </>
  );
}
