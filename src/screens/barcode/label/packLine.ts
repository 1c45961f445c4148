import type { LabelForm } from '@/lib/barcode/label/form';
import { dotted } from '@/lib/values/text/dotted';

/** The brand, name and size that the form holds, on one line. Empty when it holds none. */
export function packLine({ brand, name, quantity, unit }: LabelForm): string {
  return dotted(brand, name, quantity && `${quantity} ${unit}`);
}
