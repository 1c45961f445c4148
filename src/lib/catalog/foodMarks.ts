import type { Food } from './food';

export function isCrepeTopping({ cuisineTags }: Food): boolean {
  return cuisineTags.includes('crepe-filling');
}
