import * as v from 'valibot';
import type { UiLocale } from '@/i18n/locale';
import type { Food } from '@/lib/catalog/food';
import { PK_PREFIX } from '@/lib/catalog/shelf/pkId';
import { getRepository } from '@/lib/diary/store/openRepository';
import { track } from '@/lib/usage/track';
import { PackReadingSchema } from '../../label/parseReadings';
import type { PackReading, PackSuggestion } from '../../label/readings';
import { foodAt } from '../../lookup/foodAt';
import { postOrThrow } from '../request';
import { usePackShot } from '../usePackShot';

export interface PackChoice {
  food: Food;
  sameSize: boolean;
}

interface PackMatches {
  choices: PackChoice[];
  /** The service's words for why it read nothing. */
  problem: string | null;
}

async function readPackPhoto(photo: string, code: string, lang: UiLocale): Promise<PackReading> {
  const reply = await postOrThrow('pack', '/api/labels/pack', { photos: [photo], code, lang });
  return v.parse(PackReadingSchema, await reply.json());
}

async function choicesOf(suggestions: readonly PackSuggestion[]): Promise<PackChoice[]> {
  const choices = suggestions.map(async ({ id, sameSize }) => {
    // Without the shelf, the user can still photograph the label.
    const food = await foodAt(PK_PREFIX + id, getRepository()).catch(() => undefined);
    return food ? [{ food, sameSize }] : [];
  });
  return (await Promise.all(choices)).flat();
}

/** The shelf products that a photo of a pack's front may show. The photo is kept for what is proposed next. */
export async function matchPackPhoto(photo: string, code: string, lang: UiLocale): Promise<PackMatches> {
  const { keep } = usePackShot.getState();
  // It is evidence even if the reading fails.
  keep({ code, data: photo, token: null });
  const { token = null, problem = null, readable, suggestions } = await readPackPhoto(photo, code, lang);
  keep({ code, data: photo, token });
  const choices = await choicesOf(suggestions);
  track('pack_read', { code, readable, suggestions: choices.length });
  return { choices, problem };
}
