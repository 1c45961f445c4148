import type { PictureKind } from './kinds/pictureKind';
import type { Micros } from './micros';

/** Where the values come from. "off" is the open food database; "user" values are never replaced by the catalog's. */
export const FOOD_SOURCES = ['greek_catalog', 'off', 'ciqual', 'usda', 'user'] as const;
export type FoodSource = (typeof FOOD_SOURCES)[number];

export const FOOD_DATA_TYPES = ['dish', 'ingredient', 'branded'] as const;
export type FoodDataType = (typeof FOOD_DATA_TYPES)[number];

export type NonFoodSection = 'care' | 'cleaning' | 'baby' | 'pets';

export interface NonFood {
  section: NonFoodSection;
  shelf: string;
  shelfEn?: string;
}

export interface Food {
  /** Made from a slug, so that stored diaries find the same food in every build. */
  id: string;
  source: FoodSource;
  /** Unique across all origins; its prefix ("sm:", "pk:", "off:" …) tells the origin. */
  externalId: string;
  nameEn: string;
  nameEl: string | null;
  /** Further search words, in lower case. */
  aliases: string[];
  cuisineTags: string[];
  kcal100g: number;
  protein100g: number;
  carb100g: number;
  fat100g: number;
  /** The serving offered first. */
  typicalPlatedGrams: number | null;
  dataType: FoodDataType;
  micros: Micros;
  kind?: PictureKind;
  drink?: boolean;
  /** NOVA processing level, 1 to 4. */
  nova?: number;
  /** The quality group. A shelf row may name one that this build doesn't know. */
  group?: string;
  /** Share of vegetables in a dish, 0 to 1. */
  vegShare?: number;
  /** The whole pack of a shelf product. */
  packGrams?: number;
  /** How many chains list a shelf product. */
  chains?: number;
  /** A product of the sample shelf, which is made up. */
  sample?: boolean;
  nonFood?: NonFood;
}
