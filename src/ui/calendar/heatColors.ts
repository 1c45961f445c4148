/*
 * Pairs each heat level's fill with an ink to draw on it; levels 4 and 5 switch to the second ink,
 * and level 0 lets the ground show through.
 */
import type { HeatLevel } from '@/lib/diary/summary';
import { colors } from '../theme/tokens';

export const HEAT_COLORS: Record<HeatLevel, { fill: string; ink: string }> = {
  0: { fill: 'transparent', ink: colors.ink },
  1: { fill: colors.heat1, ink: colors.ink },
  2: { fill: colors.heat2, ink: colors.ink },
  3: { fill: colors.heat3, ink: colors.ink },
  4: { fill: colors.heat4, ink: colors.heatInk },
  5: { fill: colors.heat5, ink: colors.heatInk },
};
