/*
 * Pins down which environments parseSettings refuses and with what message, how it treats blank
 * variables, and that .env.example keeps up with SETTING_NAMES.
 */
import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { parseSettings, SETTING_NAMES } from './settings';

// A string need only occur within the message. The pattern for DATABASE_URL also fails if the
// password follows in the text, so the error may not repeat the address.
test.each([
  [{ PORT: '80a' }, 'PORT must be a whole number.'],
  [{ PORT: '70000' }, 'PORT must be at most 65535.'],
  [{ DATABASE_URL: 'mysql://me:secret@db' }, /^DATABASE_URL must be an address that begins with postgres(?!.*secret)/],
  [{ PUBLIC_URL: 'velmaris.example' }, 'PUBLIC_URL must be an address'],
  [{ FIRST_USER_EMAIL: 'me' }, 'FIRST_USER_EMAIL must be an email address.'],
  [{ LOCAL_SIGN_UP: 'no' }, 'LOCAL_SIGN_UP must be open or closed.'],
  [{ SMTP_URL: 'smtp://mail.example', MAIL_FROM: 'me@example.com' }, 'SMTP_URL needs'],
  [{ MODEL_URL: 'http://localhost:11434/v1' }, 'MODEL_URL and MODEL_NAME need each other.'],
  [{ TRANSCRIBE_NAME: 'whisper' }, 'Transcription needs'],
  [{ MODEL_RATES: '0.3/2.5' }, 'MODEL_RATES must be three numbers'],
  [{ READINGS_PER_DAY: '0' }, 'READINGS_PER_DAY must be at least 1.'],
])('%j stops the start', (env, message) => {
  expect(() => parseSettings(env)).toThrow(message);
});

test('a blank variable counts as not set', () => {
  expect(parseSettings({ PORT: ' ', SMTP_URL: '' })).toEqual(parseSettings({}));
});

test('.env.example lists every setting, each with a value that works', () => {
  // Picks up lines such as "#PORT=80" with nothing between the sign and the name, so prose after
  // "# " is skipped. The path is relative to the working directory.
  const listed = Object.fromEntries(
    [...readFileSync('.env.example', 'utf8').matchAll(/^#([A-Z_]+)=(.*)$/gm)].map(([, name, value]) => [name, value]),
  );
  expect(Object.keys(listed).sort()).toEqual([...SETTING_NAMES].sort());
  // The values are parsed together, so settings that need each other must also agree.
  expect(() => parseSettings(listed)).not.toThrow();
});
