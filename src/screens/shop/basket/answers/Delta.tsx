/*
 * Writes a price difference with its sign and colour, negative meaning cheaper.
 */
import { useUiLocale } from '@/i18n/useT';
import { euros } from '@/lib/prices/format';
import { Text } from '@/ui/text/Text';
import { sans } from '@/ui/theme/tokens';
import { shared } from '../basketStyles';

interface DeltaProps {
  amount: number;
}

export function Delta({ amount }: DeltaProps) {
  // The sign is written separately below, so the amount is formatted without its own: −1.5 becomes
  // a minus followed by the formatted 1.5.
  const size = euros(useUiLocale()).format(Math.abs(amount));
  const saves = amount < 0;
  return (
    <Text style={[sans(13, 'bold'), saves ? shared.accent : shared.warning]}>{`${saves ? '−' : '+'}${size}`}</Text>
  );
}
