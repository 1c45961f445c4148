/*
 * Joins the product lists of all the tables into one flat list.
 */
import type { Product } from '../range';
import { BREAKFAST } from './breakfast';
import { CUPBOARD } from './cupboard';
import { DAIRY } from './dairy';
import { DRINKS } from './drinks';
import { GRAINS } from './grains';
import { BABY, CARE, CLEANING, PETS } from './nonFood';
import { PRODUCE } from './produce';
import { PROTEIN } from './protein';
import { SNACKS } from './snacks';

/**
 * The products keep the order of these spreads, with the four non-food lists last.
 */
export const PRODUCTS: readonly Product[] = [...DAIRY, ...PROTEIN, ...PRODUCE, ...BREAKFAST, ...GRAINS, ...SNACKS, ...DRINKS, ...CUPBOARD, ...CLEANING, ...CARE, ...BABY, ...PETS];
