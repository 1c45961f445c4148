/*
 * Checks the hook alone, and then in a list whose order changes while it is still growing. `Rows`
 * reports each count it has drawn, and `Products` records it and switches the order after the
 * second one.
 */
import { render, renderHook } from '@testing-library/react-native';
import { useDeferredValue, useEffect, useState } from 'react';
import { useGrowingList } from './useGrowingList';

test('a list grows to its end, but not while another is being looked for', () => {
  const list = { key: 'mil', total: 50, screenful: 12, paused: true };
  const { result, rerender } = renderHook(useGrowingList, { initialProps: list });
  expect(result.current).toBe(12);

  rerender({ ...list, paused: false });
  expect(result.current).toBeGreaterThanOrEqual(50);
  // Pausing again must not take back rows that are already drawn.
  rerender(list);
  expect(result.current).toBeGreaterThanOrEqual(50);

  // Another key starts again at one screenful, even while paused.
  rerender({ ...list, key: 'milk' });
  expect(result.current).toBe(12);
});

interface RowsProps {
  order: string;
  onDrawn: (rows: string) => void;
}

function Rows({ order, onDrawn }: RowsProps) {
  const count = useGrowingList({ key: order, total: 50, screenful: 12, paused: false });
  useEffect(() => onDrawn(`${count} by ${order}`), [count, order, onDrawn]);
  return null;
}

function Products({ drawn }: { drawn: string[] }) {
  const [order, setOrder] = useState('name');
  // Kept in state so that it stays the same function; a new one on each render would run the
  // effect in `Rows` again and record the same rows twice.
  const [onDrawn] = useState(() => (rows: string) => {
    drawn.push(rows);
    if (rows === '24 by name') setOrder('price');
  });
  return <Rows order={useDeferredValue(order)} onDrawn={onDrawn} />;
}

test('another order does not wait for the rest of the list', () => {
  const drawn: string[] = [];
  render(<Products drawn={drawn} />);
  // Had the new order waited for the old list, 36, 48 and 60 by name would stand before the first
  // rows by price.
  expect(drawn.slice(0, 4)).toEqual(['12 by name', '24 by name', '12 by price', '24 by price']);
});
