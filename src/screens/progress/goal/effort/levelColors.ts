/*
 * Gives each effort level an ink and a soft colour. Some neighbouring levels share a pair, so
 * colour alone can't tell them apart and the level's name must stand beside it.
 */
import type { EffortLevel } from '@/lib/body/effort/effort';
import { colors } from '@/ui/theme/tokens';

export const LEVEL_COLORS: Record<EffortLevel, { ink: string; soft: string }> = {
  gentle: { ink: colors.olive, soft: colors.oliveSoft },
  steady: { ink: colors.olive, soft: colors.oliveSoft },
  demanding: { ink: colors.gold, soft: colors.goldSoft },
  veryHard: { ink: colors.warning, soft: colors.warningSoft },
  unrealistic: { ink: colors.clay, soft: colors.claySoft },
  unhealthy: { ink: colors.clay, soft: colors.claySoft },
};
