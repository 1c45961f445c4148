import type { QualityBand } from '@/lib/catalog/quality/records';
import { colors } from '../theme/tokens';

export const BAND_COLORS: Record<QualityBand, { ground: string; text: string }> = {
  great: { ground: colors.sage, text: colors.oliveDark },
  good: { ground: colors.oliveSoft, text: colors.olive },
  ok: { ground: colors.goldSoft, text: colors.gold },
  treat: { ground: colors.claySoft, text: colors.clayDeep },
};
