/*
 * Checks what screens hand over: a barcode to teach, and an unknown code that expires.
 */
import { expect, test, vi } from 'vitest';
import { UNKNOWN_CODE_MS, useProductView } from './productView';

/**
 * These actions share one store, so what a test notes stays there for the next.
 */
const { askTeach, takeTeach, noteUnknown, forgetUnknown, recentUnknown } = useProductView.getState();

test('what is handed over can be taken once', () => {
  askTeach('520');
  expect([takeTeach(), takeTeach()]).toEqual(['520', null]);
});

test('an unknown code is offered for ten minutes', () => {
  vi.spyOn(Date, 'now').mockReturnValue(0);
  noteUnknown('520');
  // The limit is exclusive: at exactly ten minutes the code is gone.
  expect([recentUnknown(UNKNOWN_CODE_MS - 1), recentUnknown(UNKNOWN_CODE_MS)]).toEqual(['520', null]);
});

test('forgetting another code leaves the noted one', () => {
  noteUnknown('520');
  forgetUnknown('521');
  expect(recentUnknown()).toBe('520');
  forgetUnknown();
  expect(recentUnknown()).toBeNull();
});
