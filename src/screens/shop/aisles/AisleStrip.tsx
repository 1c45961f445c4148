/*
 * Shows the shop's aisles as a grid of tiles, along with a skeleton of the same grid. Two widths
 * are at work: the window's picks how large the parts of a tile are, while the grid's own measured
 * width sets the number of columns. Tiles and skeleton share the forms and the grid, so that the
 * layout moves little when one takes the place of the other.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { AisleCounts } from '@/lib/prices/aisles/lastAisles';
import { SECTIONS, type SectionId, type ShopSection } from '@/lib/prices/aisles/tables/sections';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Skeleton } from '@/ui/notices/Skeleton';
import { useMeasuredWidth } from '@/ui/page/useMeasuredWidth';
import { Text } from '@/ui/text/Text';
import { colors, layout, radius, raised, sans, shadows, space } from '@/ui/theme/tokens';
import { Grid } from '../kit/Grid';

/** The strip's widths from which it has a third and a fourth column. */
const COLUMN_STEPS = [600, 900];

/** In a narrower window the small form would break the longest Greek word. */
const SMALL_FORM_FROM = 390;

/**
 * `tile` goes into the style list as it stands, while the other numbers size the single parts. The
 * label's line height is worked out from its size as label + 3, so 13 gives 16 and 16 gives 19.
 */
const FORMS = {
  tight: { badge: 32, icon: 18, label: 13, tile: { minHeight: 64, gap: 6, padding: space.xs } },
  small: { badge: 38, icon: 21, label: 15, tile: { minHeight: 64, gap: space.xs, padding: 10 } },
  large: { badge: 48, icon: 26, label: 16, tile: { minHeight: 84, gap: space.sm, padding: 14 } },
};

type TileForm = (typeof FORMS)[keyof typeof FORMS];

/**
 * `low` rules out the large form however wide the window is, and moves the limit of the tight form
 * from SMALL_FORM_FROM to `layout.phone`. Without it a window of 389 gets the tight form and one
 * of 390 the small form, which holds until `layout.desktop` is reached.
 */
function useTileForm(low = false): TileForm {
  const { width } = useWindowDimensions();
  if (width >= layout.desktop && !low) return FORMS.large;
  return width < (low ? layout.phone : SMALL_FORM_FROM) ? FORMS.tight : FORMS.small;
}

interface AisleStripProps {
  counts: AisleCounts;
  onOpen: (aisle: SectionId) => void;
  /** For a sheet. */
  low?: boolean;
}

export function AisleStrip({ counts, onOpen, low }: AisleStripProps) {
  const form = useTileForm(low);
  // An aisle that is missing from the counts reads as 0. The function also serves as the filter's
  // test below, where 0 is falsy, so an empty aisle gets no tile.
  const countOf = ({ id }: ShopSection) => counts[id] ?? 0;
  return (
    <StripGrid>
      {SECTIONS.filter(countOf).map((aisle) => (
        <AisleTile key={aisle.id} aisle={aisle} count={countOf(aisle)} form={form} onPress={() => onOpen(aisle.id)} />
      ))}
    </StripGrid>
  );
}

/** Shops sell no cooked dishes, so that aisle is not expected. */
export function AisleStripSkeleton() {
  // Called without `low`, so the skeleton takes the sizes of the strip on a page and not those of
  // the one in a sheet.
  const form = useTileForm();
  return (
    <StripGrid>
      {SECTIONS.filter(({ id }) => id !== 'dishes').map(({ id }) => (
        <View key={id} style={[styles.tile, form.tile]}>
          <Skeleton width={form.badge} height={form.badge} style={styles.round} />
          <View style={[styles.words, styles.bars]}>
            <Skeleton width="70%" height={14} />
            <Skeleton width={70} height={10} />
          </View>
        </View>
      ))}
    </StripGrid>
  );
}

interface StripGridProps {
  children: ReactNode;
}

/**
 * Starts with two columns and adds one for each entry of COLUMN_STEPS that the width reaches: 599
 * gives two, 600 gives three and 900 gives four.
 */
function StripGrid({ children }: StripGridProps) {
  // Measured on the surrounding view and not taken from the window, because the strip can be much
  // narrower than the window, for instance in a sheet.
  const [width, measure] = useMeasuredWidth();
  return (
    <View onLayout={measure}>
      <Grid columns={2 + COLUMN_STEPS.filter((step) => width >= step).length} gap={10}>
        {children}
      </Grid>
    </View>
  );
}

interface AisleTileProps {
  aisle: ShopSection;
  count: number;
  form: TileForm;
  onPress: () => void;
}

function AisleTile({ aisle, count, form, onPress }: AisleTileProps) {
  const t = useT();
  // Kept in each tile, so that a moving pointer renders only the tiles it enters and leaves, and
  // not the whole strip.
  const [hovered, setHovered] = useState(false);
  const label = t.sectionLabel[aisle.id];
  return (
    <Touchable
      aria-label={`${label}, ${t.aisleProducts(count)}`}
      onPress={onPress}
      onHoverIn={() => setHovered(true)}
      onHoverOut={() => setHovered(false)}
      style={[styles.tile, form.tile, hovered && styles.lifted]}
      testID={`aisle-${aisle.id}`}
    >
      <View style={[styles.round, styles.badge, { width: form.badge, height: form.badge }]}>
        <Icon name={aisle.icon} size={form.icon} color={colors.olive} />
      </View>
      <View style={styles.words}>
        <Text numberOfLines={2} style={[sans(form.label, 'semibold'), { lineHeight: form.label + 3 }]}>
          {label}
        </Text>
        <Text style={styles.count}>{t.aisleProducts(count)}</Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  tile: { ...raised, flexGrow: 1, flexDirection: 'row', alignItems: 'center', borderRadius: radius.md },
  lifted: { ...shadows.card, borderColor: colors.lineStrong, transform: [{ translateY: -1 }] },
  round: { borderRadius: radius.pill },
  badge: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.oliveSoft },
  words: { flex: 1 },
  bars: { gap: space.xs },
  count: { ...sans(12), color: colors.muted },
});
