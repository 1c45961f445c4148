import type { StringTable } from '@/i18n/strings';
import type { QualityBand } from '@/lib/catalog/quality/records';

/** The "ok" band has a name that suits only a food ("sometimes"), so a day gets another. */
export function bandName(t: StringTable, band: QualityBand, day = false): string {
  return day && band === 'ok' ? t.dayBandOk : t.qualityBand[band];
}
