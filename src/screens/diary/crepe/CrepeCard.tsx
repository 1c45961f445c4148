/*
 * Draws the head of the crepe builder: the picture and localized name of the plain shell, with the
 * macros of the crepe being built.
 */
import { StyleSheet, View } from 'react-native';
import { nameIn } from '@/i18n/locale';
import { useT, useUiLocale } from '@/i18n/useT';
import type { Macros } from '@/lib/catalog/macros';
import { CREPE_SHELL } from '@/lib/catalog/tables/crepes';
import { formatMacrosLine } from '@/lib/meal/macrosLine';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { Card } from '@/ui/page/Card';
import { Headline } from '@/ui/text/Headline';
import { Muted } from '@/ui/text/Muted';
import { Text } from '@/ui/text/Text';
import { colors, radius, sans, space, tabular } from '@/ui/theme/tokens';

interface CrepeCardProps {
  /**
   * Computed by the caller; the card only formats them into one line.
   */
  macros: Macros;
}

/**
 * Name and picture come from the constant shell, so toggling a filling changes only the macros
 * line. That line is a polite live region, which lets a screen reader announce new figures without
 * cutting off other speech.
 */
export function CrepeCard({ macros }: CrepeCardProps) {
  const t = useT();
  const locale = useUiLocale();
  return (
    <Card style={styles.card}>
      <FoodPicture food={CREPE_SHELL} style={styles.picture} />
      <View style={styles.texts}>
        <Headline>{nameIn(locale, CREPE_SHELL)}</Headline>
        <Text aria-live="polite" style={styles.macros}>
          {formatMacrosLine(macros, t.macroLetters)}
        </Text>
        <Muted>{t.crepeOnePiece}</Muted>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: space.md },
  picture: { width: 64, height: 64, borderRadius: radius.sm },
  texts: { flex: 1 },
  macros: { ...sans(15, 'semibold'), ...tabular, lineHeight: 23, color: colors.olive },
});
