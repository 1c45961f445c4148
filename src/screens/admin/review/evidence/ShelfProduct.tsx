/*
 * Draws a shelf listing as a photo, a name and up to two lines of detail. It returns a fragment,
 * so the spacing comes from the block around it.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { useDates } from '@/lib/admin/formats';
import { quantityText } from '@/lib/admin/review/evidence';
import type { ShelfListing } from '@/lib/admin/review/wire';
import { dotted } from '@/lib/values/text/dotted';
import { ProductPhoto } from '@/ui/food/ProductPhoto';
import { colors } from '@/ui/theme/tokens';
import { PHOTO_SIZE } from './Photos';
import { Note, ProductName } from './parts';

interface ShelfProductProps {
  shelf: ShelfListing;
}

export function ShelfProduct({ shelf: { id, name, brand, quantity, unit, lastSeen } }: ShelfProductProps) {
  const t = useT();
  const dates = useDates();
  const details = dotted(brand, quantityText(quantity, unit));

  // Details and the last day seen are left out when empty, so no blank note takes up a gap. With a
  // null fallback, nothing is given to stand in for a photo that cannot be shown.
  return (
    <>
      <ProductPhoto id={id} size={PHOTO_SIZE} large fallback={null} style={styles.photo} />
      <ProductName>{name}</ProductName>
      {details ? <Note>{details}</Note> : null}
      {lastSeen ? <Note>{t.admPropOnShelf(dates.day(lastSeen))}</Note> : null}
    </>
  );
}

const styles = StyleSheet.create({
  photo: { backgroundColor: colors.white, borderWidth: 1, borderColor: colors.line },
});
