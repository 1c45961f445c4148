/*
 * Draws a bar over the top of the screen with a small photo and the name on one line, and fades it
 * in and out as the caller flips shown. The bar stays mounted while hidden, so that it can fade
 * both ways; touches are switched off then, or the invisible bar would catch presses meant for the
 * page below.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { nameIn } from '@/i18n/locale';
import { useUiLocale } from '@/i18n/useT';
import type { Food } from '@/lib/catalog/food';
import { ProductPhoto } from '@/ui/food/ProductPhoto';
import { timing } from '@/ui/motion/animate';
import { useAnimatedValue } from '@/ui/motion/useAnimatedValue';
import { Text } from '@/ui/text/Text';
import { colors, rule, serif, space, touches } from '@/ui/theme/tokens';
import { productColumn, THIN_HEAD_HEIGHT } from '../layout';

const FADE_MS = 160;

interface ThinHeadProps {
  food: Food;
  photoId: string | undefined;
  shown: boolean;
}

/** Keeps the product's name in view once its head has scrolled away. A screen reader has heard that name already. */
export function ThinHead({ food, photoId, shown }: ThinHeadProps) {
  const locale = useUiLocale();
  // The inset is added as padding above the row, so the bar grows by it: an inset of 44 and a row
  // of 48 make 92.
  const { top } = useSafeAreaInsets();
  // Starts at 0, so a page that opens with shown false has no bar flashing up.
  const opacity = useAnimatedValue(0);
  useEffect(() => timing(opacity, shown ? 1 : 0, FADE_MS).start(), [opacity, shown]);

  return (
    <Animated.View aria-hidden style={[styles.bar, !shown && touches.none, { paddingTop: top, opacity }]}>
      <View style={styles.row}>
        {photoId ? <ProductPhoto id={photoId} size={36} fallback={null} /> : null}
        <Text numberOfLines={1} style={styles.name}>
          {nameIn(locale, food)}
        </Text>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  bar: { ...rule, position: 'absolute', top: 0, right: 0, left: 0, backgroundColor: colors.paperElevated },
  row: { ...productColumn, height: THIN_HEAD_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: space.sm },
  name: { ...serif(16), flex: 1, marginRight: space.xl },
});
