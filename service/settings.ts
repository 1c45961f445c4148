/*
 * Turns environment variables into one typed settings object, or refuses to start with a message
 * for the operator. `loadSettings` merges in `.env` and hands the environment to `parseSettings`,
 * which drops blank values, runs the schema over the rest and then checks the settings that depend
 * on each other. The schema both validates and converts: digits become numbers, paths become
 * absolute and defaults fill the gaps. Each refusal here is a `StartError`.
 */
import { existsSync } from 'node:fs';
import { resolve } from 'node:path';
import * as v from 'valibot';
import { MIN_PASSWORD_LENGTH } from '@/lib/admin/accounts/wire';
import { Email } from './http/fields';

/**
 * The fallback passes through the same pipe as a given value, so it must itself be digits within
 * `max`. Signs, decimals and exponents fail. Zero passes unless `AtLeastOne` follows, and digits
 * too large for an exact number are refused by the default maximum.
 */
function wholeNumber(fallback: number, max = Number.MAX_SAFE_INTEGER) {
  return v.pipe(
    v.optional(v.string(), String(fallback)),
    v.digits('must be a whole number'),
    v.transform(Number),
    v.maxValue(max, `must be at most ${max}`),
  );
}

/**
 * Relative paths, the fallback included, are resolved against the directory the process was
 * started in.
 */
function folder(fallback: string) {
  return v.pipe(
    v.optional(v.string(), fallback),
    v.transform((path) => resolve(path)),
  );
}

function address(...schemes: string[]) {
  const starts = schemes.map((scheme) => `${scheme}://`);
  return v.pipe(
    v.string(),
    v.check(
      (url) => URL.canParse(url) && starts.some((start) => url.startsWith(start)),
      `must be an address that begins with ${starts.join(' or ')}`,
    ),
  );
}

/** An address to which paths are appended. */
const BaseUrl = v.pipe(
  address('https', 'http'),
  v.transform((url) => url.replace(/\/+$/, '')),
);

const Rates = v.pipe(
  v.optional(v.string(), '0/0/0'),
  v.regex(/^\d+(\.\d+)?(\/\d+(\.\d+)?){2}$/, 'must be three numbers, as input/audio/output'),
  v.transform((text) => {
    // The pattern has already ensured three numbers without signs, so `1.5/0/6` gives input 1.5,
    // audio 0 and output 6. The defaults only satisfy the type checker.
    const [input = 0, audio = 0, output = 0] = text.split('/').map(Number);
    return { input, audio, output };
  }),
);

/**
 * Works on numbers, so it has to come after `wholeNumber` in a pipe.
 */
const AtLeastOne = v.minValue<number, 1, string>(1, 'must be at least 1');
const HeaderName = v.pipe(v.string(), v.regex(/^[\w-]+$/, 'must be the name of a header'));
/**
 * The message is set here because valibot's default texts quote the value received.
 */
const Mailbox = v.message(Email, 'must be an email address');

