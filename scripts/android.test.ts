/*
 * Checks the settings and the Gradle edits of an Android release as plain values and text, without
 * running Expo or Gradle. One sound set of settings is the base: the refusals spoil it one value
 * at a time, and the signing test adds a key to it.
 */
import { expect, test } from 'vitest';
import { pinSettings, signRelease } from './support/androidRelease';
import { androidSettingFaults } from './support/androidSettings';

const SOUND = { VELMARIS_API_URL: 'https://food.example' };

const TEMPLATE = `buildTypes {
  debug {
    signingConfig signingConfigs.debug
  }
  release {
    // Caution!
    signingConfig signingConfigs.debug
    minifyEnabled true
  }
}`;

test.each([
  ['VELMARIS_API_URL', undefined],
  ['VELMARIS_API_URL', 'http://food.example'],
  ['VELMARIS_API_URL', 'food.example'],
  ['VELMARIS_API_URL', 'https://localhost:8787'],
  ['VELMARIS_UPDATES_URL', 'http://food.example'],
  ['VELMARIS_VERSION_CODE', '1.2'],
  ['VELMARIS_KEYSTORE', 'package.json'],
])('the build refuses %s=%s', (name, value) => {
  // Shows first that the base has no fault, so the single fault below comes from the changed
  // value. `package.json` does exist, so that case fails only for its missing alias.
  expect(androidSettingFaults(SOUND)).toEqual([]);
  expect(androidSettingFaults({ ...SOUND, [name]: value })).toEqual([expect.stringContaining(name)]);
});

test('a release is signed with the given key or with none, and no password is written', () => {
  const env = {
    ...SOUND,
    VELMARIS_KEYSTORE: "/keys/nikos's.jks",
    VELMARIS_KEY_ALIAS: 'upload',
    KEYSTORE_PASSWORD: 'secret',
  };
  expect(signRelease(TEMPLATE, {}).split('release {')[1]).not.toContain('signingConfig');
  expect(signRelease(TEMPLATE, env)).toContain(String.raw`file('/keys/nikos\'s.jks')`);
  expect(signRelease(TEMPLATE, env) + pinSettings('', env)).not.toContain('secret');
  expect(pinSettings('', env)).toContain("'VELMARIS_API_URL', 'https://food.example'");
});
