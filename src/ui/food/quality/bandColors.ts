import type { QualityBand } from '@/lib/catalog/quality/records';
import { LIGHT } from '../../theme/palettes';
import { colors } from '../../theme/tokens';

/** `fill` carries white text, for which the dark palette's gold and mid olive are too pale. */
export const BAND_COLORS: Record<QualityBand, { ground: string; text: string; fill: string }> = {
  great: { ground: colors.sage, text: colors.oliveDark, fill: colors.oliveFill },
  good: { ground: colors.oliveSoft, text: colors.olive, fill: LIGHT.oliveMid },
  ok: { ground: colors.goldSoft, text: colors.gold, fill: LIGHT.gold },
  treat: { ground: colors.claySoft, text: colors.clayDeep, fill: colors.clayFill },
};
