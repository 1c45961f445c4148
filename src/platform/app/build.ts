/*
 * Combines the extras of the Expo config with what the running platform reports.
 */
import Constants from 'expo-constants';
import { Platform } from 'react-native';
import type { Build, BuildExtras } from './build.port';

const extras: BuildExtras = Constants.expoConfig?.extra ?? {};

/**
 * The extras are spread first, so that none of them can override the three fields below.
 */
export const build: Build = {
  ...extras,
  platform: Platform.OS === 'web' ? 'web' : 'android',
  development: __DEV__,
  version: Constants.expoConfig?.version,
};
