import { useT } from '@/i18n/useT';
import { PERIOD_KEYS, type PeriodKey, type PeriodRange, periodFor } from '@/lib/admin/periods';
import { Segmented } from './Segmented';

interface PeriodPickerProps {
  value: PeriodKey;
  period: PeriodRange;
  onChange: (key: PeriodKey, range: PeriodRange) => void;
}

export function PeriodPicker({ value, period, onChange }: PeriodPickerProps) {
  const t = useT();
  return (
    <Segmented
      small
      options={PERIOD_KEYS.map((key) => ({ key, label: t.admPeriods[key] }))}
      value={value}
      onChange={(key) => onChange(key, key === 'custom' ? period : periodFor(key))}
    />
  );
}
