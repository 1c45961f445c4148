import { startTransition, useEffect, useState } from 'react';
import { loadOnce } from '@/lib/values/promises';
import { whenIdle } from '@/platform/launch/idle';
import { catalogFoodsIfLoaded, preloadCatalogFoods, whenCatalogLoaded } from './catalog';

/** Once for all who wait, so that they are drawn together. */
const timeToDraw = loadOnce(async () => {
  await whenCatalogLoaded();
  await new Promise<void>(whenIdle);
});

/**
 * While `wanted`, has the catalog loaded, and draws the caller again once it is in and nothing more urgent is left. Whole
 * lists of pictures and scores call this, so they are drawn as a transition, which a press can interrupt.
 */
export function useLoadedCatalog(wanted: boolean): void {
  const [, setLoaded] = useState(false);
  const waiting = wanted && !catalogFoodsIfLoaded();

  useEffect(() => {
    if (!waiting) return;
    let isShown = true;
    // Also repeats a load that has failed.
    preloadCatalogFoods();
    timeToDraw().then(() => isShown && startTransition(() => setLoaded(true)));
    return () => {
      isShown = false;
    };
  }, [waiting]);
}
