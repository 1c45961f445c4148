/*
 * Puts the photo viewer together: a page that slides sideways between meals, a pull that closes
 * it, and the controls and caption above. `usePhotoPages` decides which meal is shown, and swipes,
 * arrow buttons and arrow keys all end in its `turn`. The zoom state comes up from the page and
 * switches off both the pull and the chrome.
 */
import { router } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { watchKeys } from '@/platform/input/raw/keys';
import { useParam } from '@/shell/navigation/useParam';
import { colors, touches } from '@/ui/theme/tokens';
import { backToMeal } from '../meal/backToMeal';
import { PhotoCaption } from './PhotoCaption';
import { PhotoControls } from './PhotoControls';
import { PhotoPage } from './PhotoPage';
import { usePhotoPages } from './usePhotoPages';
import { usePullToClose } from './usePullToClose';

export function PhotoViewerScreen() {
  const openedId = useParam('id');
  const close = () => backToMeal(openedId);
  const { meal, index, count, turn, slideStyle } = usePhotoPages(openedId);
  const [chromeShown, setChromeShown] = useState(true);
  const [zoomed, setZoomed] = useState(false);
  // The pull is off while the picture is zoomed, so that a downward drag is left to the picture.
  const { handlers, offset, opacity } = usePullToClose(!zoomed, close);

  // An effect event sees the latest `turn` and `close`, so the key listener is set up once and
  // still acts on the current page.
  const onKey = useEffectEvent((key: string) => {
    if (key === 'Escape') close();
    if (key === 'ArrowLeft') turn(-1);
    if (key === 'ArrowRight') turn(1);
  });
  useEffect(() => watchKeys(onKey), []);

  // Opened on meal A and turned to meal B, editing B replaces the viewer with B's page. Editing A
  // just closes the viewer.
  function edit(mealId: string) {
    if (mealId === openedId) close();
    else router.replace(`/meal/${mealId}`);
  }

  // The outer layer follows the pull and the inner one the page turn, so the two movements never
  // write to the same transform. The key remounts the page for each meal, so no zoom carries over.
  return (
    <View style={styles.viewer} {...handlers}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.backdrop, { opacity }]} />
      <Animated.View style={[styles.layer, { transform: [{ translateY: offset }] }]}>
        <Animated.View style={[styles.layer, slideStyle]}>
          <PhotoPage
            key={meal?.id}
            meal={meal}
            onSwipe={turn}
            onTap={() => setChromeShown(!chromeShown)}
            onZoomChange={setZoomed}
          />
        </Animated.View>
      </Animated.View>
      {chromeShown && !zoomed ? (
        <Animated.View style={[StyleSheet.absoluteFill, styles.chrome, touches.childrenOnly, { opacity }]}>
          <PhotoControls index={index} count={count} onTurn={turn} onClose={close} />
          {meal ? <PhotoCaption meal={meal} onEdit={() => edit(meal.id)} /> : null}
        </Animated.View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  viewer: { flex: 1, overflow: 'hidden' },
  backdrop: { backgroundColor: colors.captureBg },
  layer: { flex: 1 },
  chrome: { justifyContent: 'flex-end' },
});
