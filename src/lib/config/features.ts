/*
 * Switches for optional features; `ideas` needs a build value of exactly `true`.
 */
import { build } from '@/platform/app/build';

export const FEATURES: Readonly<Record<'cloudSync' | 'ideas', boolean>> = {
  cloudSync: true,
  ideas: build.ideas === true,
};
