/*
 * Joins a food's names, and its cuisine tags, into one text.
 */
import type { Food } from '../food';

export function namesText(food: Food): string {
  return `${food.nameEn} ${food.nameEl ?? ''}`;
}

export function namesAndTagsText(food: Food): string {
  return [namesText(food), ...food.cuisineTags].join(' ');
}
