/*
 * Renders the translated offer word in small bold clay type, as a Text that can nest inside
 * another Text.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';

/** Stands inside a line of text. */
export function OfferMark() {
  return <Text style={styles.mark}>{useT().householdOffer}</Text>;
}

const styles = StyleSheet.create({
  mark: { ...sans(12, 'bold'), color: colors.clay },
});
