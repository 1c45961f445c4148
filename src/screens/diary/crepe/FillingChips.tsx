/*
 * Draws one titled group of filling chips, with names in the user's language, and reports each
 * press to the parent, which owns the selection.
 */
import { StyleSheet, View } from 'react-native';
import { nameIn } from '@/i18n/locale';
import { useUiLocale } from '@/i18n/useT';
import { fillingsOf } from '@/lib/diary/items/crepe';
import { Chip } from '@/ui/controls/Chip';
import { SectionLabel } from '@/ui/text/SectionLabel';
import { space } from '@/ui/theme/tokens';

interface FillingChipsProps {
  title: string;
  slugs: readonly string[];
  /**
   * May also hold slugs of other groups, since a chip only checks whether its own is included. The
   * same externalId is handed to onToggle, so both must use the same identifiers.
   */
  chosen: readonly string[];
  onToggle: (slug: string) => void;
}

export function FillingChips({ title, slugs, chosen, onToggle }: FillingChipsProps) {
  const locale = useUiLocale();
  return (
    <View style={styles.group}>
      <SectionLabel role="heading">{title}</SectionLabel>
      <View style={styles.chips}>
        {fillingsOf(slugs).map((food) => (
          <Chip
            key={food.externalId}
            label={nameIn(locale, food)}
            selected={chosen.includes(food.externalId)}
            onPress={() => onToggle(food.externalId)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: space.sm },
  chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: space.xs, rowGap: 10 },
});
