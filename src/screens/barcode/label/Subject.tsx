/*
 * Heads a label page with the name of the food, its barcode, or both.
 */
import { View } from 'react-native';
import { useT } from '@/i18n/useT';
import { packName } from '@/lib/barcode/packName';
import type { Food } from '@/lib/catalog/food';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';

interface SubjectProps {
  food: Food | null;
  code?: string | null;
}

/** Which product the label is for, as far as that is known. */
export function Subject({ food, code }: SubjectProps) {
  const t = useT();
  // With neither known, nothing is rendered. A caller that leaves code out, as the sent stage
  // does, shows a food's name without a barcode line.
  if (!food && !code) return null;
  return (
    <View>
      {food ? <Headline>{packName(food)}</Headline> : null}
      {code ? <Muted>{t.labelBarcode(code)}</Muted> : null}
    </View>
  );
}
