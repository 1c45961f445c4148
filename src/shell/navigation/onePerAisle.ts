import type { UnknownOutputParams } from 'expo-router';

/** The identity of a prices screen, so that each aisle is a screen of its own on its stack. */
export function onePerAisle(name: string, { c: aisle = '' }: UnknownOutputParams): string {
  return `${name}/${aisle}`;
}
