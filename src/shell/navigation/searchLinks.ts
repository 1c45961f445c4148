import type { Href } from 'expo-router';
import { mealPickKey } from '@/state/foodPick';

/** The food search, handing the chosen food back to a meal. */
export function searchForMeal(mealId: string, title: string): Href {
  return { pathname: '/add-food', params: { key: mealPickKey(mealId), mealId, title } };
}

/** The food search, asking which product an unknown barcode belongs to. */
export function searchForBarcode(code: string): Href {
  return { pathname: '/add-food', params: { key: 'scan', teach: code } };
}
