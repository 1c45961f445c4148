/*
 * Lays out the top of a product page: the picture on the left, and the brand, the name and the
 * caller's children on the right. The photo reports its zoom back through setZoomed, and that
 * state lifts the whole head above its siblings while the photo is enlarged. On a narrow layout a
 * photo also gets a coloured band behind the head, stretched over the page's side padding and up
 * by spaceAbove. A food without a photo id shows its FoodPicture instead, with no band and no
 * zoom.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { nameIn } from '@/i18n/locale';
import { useUiLocale } from '@/i18n/useT';
import { offBrandTag } from '@/lib/barcode/lookup/packFood';
import type { Food } from '@/lib/catalog/food';
import { isPkFood } from '@/lib/catalog/shelf/pkId';
import { pkBrandOf } from '@/lib/catalog/shelf/prices';
import { brandAndName } from '@/lib/prices/brand';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { ZoomablePhoto } from '@/ui/food/ZoomablePhoto';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { Kicker } from '@/ui/text/Kicker';
import { Text } from '@/ui/text/Text';
import { colors, radius, serif, space } from '@/ui/theme/tokens';
import { PAGE_SIDE } from '../layout';

const PHOTO = { wide: { size: 140, zoom: 460 }, narrow: { size: 112, zoom: 300 } };
/**
 * Counted in characters of the name without its brand: 28 still get the 25 point style, 29 drop to
 * 20 points.
 */
const LONG_NAME = 28;

/**
 * Gives null for a food that is neither a shelf product nor from the 'off' source, and
 * brandAndName has to cope with that.
 */
function brandOfFood(food: Food): string | null {
  if (isPkFood(food)) return pkBrandOf(food);
  return food.source === 'off' ? offBrandTag(food) : null;
}

interface ProductHeadProps {
  ref: Ref<View>;
  onLayout: (event: LayoutChangeEvent) => void;
  food: Food;
  /** The shelf product whose photo shows this food. */
  photoId: string | undefined;
  /** From the top of the page, which the photo's band reaches up to. */
  spaceAbove: number;
  /** The close button lies over the head's corner. */
  besideCross: boolean;
  /** What stands under the name. */
  children: ReactNode;
}

/**
 * The ref and onLayout travel in the rest object to the outermost View, whose collapsable={false}
 * keeps Android from flattening it away, so it can still be measured.
 */
export function ProductHead({ food, photoId, spaceAbove, besideCross, children, ...measured }: ProductHeadProps) {
  const wide = useWideLayout();
  const [zoomed, setZoomed] = useState(false);
  const { brand, name } = brandAndName(nameIn(useUiLocale(), food), brandOfFood(food));
  const banded = photoId && !wide;
  // One element serves two cases: it stands in for a missing photo id, and it is the fallback
  // handed to the zoomable photo.
  const picture = <FoodPicture food={food} style={styles.picture} />;

  return (
    <View {...measured} collapsable={false} style={[styles.head, banded && styles.banded, zoomed && styles.raised]}>
      {banded ? <View style={[styles.band, { top: -spaceAbove }]} /> : null}
      {photoId ? (
        <ZoomablePhoto id={photoId} {...PHOTO[wide ? 'wide' : 'narrow']} fallback={picture} onZoom={setZoomed} />
      ) : (
        picture
      )}
      <View style={styles.texts}>
        <View style={[styles.title, besideCross && styles.besideCross]}>
          {brand ? <Kicker>{brand}</Kicker> : null}
          <Text role="heading" numberOfLines={4} style={name.length > LONG_NAME ? styles.longName : styles.name}>
            {name}
          </Text>
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: space.md },
  banded: { paddingBottom: space.md },
  raised: { zIndex: 1 },
  band: { position: 'absolute', right: -PAGE_SIDE, bottom: 0, left: -PAGE_SIDE, backgroundColor: colors.packBand },
  picture: { width: 96, height: 96, borderRadius: radius.pill },
  texts: { flex: 1, alignSelf: 'center', gap: space.xs },
  title: { gap: 2 },
  besideCross: { paddingRight: space.lg },
  name: { ...serif(25), lineHeight: 30, letterSpacing: -0.4 },
  longName: { ...serif(20), lineHeight: 25, letterSpacing: -0.2 },
});
