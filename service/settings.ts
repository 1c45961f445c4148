import { resolve } from 'node:path';
import * as v from 'valibot';

function wholeNumber(fallback: number, max = Number.MAX_SAFE_INTEGER) {
  return v.pipe(
    v.optional(v.string(), String(fallback)),
    v.digits('must be a whole number'),
    v.transform(Number),
    v.maxValue(max, `must be at most ${max}`),
  );
}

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

const HeaderName = v.pipe(v.string(), v.regex(/^[\w-]+$/, 'must be the name of a header'));

/** `.env.example` explains each of these. A message never repeats the value, which may be a secret. */
const SettingsSchema = v.object({
  PORT: wholeNumber(8787, 65_535),
  DATA_DIR: folder('./data'),
  WEB_DIR: folder('./dist'),
  WEB_DEV_SERVER: v.optional(address('http')),
  COUNTRY_HEADER: v.optional(HeaderName),
});

export type Settings = v.InferOutput<typeof SettingsSchema>;

/** A reason not to start that the operator can mend; it is shown without a stack trace. */
export class StartError extends Error {}

/** A variable that is set but blank counts as not set. */
export function parseSettings(env: Record<string, string | undefined>): Settings {
  const given = Object.entries(env).flatMap(([name, value]) => (value?.trim() ? [[name, value.trim()]] : []));
  const result = v.safeParse(SettingsSchema, Object.fromEntries(given), { abortPipeEarly: true });
  if (result.success) return result.output;
  throw new StartError(result.issues.map((issue) => `${v.getDotPath(issue)} ${issue.message}.`).join('\n'));
}
