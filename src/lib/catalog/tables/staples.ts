/*
 * Turns each whole food into a catalog food through seed, then replaces the ids and the
 * micronutrients looked up by slug with prefixed ids and the row's own fibre and sugars.
 */
import { idFromSlug } from '@/lib/ids/idFromSlug';
import type { Food } from '../food';
import { compactMicros } from '../micros';
import { seed } from './seed';
import { WHOLEFOODS, type Wholefood } from './wholefoods';

/**
 * seed copies named fields only, so whatever else the row carries, such as a picture kind, is
 * dropped.
 */
function stapleFood({ protein, carb, fat, fiber, sugars, ...row }: Wholefood): Food {
  return {
    ...seed({ tags: ['global', 'ingredient'], dataType: 'ingredient' }, { ...row, p: protein, c: carb, f: fat }),
    id: idFromSlug(`staple-${row.slug}`),
    externalId: `staple:${row.slug}`,
    micros: compactMicros({ fiberG: fiber, sugarsG: sugars }),
  };
}

export const STAPLE_FOODS: readonly Food[] = WHOLEFOODS.map(stapleFood);
