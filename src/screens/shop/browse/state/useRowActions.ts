import { useMemo, useState } from 'react';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { openProduct } from '../../kit/openProduct';
import type { RowActions } from '../../rows/ProductRow';

/** The actions keep their identity, so that a row is drawn again only when it changes itself. */
export function useRowActions(shelf: Shelf | undefined) {
  const [expanded, setExpanded] = useState<string | null>(null);
  const actions = useMemo<RowActions>(
    () => ({
      open: ({ id }) => openProduct(shelf, id),
      toggle: (id) => setExpanded((last) => (last === id ? null : id)),
    }),
    [shelf],
  );
  return { expanded, actions };
}
