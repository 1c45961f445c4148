import { router, useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useT } from '@/i18n/useT';
import { watchKeys } from '@/platform/input/raw/keys';
import { useGoBack } from '@/shell/navigation/useGoBack';
import { useProductView } from '@/state/productView';
import { IconButton } from '@/ui/controls/IconButton';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { ColumnOverlay } from '@/ui/page/ColumnOverlay';
import { colors, layout, radius, raised, space } from '@/ui/theme/tokens';
import { useShopRoutes } from '../kit/shopRoutes';
import { THIN_HEAD_HEIGHT } from './layout';

const CROSS_SIZE = 34;

interface CloseButtonProps {
  shop: boolean;
  /** None while no food is shown. */
  foodId: string | undefined;
}

/** Floats over the page: a cross in the shop, where the product is a modal, and elsewhere the way back. */
export function CloseButton({ shop, foodId }: CloseButtonProps) {
  const { top } = useSafeAreaInsets();
  return (
    <ColumnOverlay maxWidth={layout.detail} style={[styles.overlay, { top }]}>
      {shop ? <Cross foodId={foodId} /> : <Back />}
    </ColumnOverlay>
  );
}

function Back() {
  const t = useT();
  const goBack = useGoBack();
  return (
    <View style={styles.back}>
      <IconButton name="chevron-back" accessibilityLabel={t.back} onPress={goBack} />
    </View>
  );
}

function Cross({ foodId }: Pick<CloseButtonProps, 'foodId'>) {
  const t = useT();
  const focused = useIsFocused();
  const shopHref = useShopRoutes().search;
  const goBack = useGoBack(shopHref);

  function close() {
    // The shop hands its product over. Without that a link led here, and what lies beneath is not the shop.
    if (foodId && useProductView.getState().food?.id === foodId) goBack();
    else router.replace(shopHref);
  }

  const onKey = useEffectEvent((key: string) => {
    if (key === 'Escape' && focused) close();
  });
  useEffect(() => watchKeys(onKey), []);

  return (
    <Touchable aria-label={t.close} onPress={close} hitSlop={8} style={styles.cross}>
      <Icon name="close" size={20} color={colors.inkSoft} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // It comes before the page, so that the keyboard reaches it first.
  overlay: { zIndex: 1 },
  back: { alignSelf: 'flex-start', marginTop: space.sm, marginLeft: space.md },
  cross: {
    ...raised,
    width: CROSS_SIZE,
    height: CROSS_SIZE,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: (THIN_HEAD_HEIGHT - CROSS_SIZE) / 2,
    marginRight: space.sm,
    borderRadius: radius.pill,
  },
});
