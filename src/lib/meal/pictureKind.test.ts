/*
 * Checks the order in which a picture is chosen for an item and for a meal, down to the plate that
 * stands in when nothing matches.
 */
import { expect, test } from 'vitest';
import { pictureKindFromItem, pictureKindFromMeal } from './pictureKind';
import { aMeal, anItem } from './testing/meals';

test('an item is drawn by its kind, else by any of its labels', () => {
  expect(pictureKindFromItem(anItem({ kind: 'soup', label: 'Κακαβιά' }))).toBe('soup');
  expect(pictureKindFromItem(anItem({ rawModelLabel: 'grilled octopus' }))).toBe('seafood');
  expect(pictureKindFromItem(anItem())).toBe('plate');
});

test('a meal is drawn by its dish name, else by its first item even when that is hidden', () => {
  const items = [anItem({ kind: 'coffee', visible: false }), anItem({ kind: 'toast' })];
  // The dish name wins here although the first item has a kind of its own. "Brunch" below matches
  // no kind, so the hidden coffee decides.
  expect(pictureKindFromMeal(aMeal({ dishNameEl: 'Μουσακάς', items }))).toBe('moussaka');
  expect(pictureKindFromMeal(aMeal({ dishNameEn: 'Brunch', items }))).toBe('coffee');
  expect(pictureKindFromMeal(aMeal())).toBe('plate');
});
