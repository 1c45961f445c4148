import { startTransition, useEffect, useState } from 'react';
import { catalogFoodsIfLoaded, preloadCatalogFoods, watchCatalog } from './catalog';

/**
 * While `wanted`, has the catalog loaded, and draws the caller again once it is in and nothing more urgent is left. Whole
 * lists of pictures and scores call this, so they are drawn as a transition, which a press can interrupt.
 */
export function useLoadedCatalog(wanted: boolean): void {
  const [, setFoods] = useState(catalogFoodsIfLoaded);

  useEffect(() => {
    if (!wanted) return;
    const draw = () => startTransition(() => setFoods(catalogFoodsIfLoaded()));
    // It may have come since the caller was drawn.
    if (catalogFoodsIfLoaded()) draw();
    else preloadCatalogFoods();
    return watchCatalog(draw);
  }, [wanted]);
}
