/*
 * Describes a fixed Android release build that has none of the optional extras.
 */
import type { Build } from './build.port';

export const build: Build = { platform: 'android', development: false, version: '1.0.0' };
