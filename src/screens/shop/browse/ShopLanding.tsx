/*
 * Draws the two static pieces of the shop's landing: the intro with brand link, title and
 * subtitle, and the wider block of aisles with the site switches below. Neither piece keeps state;
 * taps go straight to the callbacks the caller passes in. The styles come in two sheets, because
 * the search row and the source line also take their landing look from here.
 */
import { StyleSheet, View } from 'react-native';
import { useT } from '@/i18n/useT';
import type { AisleCounts } from '@/lib/prices/aisles/lastAisles';
import type { SectionId } from '@/lib/prices/aisles/tables/sections';
import { AppMark } from '@/shell/AppMark';
import { SiteSwitches } from '@/ui/brand/SiteSwitches';
import { Wordmark } from '@/ui/brand/Wordmark';
import { Touchable } from '@/ui/controls/Touchable';
import { centredColumn } from '@/ui/page/columns';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, serif, space } from '@/ui/theme/tokens';
import { AisleStrip } from '../aisles/AisleStrip';
import { SHOP_PADDING } from '../kit/measures';

interface ShopLandingIntroProps {
  compact: boolean;
  onHome: () => void;
}

/**
 * Compact keeps the line break written into the translated title, while the roomier form swaps it
 * for a space so that the title runs on. A string pattern makes replace change the first break
 * alone, so a title is expected to hold at most one.
 */
export function ShopLandingIntro({ compact, onHome }: ShopLandingIntroProps) {
  const t = useT();
  return (
    <View style={[styles.intro, compact && styles.compactIntro]}>
      <Touchable role="link" aria-label="velmaris" onPress={onHome} style={styles.brand}>
        <AppMark size={compact ? 26 : 30} />
        <Wordmark size={22} color={colors.oliveDark} />
      </Touchable>
      <Text role="heading" style={[styles.title, compact && styles.compactTitle]}>
        {compact ? t.shopLandingTitle : t.shopLandingTitle.replace('\n', ' ')}
      </Text>
      <Text style={[styles.subtitle, compact && styles.compactSubtitle]}>{t.shopLandingSubtitle}</Text>
    </View>
  );
}

interface ShopLandingCategoriesProps {
  counts: AisleCounts;
  onOpen: (aisle: SectionId) => void;
}

/**
 * Takes the same counts and onOpen as AisleStrip, which lets callers pick either component and
 * render it with one set of props.
 */
export function ShopLandingCategories({ counts, onOpen }: ShopLandingCategoriesProps) {
  return (
    <View style={landingStyles.categoriesWidth}>
      <AisleStrip counts={counts} onOpen={onOpen} />
      <SiteSwitches full style={styles.switches} />
    </View>
  );
}

/**
 * Exported for SearchRow, which lays searchWidth and searchBox over its own styles, and for
 * SourceLine, which uses proof. A change here therefore shows in those components too.
 */
export const landingStyles = StyleSheet.create({
  searchWidth: centredColumn(740),
  searchBox: {
    minHeight: 56,
    paddingLeft: 18,
    paddingRight: 18,
    borderRadius: radius.md,
    borderColor: colors.oliveMid,
  },
  proof: {
    ...sans(13),
    paddingHorizontal: SHOP_PADDING,
    paddingVertical: space.xs,
    textAlign: 'center',
    color: colors.muted,
  },
  categoriesWidth: centredColumn(900),
});

const styles = StyleSheet.create({
  intro: {
    alignItems: 'center',
    gap: 14,
    paddingTop: space.xl,
    paddingBottom: space.lg,
    paddingHorizontal: SHOP_PADDING,
  },
  compactIntro: { gap: space.xs, paddingTop: 20, paddingBottom: space.md },
  brand: { flexDirection: 'row', alignItems: 'center', gap: space.xs },
  title: { ...serif(42), lineHeight: 48, letterSpacing: -0.7, textAlign: 'center' },
  compactTitle: { fontSize: 28, lineHeight: 33 },
  subtitle: { ...sans(17), maxWidth: 510, lineHeight: 23, textAlign: 'center', color: colors.muted },
  compactSubtitle: { fontSize: 15, lineHeight: 20 },
  switches: { justifyContent: 'center', marginTop: space.md },
});
