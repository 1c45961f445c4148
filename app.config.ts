// Expo compiles only this file, so its TypeScript imports need a loader.
import 'tsx/cjs';
import { join } from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { withRelease } from './scripts/support/androidRelease';
import { versionCodeOf } from './scripts/support/androidSettings';
import { hashFiles } from './scripts/support/hashFiles';
import type { BuildExtras } from './src/platform/app/build.port';
import { LIGHT } from './src/ui/theme/palettes';
import { SPLASH } from './src/ui/theme/splash';

const { env } = process;

/** The food tables, and all the code that a prepared food passes through. */
const CATALOG_SOURCES = ['catalog', 'ids', 'values'].map((folder) => join(__dirname, 'src/lib', folder));

const extra: BuildExtras = {
  apiUrl: env.VELMARIS_API_URL,
  analyzeUrl: env.VELMARIS_ANALYZE_URL,
  catalogFingerprint: hashFiles(CATALOG_SOURCES),
  ideas: env.VELMARIS_IDEAS === 'on',
  releaseDate: new Date().toISOString(),
};

const SOURCE_SANS = './node_modules/@expo-google-fonts/source-sans-3';

/** The phone's fonts. A browser takes its own from public/fonts. */
const fonts = [
  {
    fontFamily: 'Fraunces',
    fontDefinitions: [
      { weight: 600, path: './assets/fonts/FrauncesGreek_600SemiBold.ttf' },
      { weight: 700, path: './assets/fonts/FrauncesGreek_700Bold.ttf' },
    ],
  },
  {
    fontFamily: 'Source Sans 3',
    fontDefinitions: [
      { weight: 400, path: `${SOURCE_SANS}/400Regular/SourceSans3_400Regular.ttf` },
      { weight: 400, path: `${SOURCE_SANS}/400Regular_Italic/SourceSans3_400Regular_Italic.ttf`, style: 'italic' },
      { weight: 600, path: `${SOURCE_SANS}/600SemiBold/SourceSans3_600SemiBold.ttf` },
      { weight: 700, path: `${SOURCE_SANS}/700Bold/SourceSans3_700Bold.ttf` },
    ],
  },
];

/** Without the last one, Health Connect gives nothing from more than 30 days before access was granted. */
const HEALTH_READS = [
  'WEIGHT',
  'BODY_FAT',
  'HEIGHT',
  'STEPS',
  'DISTANCE',
  'ACTIVE_CALORIES_BURNED',
  'HEALTH_DATA_HISTORY',
];

const config: ExpoConfig = {
  name: 'Velmaris',
  slug: 'velmaris',
  scheme: 'velmaris',
  version: '1.0.0',
  platforms: ['android', 'web'],
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  backgroundColor: LIGHT.paper,
  android: {
    package: 'app.velmaris',
    versionCode: versionCodeOf(env),
    // The template asks for it, for the developer menu.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    permissions: HEALTH_READS.map((data) => `android.permission.health.READ_${data}`),
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon.png',
      backgroundColor: LIGHT.oliveFill,
    },
  },
  // An update reaches only the installs of its own version, whose native code it was made for.
  runtimeVersion: { policy: 'appVersion' },
  updates: { enabled: Boolean(env.VELMARIS_UPDATES_URL), url: env.VELMARIS_UPDATES_URL },
  web: { output: 'single', favicon: './assets/favicon.png' },
  experiments: { typedRoutes: true },
  plugins: [
    ['expo-router', { root: './src/routes', sitemap: false, asyncRoutes: { web: true, default: false } }],
    ['expo-build-properties', { android: { minSdkVersion: 26 } }],
    ['expo-font', { android: { fonts } }],
    ['expo-splash-screen', { image: './assets/splash-icon.png', ...SPLASH }],
    ['expo-audio', { enableBackgroundPlayback: false }],
    'expo-camera',
    'expo-secure-store',
    'expo-sqlite',
    'react-native-health-connect',
  ],
  extra,
};

export default withRelease(config, env);
