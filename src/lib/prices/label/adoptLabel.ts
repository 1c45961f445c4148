import type { QueryClient } from '@tanstack/react-query';
import type { Food } from '@/lib/catalog/food';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { rememberShelfLabel } from '../shelf/useShelf';
import { rememberRealLabel, withRealLabel } from './realLabel';

/** Gives a shelf product its real label in the food catalog and on the shelf, and answers the labelled food. */
export function adoptLabel(queryClient: QueryClient, rowId: string, food: Food, table: LabelTable): Food {
  const labelled = withRealLabel(food, table);
  rememberRealLabel(labelled);
  rememberShelfLabel(queryClient, rowId, table);
  return labelled;
}
