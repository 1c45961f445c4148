import type { Food } from '../../food';
import { CUPBOARD } from './cupboard';
import { DAIRY_AND_EGGS } from './dairy';
import { DISHES } from './dishes';
import { DRINKS } from './drinks';
import { GRAINS } from './grains';
import { MEAT_AND_FISH } from './meat';
import { PRODUCE } from './produce';
import { SWEETS_AND_SNACKS } from './sweets';

/** Unbranded foods and drinks, each as it is eaten: rice is cooked, and tuna drained. */
export const EVERYDAY_FOODS: readonly Food[] = [...DRINKS, ...DAIRY_AND_EGGS, ...PRODUCE, ...GRAINS, ...MEAT_AND_FISH, ...DISHES, ...SWEETS_AND_SNACKS, ...CUPBOARD];
