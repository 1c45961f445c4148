import { foldMarks } from '@/lib/values/text/foldMarks';
import type { FoodPart } from '../tables/parts';

/** The last word tells what a food is: "Whole milk" is milk, "Milk chocolate" is not. */
export function namesExtra(part: FoodPart, name: string | null): boolean {
  const lastWord = foldMarks(name).trim().split(/\s+/).at(-1);
  return lastWord === foldMarks(part.nameEn) || lastWord === foldMarks(part.nameEl);
}
