/*
 * Folds the products that stay the same in an alternative basket behind one sentence that sums up
 * their price difference. Opening it shows the old price, the new price and the difference for
 * each.
 */
import { View } from 'react-native';
import type { DiffLine } from '@/lib/prices/compare/alternativeDiff';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { Text } from '@/ui/text/Text';
import { sans } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';
import { Disclosure } from '../Disclosure';
import { Delta } from './Delta';

interface SameProductsProps {
  lines: DiffLine[];
  /** The sum of the lines' deltas. */
  total: number;
  chain: string;
  shelf: Shelf;
}

export function SameProducts({ lines, total, chain, shelf }: SameProductsProps) {
  const { t, money, linePrice, productName } = useWording(shelf);
  if (lines.length === 0) return null;

  // The wording carries the direction, so the amount goes in without a sign: a total of −1.20
  // picks the cheaper text and passes 1.20.
  const differs = total < 0 ? t.compareSameCheaper : t.compareSameDearer;
  // Zero means equal in sum, not line by line: deltas of +0.30 and −0.30 give this label, and both
  // rows still show their Delta.
  const label =
    total === 0 ? t.compareSameEqual(lines.length, chain) : differs(lines.length, money(Math.abs(total)), chain);
  return (
    <Disclosure label={label}>
      {lines.map(({ id, before, after, delta }) => (
        <View key={id} style={shared.row}>
          <Text numberOfLines={2} style={[sans(14), shared.fill]}>
            {productName(id)}
          </Text>
          <Text style={shared.detail}>{`${linePrice(1, before)} → ${money(after)}`}</Text>
          {delta ? <Delta amount={delta} /> : null}
        </View>
      ))}
    </Disclosure>
  );
}
