/*
 * Turns key presses into steps through the shop's results, basket changes and opened products.
 * Each key is weighed against the row ids in display order and the row picked so far, and the
 * outcome goes to the results, the basket store or the row actions. The handler answers false for
 * a key it leaves alone and true for one it has used.
 */
import { useIsFocused } from 'expo-router';
import { type RefObject, useEffect, useEffectEvent } from 'react';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { keyOutcome } from '@/lib/prices/browse/listKey';
import { rowsInOrder } from '@/lib/prices/browse/results';
import { listKeys } from '@/platform/input/raw/listKeys';
import type { KeySource } from '@/platform/input/raw/listKeys.port';
import type { TextInputHandle } from '@/ui/text/TextInput';
import type { RowActions } from '../../rows/ProductRow';
import type { FoundProducts } from './useResults';

/** False for a product that isn't in the basket. */
function takeOne(id: string): boolean {
  const { lines, setQty } = useBasket.getState();
  // A quantity of 1 is passed on as 0, so what becomes of an emptied line is up to the store.
  const line = lines.find((candidate) => candidate.id === id);
  if (line) setQty(id, line.qty - 1);
  return line !== undefined;
}

/** Lets a keyboard walk the results and fill the basket, without leaving the search field. */
export function useListKeys(field: RefObject<TextInputHandle | null>, found: FoundProducts, actions: RowActions): void {
  const focused = useIsFocused();

  const onKey = useEffectEvent((key: string, source: KeySource): boolean => {
    const rows = rowsInOrder(found.results, found.elsewhereOpen);
    const outcome = keyOutcome(
      key,
      rows.map(({ id }) => id),
      found.picked,
    );
    if (!outcome) return false;

    if (outcome.kind === 'open') {
      const row = rows.find(({ id }) => id === outcome.id);
      // In a row, Enter belongs to the button that has the focus.
      if (!row || source === 'item') return false;
      field.current?.blur();
      actions.open(row);
      return true;
    }

    // The condition itself lowers the quantity. For a product outside the basket it leaves the key
    // unused and the focus where it was.
    if (outcome.kind === 'takeOne' && !takeOne(outcome.id)) return false;
    if (outcome.kind === 'add') useBasket.getState().add(outcome.id);
    if (outcome.kind === 'pick') found.pick(outcome.id);
    if (outcome.kind === 'end' && !found.elsewhereOpen) found.showMore();
    if (source !== 'field') field.current?.focus();
    return true;
  });

  // The handler is an effect event: it sees the latest rows and pick without being a dependency,
  // so a new pick doesn't restart the watch.
  useEffect(() => (focused ? listKeys.watch(field.current, onKey) : undefined), [focused, field]);
}
