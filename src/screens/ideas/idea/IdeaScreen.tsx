/*
 * Shows one chosen combo as an editable plate: foods can be reweighed or removed, and the total
 * and the picks offered for logging follow. The combo is read from the idea store once, then
 * edited in local state, so the store's copy stays as it was opened. Each edit replaces the items
 * array, and the next render derives the total, the macros line and the picks from it.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatGrams } from '@/i18n/amounts';
import { useT } from '@/i18n/useT';
import { type ComboItem, comboItem, totalOf } from '@/lib/ideas/combos/combo';
import { useIdea } from '@/lib/ideas/combos/useIdea';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { Button } from '@/ui/controls/Button';
import { Card } from '@/ui/page/Card';
import { Muted } from '@/ui/text/Muted';
import { space } from '@/ui/theme/tokens';
import { Figures } from '../Figures';
import { MissingPage } from '../MissingPage';
import { PlatePage } from '../PlatePage';
import { IdeaFoodRow } from './IdeaFoodRow';

export function IdeaScreen() {
  const t = useT();
  const goBack = useGoBack();
  // getState is passed as React's lazy initialiser, so it runs on mount only; this screen does not
  // subscribe to the store and keeps the combo and remaining figures it opened with.
  const [{ combo, remaining }] = useState(useIdea.getState);
  // The empty fallback lets this hook run before the missing-page return, as hooks must run in the
  // same order on each render.
  const [items, setItems] = useState(combo?.items ?? []);
  if (!combo) return <MissingPage message={t.ideaMissing} />;

  const total = totalOf(items);
  const macrosLine = [
    `${t.macroLetters.protein} ${formatGrams(total.proteinG)}`,
    `${t.macroLetters.carbs} ${formatGrams(total.carbG)}`,
    `${t.macroLetters.fat} ${formatGrams(total.fatG)}`,
  ].join(' · ');

  function weigh(changed: ComboItem, grams: number) {
    // The item is matched by identity and rebuilt through comboItem, because its macros have to
    // follow the new grams; the other items keep their references.
    setItems(items.map((item) => (item === changed ? comboItem(item.food, grams) : item)));
  }

  function remove(dropped: ComboItem) {
    setItems(items.filter((item) => item !== dropped));
  }

  // Remove is passed only while more than one food is left, so the plate cannot be emptied from
  // here.
  return (
    <PlatePage
      picks={items}
      logLabel={t.ideaAte}
      secondAction={<Button label={t.ideaBack} variant="ghost" onPress={goBack} />}
    >
      <Muted>{t.ideaNote}</Muted>
      <Card style={styles.foods}>
        {items.map((item) => (
          <IdeaFoodRow
            key={item.food.id}
            item={item}
            onWeigh={(grams) => weigh(item, grams)}
            onRemove={items.length > 1 ? () => remove(item) : undefined}
          />
        ))}
      </Card>
      <Figures macros={total} unit={t.kcalUnit} macrosLine={macrosLine} remaining={remaining} />
    </PlatePage>
  );
}

const styles = StyleSheet.create({
  foods: { gap: space.md },
});
