/*
 * Runs the same web build that the screenshots start with.
 */
import { buildWeb } from './support/webBuild';

await buildWeb();
