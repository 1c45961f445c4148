import { withFirstServing } from '../firstServing';
import type { Food } from '../food';
import { withPlausibleEnergy } from './energy';
import { withSingleServingNames } from './singleServing';

/** Turns a food as a shop or a table lists it into one that can be logged: one unit, its energy, a likely serving. */
export function prepareCatalogFood(food: Food): Food {
  return withFirstServing(withPlausibleEnergy(withSingleServingNames(food)));
}
