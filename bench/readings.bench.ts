/*
 * Runs in sequence, because both measurements redirect the shared `build` addresses.
 */
import { measureWithModel } from './readings/withModel';
import { measureWithoutModel } from './readings/withoutModel';

await measureWithModel();
await measureWithoutModel();
