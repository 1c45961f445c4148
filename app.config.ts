// Expo compiles only this file, so its TypeScript imports need a loader.
import 'tsx/cjs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { hashFiles } from './scripts/support/hashFiles';
import type { BuildExtras } from './src/platform/app/build.port';

const { env } = process;

/** The food tables, and all the code that a prepared food passes through. */
const CATALOG_SOURCES = ['catalog', 'ids', 'values'].map((folder) => join(__dirname, 'src/lib', folder));

const extra: BuildExtras = {
  apiUrl: env.VELMARIS_API_URL,
  analyzeUrl: env.VELMARIS_ANALYZE_URL,
  catalogFingerprint: hashFiles(CATALOG_SOURCES),
  priceSource: env.VELMARIS_PRICE_SOURCE,
  ideas: env.VELMARIS_IDEAS === 'on',
  releaseDate: new Date().toISOString(),
};

const config: ExpoConfig = {
  name: 'Velmaris',
  slug: 'velmaris',
  scheme: 'velmaris',
  version: '1.0.0',
  platforms: ['android', 'web'],
  userInterfaceStyle: 'light',
  android: { package: 'app.velmaris' },
  web: { output: 'single' },
  experiments: { typedRoutes: true },
  plugins: [
    ['expo-router', { root: './src/routes', asyncRoutes: { web: true, default: false } }],
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    'expo-secure-store',
    'expo-sqlite',
  ],
  extra,
};

export default config;
