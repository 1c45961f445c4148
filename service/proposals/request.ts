import * as v from 'valibot';
import { LABEL_UNITS, LONGEST_TEXT } from '@/lib/barcode/label/form';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import { Barcode, Jpeg, textUpTo } from '../http/fields';
import { MOST_LABEL_PHOTOS } from '../labels/nutritionLabel';
import { oneLine } from '../outside/foreignValues';

/** A form that was filled from a food may hold more than can be typed, so a long text is cut and not refused. */
function line(maxLength: number) {
  return v.pipe(
    v.nullish(v.string(), ''),
    v.transform((text) => oneLine(text, maxLength)),
  );
}

const Figure = v.nullish(textUpTo(32), '');

const Form = v.object({
  name: line(LONGEST_TEXT.name),
  nameEn: line(LONGEST_TEXT.name),
  brand: line(LONGEST_TEXT.brand),
  quantity: Figure,
  unit: v.picklist(LABEL_UNITS),
  kcal: Figure,
  fat: Figure,
  satFat: Figure,
  carbs: Figure,
  sugars: Figure,
  fibre: Figure,
  protein: Figure,
  salt: Figure,
  ingredients: line(LONGEST_TEXT.ingredients),
});

export const ExternalId = v.pipe(textUpTo(200), v.nonEmpty());
const Token = v.nullish(textUpTo(100), null);
const photos = v.pipe(v.array(Jpeg), v.maxLength(MOST_LABEL_PHOTOS));

const LinkRequest = v.object({
  kind: v.literal('link'),
  code: Barcode,
  target: v.nullable(ExternalId),
  name: line(LONGEST_TEXT.name),
  photos,
  pack: Token,
});

// The app also says which barcode was seen in the photos. That is taken from the service's own record of the reading.
const LabelRequest = v.object({ kind: v.literal('label'), code: Barcode, label: Form, photos, reading: Token });

const ShelfRequest = v.object({
  ...LabelRequest.entries,
  kind: v.literal('shelf'),
  target: v.pipe(ExternalId, v.startsWith(PK_PREFIX)),
  code: v.nullable(Barcode),
});

export const ProposalRequest = v.variant('kind', [LinkRequest, LabelRequest, ShelfRequest]);

export type LinkRequest = v.InferOutput<typeof LinkRequest>;
export type LabelRequest = v.InferOutput<typeof LabelRequest>;
export type ShelfRequest = v.InferOutput<typeof ShelfRequest>;
export type ProposalRequest = v.InferOutput<typeof ProposalRequest>;
