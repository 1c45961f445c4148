/*
 * Shows a link to Open Food Facts when at least one of the given foods comes from there, and
 * nothing otherwise.
 */
import { StyleSheet } from 'react-native';
import { useT } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { isFromOpenFoodFacts } from '@/lib/catalog/packs/packFoodMarks';
import { openOutside } from '@/platform/links/openOutside';
import { TextButton } from '../controls/TextButton';
import { space } from '../theme/tokens';

const OPEN_FOOD_FACTS = 'https://world.openfoodfacts.org';

interface OffCreditProps {
  foods: readonly (Food | null | undefined)[];
}

/** Its licence asks for this wherever its data is shown. */
export function OffCredit({ foods }: OffCreditProps) {
  const t = useT();
  // Gaps in the list are passed over, so callers can hand in foods that are not loaded yet. An
  // empty list draws nothing.
  if (!foods.some((food) => food && isFromOpenFoodFacts(food))) return null;
  return (
    <TextButton
      role="link"
      label={t.offCredit}
      size={13}
      onPress={() => openOutside(OPEN_FOOD_FACTS)}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({
  link: { alignSelf: 'flex-start', maxWidth: '100%', marginTop: space.xs },
});
