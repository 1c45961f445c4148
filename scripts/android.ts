/*
 * Checks the settings, exports the Android bundle, makes sure that it is Hermes bytecode, and only
 * then generates the native project under `android/`. Each step ends the process when it fails, so
 * a bad setting costs no export.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { androidSettingFaults, versionCodeOf } from './support/androidSettings';
import { runExpo } from './support/expo';

const FOLDER = 'dist-android';
const HERMES_MAGIC = 'c61fbc03';

// Comes before the check, which reads `process.env`. Variables already set in the shell win over
// the file's.
if (existsSync('.env')) process.loadEnvFile();
const faults = androidSettingFaults(process.env);
if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}

runExpo(['export', '--platform', 'android', '--output-dir', FOLDER]);

const bundles = join(FOLDER, '_expo/static/js/android');
for (const name of readdirSync(bundles)) {
  const bundle = readFileSync(join(bundles, name));
  // The first four bytes, as eight hex digits.
  if (bundle.toString('hex', 0, 4) !== HERMES_MAGIC) throw new Error(`${name} is not Hermes bytecode`);
  console.log(`Android bundle: ${(bundle.length / 1e6).toFixed(1)} MB of Hermes bytecode`);
}

runExpo([
  'prebuild',
  '--platform',
  'android',
  '--no-install',
  '--clean',
  '--skip-dependency-update',
  'react,react-native',
]);
console.log(`Android project: android/, version code ${versionCodeOf(process.env)}`);
if (!process.env.VELMARIS_KEYSTORE)
  console.log('Without VELMARIS_KEYSTORE its release is unsigned, and no phone installs it.');
