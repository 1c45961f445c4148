/*
 * Reserves no width for scroll bars and gives scrollers no gutters.
 */
import type { ScrollBars } from './scrollBars.port';

export const scrollBars: ScrollBars = { allowance: () => 0 };
