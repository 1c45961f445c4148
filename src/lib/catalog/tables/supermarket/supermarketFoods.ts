import type { Food } from '../../food';
import { SUPERMARKET_AB } from './ab';
import { SUPERMARKET_AISLE } from './aisle';
import { SUPERMARKET_CORE } from './core';
import { SUPERMARKET_MORE } from './more';
import { sameAsGreek } from './row';
import { SUPERMARKET_SKL } from './sklavenitis';
import { SUPERMARKET_VIOLANTA } from './violanta';

const CHEESES = ['graviera', 'manouri', 'anthotyro'].map(sameAsGreek);

/** The Violanta foods share their ids with AB's listings of them, and come last so as to win where foods are merged. */
export const SUPERMARKET_FOODS: readonly Food[] = [...SUPERMARKET_CORE, ...SUPERMARKET_MORE, ...CHEESES, ...SUPERMARKET_AISLE, ...SUPERMARKET_AB, ...SUPERMARKET_SKL, ...SUPERMARKET_VIOLANTA];
