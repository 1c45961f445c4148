import { createPersistedStore } from './persisted';

interface ShopView {
  /** Tiles and not a list. Only a wide window has the choice. */
  grid: boolean;
}

interface ShopViewActions {
  setGrid(grid: boolean): void;
}

export const useShopView = createPersistedStore<ShopView, ShopViewActions>(
  { key: 'velmaris.shopView', defaults: { grid: true }, parse: ({ grid }) => ({ grid: grid !== false }) },
  (set) => ({ setGrid: (grid) => set({ grid }) }),
);
