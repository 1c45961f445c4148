import { isRecord } from '@/lib/values/json';
import { isOneOf } from '@/lib/values/lists';
import { clamp, isFiniteNumber } from '@/lib/values/numbers';

/** How much meat a household eats. */
export const DIETS = ['none', 'little', 'usual', 'lots'] as const;

export type Diet = (typeof DIETS)[number];

export interface Household {
  adults: number;
  children: number;
  babies: number;
  diet: Diet;
  /** It shops for a week or for a month. */
  days: 7 | 30;
  /** Buys household goods. */
  house: boolean;
  /** Buys formula milk. */
  formula: boolean;
  /** Buys nothing of a chain's own label. */
  brands: boolean;
  lactoseFree: boolean;
  glutenFree: boolean;
  /** Buys bottled water. */
  water: boolean;
  /** Buys personal care products. */
  care: boolean;
  cats: number;
  dogs: number;
}

export const COUNT_RANGES = {
  adults: { min: 1, max: 6 },
  children: { min: 0, max: 6 },
  babies: { min: 0, max: 3 },
  cats: { min: 0, max: 4 },
  dogs: { min: 0, max: 4 },
};

export type Count = keyof typeof COUNT_RANGES;
export type Option = Exclude<keyof Household, Count | 'diet' | 'days'>;

/** Stands in until the user chooses a household, and gives every field its default. */
export const FAMILY_OF_FOUR: Household = {
  adults: 2,
  children: 2,
  babies: 0,
  diet: 'usual',
  days: 7,
  house: true,
  formula: false,
  brands: false,
  lactoseFree: false,
  glutenFree: false,
  water: false,
  care: false,
  cats: 0,
  dogs: 0,
};

/** Any object gives a whole household; anything else means that none was chosen. */
export function parseHousehold(value: unknown): Household | null {
  if (typeof value !== 'object' || value === null) return null;
  const stored = isRecord(value) ? value : {};
  return {
    adults: countOf(stored, 'adults'),
    children: countOf(stored, 'children'),
    babies: countOf(stored, 'babies'),
    diet: isOneOf(DIETS, stored.diet) ? stored.diet : FAMILY_OF_FOUR.diet,
    days: stored.days === 30 ? 30 : 7,
    house: optionOf(stored, 'house'),
    formula: optionOf(stored, 'formula'),
    brands: optionOf(stored, 'brands'),
    lactoseFree: optionOf(stored, 'lactoseFree'),
    glutenFree: optionOf(stored, 'glutenFree'),
    water: optionOf(stored, 'water'),
    care: optionOf(stored, 'care'),
    cats: countOf(stored, 'cats'),
    dogs: countOf(stored, 'dogs'),
  };
}

function countOf(stored: Record<string, unknown>, name: Count): number {
  const value = stored[name];
  const { min, max } = COUNT_RANGES[name];
  return isFiniteNumber(value) ? clamp(Math.round(value), min, max) : FAMILY_OF_FOUR[name];
}

function optionOf(stored: Record<string, unknown>, name: Option): boolean {
  const value = stored[name];
  return typeof value === 'boolean' ? value : FAMILY_OF_FOUR[name];
}
