import { type Href, router, useNavigation, useRoute } from 'expo-router';
import { STACK_ROUTES } from './tables/stackRoutes';

/**
 * Goes back, or to the screen's natural parent when nothing lies beneath it, as after a reload.
 * The route table knows that parent; pass one that depends on the screen's parameters.
 */
export function useGoBack(parent?: Href): () => void {
  const navigation = useNavigation();
  const { name } = useRoute();

  return () => {
    // `canGoBack` won't do: inside a tab it counts the first tab as something to go back to.
    const stack = navigation.getState();
    if (stack && stack.index > 0) router.back();
    else router.replace(parent ?? STACK_ROUTES[name]?.parent ?? '/');
  };
}
