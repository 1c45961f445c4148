import type { UnknownOutputParams } from 'expo-router';

/**
 * The identity of a food search: what it was opened for. Today draws a plain search ahead of time, and a
 * replacing navigation would take that one over as it is, with none of its own parameters.
 */
export function onePerPurpose(name: string, params: UnknownOutputParams): string {
  const own = Object.entries(params).filter(([param]) => !param.startsWith('__'));
  return `${name}/${own.sort().join('/')}`;
}
