/*
 * Derives broken, odd and oversized requests from one good sample of a route. Each small attempt
 * carries a text that names its fault, so a failing test can tell what was wrong. The body is
 * walked to its depths and rebuilt around one replaced value at a time, while the sample itself
 * stays as it was.
 */
import { isRecord } from '@/lib/values/json';
import { MEGABYTE } from '../http/input';
import type { SampleRequest } from './sampleRequest';

export interface Attempt {
  /** What is wrong with it. */
  fault: string;
  query?: Record<string, string>;
  body?: string;
  contentType?: string;
}

const ODD_TEXTS = ['', ' ', '../../etc/passwd', "'; drop table people; --", '__proto__', '\ud83d', 'x'.repeat(5000)];
const ODD_VALUES = [...ODD_TEXTS, '0000-00-00', '2025-02-31', '9999-12-31T23:59:59-23:00', -1, 0.5, 1e308, null];
/**
 * Spaces after a JSON value are legal, so the body stays well-formed however long it gets. The
 * block is made once and shared.
 */
const PADDING = new Blob([Buffer.alloc(64 * MEGABYTE, ' ')]);

export function intact({ query, body }: SampleRequest): Attempt {
  return { fault: 'nothing', query, body: body && JSON.stringify(body) };
}

/** Requests that no route may take. */
export function malformed(sample: SampleRequest): Attempt[] {
  const good = intact(sample);
  // A string gets a NUL at its end; besides, a list turns into text and any other value into a
  // list.
  const spoiled = [
    ...inBody(sample, (value) => (typeof value === 'string' ? [`${value}\0`] : [])),
    ...inBody(sample, (value) => [Array.isArray(value) ? 'no list' : [[]]]),
    ...inQuery(sample, ['a\0']),
  ];
  if (!good.body) return spoiled;

  // Puts the extra in front by replacing the opening brace: {"a":1} with 7 becomes
  // {"extra":7,"a":1}. The sample body must have a property, or a stray comma is left.
  const withExtra = (extra: string) => `{"extra":${extra},${good.body?.slice(1)}`;
  return [
    ...spoiled,
    ...['', '{"a":', 'null', '[]', '7', '{}'].map((body) => ({ ...good, fault: `the body ${body}`, body })),
    { ...good, fault: 'deep nesting', body: withExtra('['.repeat(5000) + ']'.repeat(5000)) },
    { ...good, fault: 'a NUL in a key', body: withExtra('{"\\u0000":1}') },
    { ...good, fault: 'a form', contentType: 'text/plain' },
  ];
}

/** Requests that a route may take or refuse, but must not trip over. */
export function odd(sample: SampleRequest): Attempt[] {
  return [...inBody(sample, () => ODD_VALUES), ...inQuery(sample, ODD_TEXTS)];
}

/** Well-formed, and larger than any route takes. */
export function oversize({ body }: SampleRequest): Blob {
  return new Blob([JSON.stringify(body), PADDING]);
}

function inQuery(sample: SampleRequest, texts: string[]): Attempt[] {
  return Object.keys(sample.query ?? {}).flatMap((key) =>
    texts.map((text) => ({ ...intact(sample), fault: faultAt(key, text), query: { ...sample.query, [key]: text } })),
  );
}

/** One attempt for each value at any depth of the body, and each replacement for it. */
function inBody(sample: SampleRequest, replacements: (value: unknown) => unknown[]): Attempt[] {
  // The root has an empty path and is not replaced itself. For {a:{b:1}} the path .a comes first,
  // then .a.b.
  function* variants(value: unknown, path: string): Generator<[string, unknown]> {
    if (path) for (const other of replacements(value)) yield [faultAt(path, other), other];
    if (!isRecord(value) && !Array.isArray(value)) return;
    for (const [key, entry] of Object.entries(value)) {
      for (const [fault, other] of variants(entry, `${path}.${key}`)) {
        // Copies the level before it sets the key, since the next variant starts from the same
        // value.
        yield [fault, Object.assign(structuredClone(value), { [key]: other })];
      }
    }
  }
  return [...variants(sample.body, '')].map(([fault, body]) => ({
    ...intact(sample),
    fault,
    body: JSON.stringify(body),
  }));
}

function faultAt(path: string, value: unknown): string {
  return `${path} = ${JSON.stringify(value).slice(0, 40)}`;
}
