import type { StringTable } from '@/i18n/strings';
import type { QualityBand } from '@/lib/catalog/quality/records';

/** A food can be one for "sometimes", a day cannot. */
export function bandName(t: StringTable, band: QualityBand, day = false): string {
  return day && band === 'ok' ? t.dayBandOk : t.qualityBand[band];
}
