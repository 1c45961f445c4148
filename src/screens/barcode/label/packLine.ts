import type { LabelForm } from '@/lib/barcode/label/form';

/** The brand, name and size that the form holds, on one line. Empty when it holds none. */
export function packLine({ brand, name, quantity, unit }: LabelForm): string {
  return [brand, name, quantity && `${quantity} ${unit}`].filter(Boolean).join(' · ');
}
