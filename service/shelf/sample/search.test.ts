/*
 * Runs searches over one sample shelf and checks what comes back. The shelf is built once as the
 * module loads, from a sample catalog for a fixed date, and all cases share it. The first group
 * only asks that the expected aisle turns up somewhere in the results, while the second is
 * stricter and looks at the first row alone, under two sort orders. The expected Greek names come
 * from the sample tables, so renaming an aisle or a product there can fail a case here.
 */
import { expect, test } from 'vitest';
import { searchShelf } from '@/lib/prices/search/searchShelf';
import { shelfOf } from '@/lib/prices/shelf/shelf';
import { sampleCatalog } from './sampleCatalog';

/**
 * The date is fixed so that a run does not depend on the day it happens. The cases share this
 * shelf, so none of them may change it.
 */
const shelf = shelfOf(sampleCatalog('2025-03-14'));

// These queries name a kind of food, not a product: no lentil row has "όσπρια" in its names, and
// no feta row has "τυρί", yet both must be found.
test.each([
  ['μακαρόνια', 'Σπαγγέτι'],
  ['pasta', 'Σπαγγέτι'],
  ['όσπρια', 'Φακές'],
  ['τυρί', 'Φέτα'],
])('%s finds what is one by its kind, such as %s', (query, aisle) => {
  // The limit of 200 leaves room for matches far down the list, since rank does not matter here.
  // On an array, toContain wants an element equal to the aisle name, not one that merely includes
  // it.
  expect(searchShelf(shelf, query, { limit: 200 }).rows.map(({ c }) => c)).toContain(aisle);
});

// Pairs cover Greek and English queries, unfinished words such as "γιαού", inflected forms such as
// "κιμά", and phrases where one word could mislead: "γάλα αμυγδάλου" must lead to the almond drink
// and not to a dairy milk.
test.each([
  ['αλάτι', 'Αλάτι'],
  ['salmon', 'Σολομός'],
  ['ηλιέλαιο', 'Ηλιέλαιο'],
  ['almonds', 'Αμύγδαλα'],
  ['γάλα αμυγδάλου', 'Ρόφημα Αμυγδάλου'],
  ['shrimp', 'Γαρίδες'],
  ['chips', 'Πατατάκια'],
  ['τσιπς', 'Πατατάκια'],
  ['σκυλοτροφή', 'Ξηρά Τροφή Σκύλου'],
  ['ελιά', 'Ελιές'],
  ['κιμά', 'Κιμάς'],
  ['γιαού', 'Γιαούρτι'],
  ['μαύρη σοκολάτα', 'Σοκολάτα Υγείας'],
  ['milk chocolate', 'Σοκολάτα Γάλακτος'],
  ['τυρί σε φέτες', 'Τυρί'],
  ['γιαούρτι με μέλι', 'Γιαούρτι'],
  ['κοτόπουλο κατεψυγμένο', 'Κοτόπουλο'],
  ['frozen chicken', 'Κοτόπουλο'],
])('%s finds %s first, by relevance and by price', (query, name) => {
  // Sorting by price must not let a cheaper but weaker match move ahead of the right product, so
  // both orders have to give the same kind of first row. The const assertion keeps the two literal
  // types, where a plain array would widen them to string.
  for (const order of ['relevance', 'price'] as const) {
    const [first] = searchShelf(shelf, query, { order }).rows;
    // On a string, toContain is a substring test: the expected name must come straight after b and
    // one space, but more may follow, so "Αλάτι" accepts "Αλάτι Θαλασσινό Ψιλό". With no rows,
    // first is undefined and the case fails.
    expect(first?.n).toContain(`${first?.b} ${name}`);
  }
});
