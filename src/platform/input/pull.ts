/*
 * Leaves pulling to the platform's own refresh control and never reports.
 */
import type { Pull } from './pull.port';

export const pull: Pull = { hasControl: true, watch: () => () => {} };
