/*
 * Turns a failed lookup into a warning banner, with a second line about teaching the code when the
 * caller offers that.
 */
import type { StringTable } from '@/i18n/strings';
import { useT } from '@/i18n/useT';
import type { BarcodeMiss } from '@/lib/barcode/lookup/lookupBarcode';
import { Banner } from '@/ui/notices/Banner';

function missText(miss: BarcodeMiss, t: StringTable): string {
  if (miss.status === 'unknown') return t.scanUnknown(miss.code);
  // Any status other than the two tested reads as unreachable, including one added to
  // `BarcodeMiss` later.
  return miss.status === 'unreadable' ? t.scanUnreadable : t.scanUnreachable;
}

interface MissNoticeProps {
  miss: BarcodeMiss;
  teachable: boolean;
}

export function MissNotice({ miss, teachable }: MissNoticeProps) {
  const t = useT();
  const text = missText(miss, t);
  return (
    <Banner tone="warning" testID="scan-miss">
      {teachable ? `${text}\n${t.scanTeachHint}` : text}
    </Banner>
  );
}
