/*
 * Builds the top of the meal page in layers: a touch area with the picture, its scrims and the
 * scan effect, and over it the bar and the caption. The caption measures itself and sends its
 * height back into state here, which sets how far the lower scrim reaches. The page's scrollY
 * drives only the picture and the upper scrim; the lower scrim and the texts stay outside the
 * stretched view.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { soleItem } from '@/lib/diary/edit/plate';
import { useMealPhoto } from '@/lib/diary/photos/useMealPhoto';
import { mealHasPhoto } from '@/lib/meal/mealHasPhoto';
import { pictureKindFromMeal } from '@/lib/meal/pictureKind';
import type { Meal } from '@/lib/meal/records';
import { Touchable } from '@/ui/controls/Touchable';
import { FoodPicture } from '@/ui/food/FoodPicture';
import { useWideLayout } from '@/ui/page/useWideLayout';
import { LIGHT } from '@/ui/theme/palettes';
import { space, touches } from '@/ui/theme/tokens';
import { PhotoScan } from '../analysis/PhotoScan';
import { HeroBar } from './HeroBar';
import { HeroCaption } from './HeroCaption';
import { Scrim } from './Scrim';

/** How far the page's sheet lies over the picture. */
export const SHEET_OVERLAP = 26;

/**
 * Without the safe area, which is added on top: an inset of 47 makes the phone picture 347 high.
 */
const HEIGHT = { phone: 300, wide: 440 };

/** The lower scrim reaches this far beyond the caption's own height, so that a long title stays readable too. */
const SCRIM_BEYOND_CAPTION = 130;

interface MealHeroProps {
  meal: Meal;
  scrollY: Animated.Value;
  onEditTime: () => void;
}

/** Pulling the page down grows the picture into the gap above it. */
function stretch(scrollY: Animated.Value, height: number) {
  // Clamped on the right only, so scrolling down the page leaves the picture at its normal size
  // while a pull beyond the full height goes on growing it.
  const pulled = (outputRange: number[]) =>
    scrollY.interpolate({ inputRange: [-height, 0], outputRange, extrapolateRight: 'clamp' });
  // With a height of 300 and a pull of 100, the scale is 1.33 and the shift -50. The picture is
  // then 400 high, its lower edge stays in place and its upper edge rises by 100, just filling the
  // gap. The shift has to stand before the scale, or it would be scaled as well.
  return { transform: [{ translateY: pulled([-height / 2, 0]) }, { scale: pulled([2, 1]) }] };
}

export function MealHero({ meal, scrollY, onEditTime }: MealHeroProps) {
  const t = useT();
  const { top } = useSafeAreaInsets();
  const height = top + (useWideLayout() ? HEIGHT.wide : HEIGHT.phone);
  // Zero until the first layout, when the lower scrim is 130 high; a caption of 120 then makes it
  // 250.
  const [captionHeight, setCaptionHeight] = useState(0);
  const photo = useMealPhoto(meal);
  const hasPhoto = mealHasPhoto(meal);
  // The ids of a single food are passed to the picture only when the meal has no photo.
  const item = hasPhoto ? null : soleItem(meal);
  const analyzing = meal.status === 'analyzing';
  // With || an empty name falls through to the next one just as a missing name does.
  const title = analyzing ? t.identifying : meal.dishNameEl || meal.dishNameEn || t.meal;

  return (
    <View style={{ height }}>
      <Touchable
        aria-label={t.viewPhoto}
        disabled={!hasPhoto}
        onPress={() => router.push(`/photo/${meal.id}`)}
        pressedOpacity={0.92}
        style={StyleSheet.absoluteFill}
        testID="open-photo"
      >
        <Animated.View style={[StyleSheet.absoluteFill, stretch(scrollY, height)]}>
          <FoodPicture
            uri={photo}
            packId={item?.packId}
            foodId={item?.foodId}
            kind={pictureKindFromMeal(meal)}
            style={styles.picture}
          />
          <Scrim edge="top" height={top + 96} strength={0.55} />
        </Animated.View>
        <Scrim edge="bottom" height={captionHeight + SCRIM_BEYOND_CAPTION} strength={0.82} />
        {analyzing && hasPhoto ? <PhotoScan /> : null}
      </Touchable>
      <View style={[styles.overlay, touches.childrenOnly, { top: top + space.xs }]}>
        <HeroBar meal={meal} title={title} />
        <HeroCaption meal={meal} title={title} onEditTime={onEditTime} onHeight={setCaptionHeight} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  // A drawing lets its ground show, which has to be dark under the light caption.
  picture: { position: 'absolute', inset: 0, backgroundColor: LIGHT.oliveMid },
  overlay: {
    position: 'absolute',
    right: space.md,
    bottom: SHEET_OVERLAP + 14,
    left: space.md,
    justifyContent: 'space-between',
  },
});
