/*
 * Lays out an open meal: the hero, a sheet drawn up over its lower edge, and the undo bars and
 * time sheet outside the scroll. The data and the edit actions come in from the caller, and the
 * page hands each part the version of the meal that it needs. While the meal is analyzed, a
 * progress card takes the place of the portion and food controls.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { proteinQualityForMeal } from '@/lib/diary/items/proteinQuality';
import { useMealFoods } from '@/lib/diary/queries/mealFoods';
import { mealMacros } from '@/lib/meal/macros';
import { useUndo } from '@/state/undo';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { detailColumnStyle } from '@/ui/page/columns';
import { PageScroll } from '@/ui/page/PageScroll';
import { colors, radius, space } from '@/ui/theme/tokens';
import { UndoBar } from '@/ui/undo/UndoBar';
import { UndoOffer } from '@/ui/undo/UndoOffer';
import { AnalysisCard } from './analysis/AnalysisCard';
import { ReadingBanner } from './analysis/ReadingBanner';
import { useTickWhenRead } from './analysis/useTickWhenRead';
import { FoodList } from './foods/FoodList';
import { MacroStrip } from './foods/MacroStrip';
import { UsableProteinNote } from './foods/UsableProteinNote';
import { MealHero, SHEET_OVERLAP } from './hero/MealHero';
import { MealLinks } from './MealLinks';
import { PortionBlock } from './portion/PortionBlock';
import type { OpenMeal } from './useOpenMeal';
import { usePickedFood } from './usePickedFood';
import { MealWhenSheet } from './when/MealWhenSheet';

/**
 * Room below the last link, added to the bottom inset: with an inset of 34 the sheet ends in 66
 * points of padding.
 */
const END_ROOM = 32;
/** Clears one undo bar. */
const SECOND_BAR_LIFT = 68;

export function MealPage(props: OpenMeal) {
  // The meal carries the amounts as they are being dragged, so totals and rows follow the finger.
  // The settled one is passed on for what must wait until the drag ends, and the stored one goes
  // to the parts about the reading and the time.
  const { meal, settled, stored, editor, removal, timeSheet, askDeleteFood, deleteMeal } = props;
  const t = useT();
  const insets = useSafeAreaInsets();
  const scrollY = useAnimatedValue(0);
  const foodOf = useMealFoods(meal.items);
  // Selects a boolean and not the offer itself, so the page is drawn again only when an offer
  // appears or goes, not when one replaces another.
  const hasOffer = useUndo((store) => store.offer !== null);
  const analyzing = meal.status === 'analyzing';
  // Both hooks are called for their effects and return nothing that is used here. They stay
  // outside the analyzing branch, because the tick has to see the status before and after the
  // reading.
  usePickedFood(meal.id, editor);
  useTickWhenRead(meal.status);

  // Scrolling writes straight into scrollY, which the hero reads, without a render for each event.
  // Switching to the analysis card unmounts the portion and food parts, so an unfolded amount
  // editor is closed when they return. The removal bar is keyed by its time, so removing a second
  // food starts a new bar instead of changing the old one's words. It is lifted by 68 when an undo
  // offer is showing too, and by 0 otherwise, so that the two do not cover each other.
  return (
    <>
      <PageScroll
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], { useNativeDriver: false })}
      >
        <View style={detailColumnStyle}>
          <MealHero meal={meal} scrollY={scrollY} onEditTime={timeSheet.open} />
          <View style={[styles.sheet, { paddingBottom: insets.bottom + END_ROOM }]}>
            <View style={styles.totals} testID="meal-totals">
              <MacroStrip macros={mealMacros(meal.items, meal.userPortion)} size="hero" placeholder={analyzing} />
              {analyzing ? null : <UsableProteinNote note={proteinQualityForMeal(meal.items, meal.userPortion)} />}
            </View>
            <ReadingBanner meal={stored} />
            {analyzing ? (
              <AnalysisCard meal={stored} />
            ) : (
              <>
                <PortionBlock meal={meal} stored={stored} foodOf={foodOf} editor={editor} />
                <FoodList meal={meal} settled={settled} foodOf={foodOf} editor={editor} onRemove={askDeleteFood} />
              </>
            )}
            <MealLinks meal={meal} onDelete={deleteMeal} />
          </View>
        </View>
      </PageScroll>
      <MealWhenSheet
        meal={stored}
        visible={timeSheet.visible}
        onClose={timeSheet.onClose}
        onMoved={timeSheet.onMoved}
      />
      <UndoOffer />
      {removal ? (
        <UndoBar
          key={removal.at}
          message={t.foodRemoved(removal.item.label)}
          onUndo={removal.undo}
          onDone={removal.forget}
          lift={hasOffer ? SECOND_BAR_LIFT : 0}
          testID="food-removed"
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: space.md,
    marginTop: -SHEET_OVERLAP,
    paddingHorizontal: space.md,
    paddingTop: 22,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    backgroundColor: colors.paper,
  },
  totals: { gap: space.xs },
});
