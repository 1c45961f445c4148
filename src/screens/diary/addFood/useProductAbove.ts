import { router, useNavigation, useRoute } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import type { Food } from '@/lib/catalog/food';
import { useProductView } from '@/state/productView';

/** Shows a food in full before it is chosen. */
export function openToPick(food: Food): void {
  useProductView.getState().show(food);
  router.push({ pathname: '/product/[id]', params: { id: food.id, mode: 'pick' } });
}

/** Answers whether a product screen lies directly over this search, of which the stack may hold several. */
export function useIsUnderProduct(): () => boolean {
  const navigation = useNavigation();
  const { key } = useRoute();

  return () => {
    const stack = navigation.getState();
    return stack?.routes[stack.index]?.name === 'product/[id]' && stack.routes[stack.index - 1]?.key === key;
  };
}

/** Takes the food that is chosen on the product screen above. */
export function useChosenProduct(onChosen: (food: Food) => void): void {
  const isUnderProduct = useIsUnderProduct();
  const chosen = useProductView((view) => view.chosen);
  const take = useEffectEvent(() => {
    const food = isUnderProduct() && useProductView.getState().takeChosen();
    if (food) onChosen(food);
  });

  useEffect(() => {
    if (chosen) take();
  }, [chosen]);
}
