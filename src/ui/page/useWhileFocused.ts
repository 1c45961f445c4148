import { useNavigation } from 'expo-router';
import { type EffectCallback, useEffect } from 'react';

/**
 * Runs an effect for as long as the screen has the focus. The router's own `useFocusEffect` does that too, but draws
 * whoever calls it twice.
 */
export function useWhileFocused(effect: EffectCallback): void {
  const navigation = useNavigation();
  useEffect(() => {
    let stop: ReturnType<EffectCallback>;
    let running = false;
    function arrive() {
      if (!running) stop = effect();
      running = true;
    }
    function leave() {
      if (running) stop?.();
      running = false;
    }

    if (navigation.isFocused()) arrive();
    const listeners = [navigation.addListener('focus', arrive), navigation.addListener('blur', leave)];
    return () => {
      for (const remove of listeners) remove();
      leave();
    };
  }, [effect, navigation]);
}
