/*
 * Holds the made-up price histories against the catalog they belong to. Each line pairs one
 * chain's price of a product with that chain's changes, oldest first. The tests gather the lines
 * that break a rule and expect none, so a failure shows the products.
 */
import { expect, test } from 'vitest';
import { shiftLocalDate } from '@/lib/time/localDate';
import { sampleHistory } from './history';
import { sampleCatalog } from './sampleCatalog';

const DAY = '2025-03-14';

const LINES = sampleCatalog(DAY).products.flatMap((row) => {
  const history = sampleHistory(row, DAY);
  return row.p.map(([chain, price, , onOffer]) => ({
    name: row.n,
    price,
    onOffer,
    changes: history.filter(({ retailer }) => retailer === chain),
  }));
});

test('every price has a year of history that ends at it', () => {
  const yearAgo = shiftLocalDate(DAY, -365);
  const faulty = LINES.filter(({ price, changes }) => {
    const [first, last] = [changes[0], changes.at(-1)];
    return !first || first.observed > yearAgo || last?.price !== price || last.observed > DAY;
  });
  expect(faulty).toEqual([]);
});

test('every offer is at least a fifth below all prices of the 30 days before it', () => {
  const offers = LINES.filter(({ onOffer }) => onOffer);
  const falseOffers = offers.filter(({ price, changes }) => {
    const monthBefore = shiftLocalDate(changes.at(-1)?.observed ?? DAY, -30);
    // The price in force when the 30 days began was set on or before their first day, so the
    // search goes back to that change. The slice then leaves out the last change, the offer
    // itself. An earlier price of 2.00 allows an offer of 1.60 at most.
    const inForce = changes.findLastIndex(({ observed }) => observed <= monthBefore);
    return changes.slice(inForce, -1).some((earlier) => price > 0.8 * earlier.price + 1e-9);
  });
  expect(offers.length).toBeGreaterThan(1);
  expect(falseOffers.map(({ name }) => name)).toEqual([]);
});
