import { expect, test } from 'vitest';
import { keyOutcome } from './listKey';

test.each([
  ['ArrowDown', null, { kind: 'pick', id: 'a' }],
  ['ArrowDown', 'b', { kind: 'end' }],
  ['ArrowUp', 'a', { kind: 'pick', id: null }],
  ['Escape', 'b', { kind: 'pick', id: null }],
  ['=', 'b', { kind: 'add', id: 'b' }],
  ['-', null, null],
  ['Enter', 'gone', null],
  ['m', 'a', null],
])('%s with %s picked', (key, picked, outcome) => {
  expect(keyOutcome(key, ['a', 'b'], picked)).toEqual(outcome);
});
