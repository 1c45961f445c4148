import { sameJson } from '@/lib/values/json';
import { useSettings } from '@/state/settings';
import type { Shelf } from '../shelf/shelf';
import { namesToKeep, underCurrentIds } from './linesOnShelf';
import { useBasket } from './useBasket';

let rows: Shelf['rows'] = new Map();

/** A saved basket takes the new ids only with its next change, or devices with different catalogs would undo each other. */
function fitToShelf(): void {
  if (!useBasket.hasLoaded() || !useSettings.hasLoaded()) return;
  const held = useBasket.getState();
  const lines = underCurrentIds(held.lines, rows);
  const everyLine = [...lines, ...held.saved.flatMap((basket) => basket.lines)];
  const names = namesToKeep(everyLine, rows, held.names);
  if (!sameJson(lines, held.lines)) useBasket.setState({ lines });
  else if (!sameJson(names, held.names)) useBasket.setState({ names });
}

/** Keeps the open basket under this shelf's ids, and the names of what any basket holds, from now on. */
export function followShelf(shelf: Shelf): void {
  rows = shelf.rows;
  useBasket.subscribe(fitToShelf);
  fitToShelf();
}