/** `.env.example` explains each of these. A message never repeats the value, which may be a secret. */
const SettingsSchema = v.object({
  PORT: wholeNumber(8787, 65_535),
  HOST: v.optional(v.string(), '0.0.0.0'),
  PUBLIC_URL: v.optional(
    v.pipe(
      address('https', 'http'),
      v.transform((url) => new URL(url).origin),
    ),
  ),
  WEB_DIR: folder('./dist'),
  WEB_DEV_SERVER: v.optional(address('http')),
  COUNTRY_HEADER: v.optional(HeaderName),
  CLIENT_IP_HEADER: v.optional(HeaderName),

  DATA_DIR: folder('./data'),
  DATABASE_URL: v.optional(address('postgres', 'postgresql')),
  SHELF_CATALOG_FILE: v.optional(v.string()),
  PRODUCT_PHOTO_DIR: v.optional(v.string()),

  SMTP_URL: v.optional(address('smtp', 'smtps')),
  MAIL_FROM: v.optional(v.pipe(v.string(), v.includes('@', 'must hold an email address'))),
  FEEDBACK_EMAIL: v.optional(Mailbox),

  FIRST_USER_EMAIL: v.optional(Mailbox),
  LOCAL_SIGN_UP: v.optional(v.picklist(['open', 'closed'], 'must be open or closed'), 'open'),
  INVITES_PER_PERSON: wholeNumber(5, 999),
  SIGN_UPS_PER_DAY: wholeNumber(200),
  CLIENT_CODES_PER_HOUR: wholeNumber(60),
  ADMIN_PASSWORD: v.optional(
    v.pipe(v.string(), v.minLength(MIN_PASSWORD_LENGTH, `must have at least ${MIN_PASSWORD_LENGTH} characters`)),
  ),

  MODEL_URL: v.optional(BaseUrl),
  MODEL_KEY: v.optional(v.string()),
  MODEL_NAME: v.optional(v.string()),
  MODEL_RATES: Rates,
  // The app gives up after a minute.
  MODEL_TIMEOUT_SECONDS: v.pipe(wholeNumber(50, 55), AtLeastOne),
  READINGS_PER_DAY: v.pipe(wholeNumber(30, 100_000), AtLeastOne),
  TRANSCRIBE_URL: v.optional(BaseUrl),
  TRANSCRIBE_KEY: v.optional(v.string()),
  TRANSCRIBE_NAME: v.optional(v.string()),
  TRANSCRIBE_RATES: Rates,

  FOOD_DATABASE: v.optional(v.picklist(['on', 'off'], 'must be on or off'), 'on'),
  FOOD_DATABASE_URL: v.optional(BaseUrl, 'https://world.openfoodfacts.org'),
  FOOD_SEARCH_URL: v.optional(BaseUrl, 'https://search.openfoodfacts.org'),
});

/**
 * The type after conversion: `PORT` is a number here, though the environment holds text.
 */
export type Settings = v.InferOutput<typeof SettingsSchema>;
export const SETTING_NAMES = Object.keys(SettingsSchema.entries);

/** A reason not to start that the operator can mend; it is shown without a stack trace. */
export class StartError extends Error {}

/** The environment holds over `.env`. */
export function loadSettings(): Settings {
  // `loadEnvFile` throws when there is no file, hence the test. It writes into `process.env`,
  // which the next line reads.
  if (existsSync('.env')) process.loadEnvFile();
  return parseSettings(process.env);
}

/** A variable that is set but blank counts as not set. */
export function parseSettings(env: Record<string, string | undefined>): Settings {
  // Omitting blank entries lets the defaults apply: `PORT=` gives 8787, and `PORT=" 80 "` is read
  // as `80`.
  const given = Object.entries(env).flatMap(([name, value]) => (value?.trim() ? [[name, value.trim()]] : []));
  // Stops at the first complaint within a variable, but still gathers those of different
  // variables, so that one start reports them together.
  const result = v.safeParse(SettingsSchema, Object.fromEntries(given), { abortPipeEarly: true });
  if (!result.success) {
    throw new StartError(result.issues.map((issue) => `${v.getDotPath(issue)} ${issue.message}.`).join('\n'));
  }
  // Runs only once each setting is valid by itself.
  checkCombinations(result.output);
  return result.output;
}

/** Some settings are of no use without another. */
function checkCombinations(settings: Settings): void {
  if (settings.SMTP_URL && !(settings.MAIL_FROM && settings.PUBLIC_URL)) {
    throw new StartError('SMTP_URL needs MAIL_FROM, the sender, and PUBLIC_URL, where the links in mails lead.');
  }
  // Refuses exactly one of the two; both or neither will do.
  if (Boolean(settings.MODEL_NAME) !== Boolean(settings.MODEL_URL)) {
    throw new StartError('MODEL_URL and MODEL_NAME need each other.');
  }
  // A transcription address needs its own name, even if a model is set up. A name without an
  // address is fine as long as `MODEL_URL` is there.
  const lacksName = settings.TRANSCRIBE_URL && !settings.TRANSCRIBE_NAME;
  const lacksAddress = settings.TRANSCRIBE_NAME && !settings.TRANSCRIBE_URL && !settings.MODEL_URL;
  if (lacksName || lacksAddress) {
    throw new StartError('Transcription needs TRANSCRIBE_NAME, and an address in TRANSCRIBE_URL or MODEL_URL.');
  }
}
