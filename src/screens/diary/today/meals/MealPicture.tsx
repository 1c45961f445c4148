import type { ImageStyle, StyleProp } from 'react-native';
import { soleItem } from '@/lib/diary/edit/plate';
import { useMealThumb } from '@/lib/diary/photos/useMealPhoto';
import { pictureKindFromMeal } from '@/lib/meal/pictureKind';
import type { Meal } from '@/lib/meal/records';
import { FoodPicture } from '@/ui/food/FoodPicture';

interface MealPictureProps {
  meal: Meal;
  style?: StyleProp<ImageStyle>;
}

/** The meal's photo, else the pack of a meal that is one product, else a drawing. */
export function MealPicture({ meal, style }: MealPictureProps) {
  const uri = useMealThumb(meal);
  const item = soleItem(meal);
  return (
    <FoodPicture uri={uri} packId={item?.packId} foodId={item?.foodId} kind={pictureKindFromMeal(meal)} style={style} />
  );
}
