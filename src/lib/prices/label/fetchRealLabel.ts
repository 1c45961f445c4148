import * as v from 'valibot';
import { isBarcode } from '@/lib/catalog/packs/isBarcode';
import { type LabelTable, LabelTableSchema } from '@/lib/catalog/packs/labelTable';
import { cloudApiUrl, cloudFetch } from '@/lib/cloud/client';
import { requireOk } from '@/lib/cloud/failure';
import { withTimeout } from '@/lib/cloud/timeout';
import { orNull } from '@/lib/values/parse';
import { isWebAddress } from '@/lib/values/text/webAddress';

/** `code` is the product's barcode, where the service knows it. */
type RealLabelResult =
  | { status: 'found'; t: LabelTable; source: string; sourceUrl: string | null; code: string | null }
  | { status: 'none' | 'queued'; code: string | null };

interface LookupOptions {
  /** The user asks to look again. */
  retry?: boolean;
  withSession?: boolean;
}

const TIMEOUT_MS = 45_000;

const code = orNull(v.custom<string>(isBarcode));

const replySchema = v.variant('status', [
  v.object({
    status: v.literal('found'),
    t: LabelTableSchema,
    source: v.fallback(v.string(), 'web'),
    sourceUrl: orNull(v.custom<string>(isWebAddress)),
    code,
  }),
  v.object({ status: v.picklist(['none', 'queued']), code }),
]);

async function lookUp(rowId: string, options: LookupOptions, signal: AbortSignal): Promise<RealLabelResult> {
  const path = `/api/prices/label?id=${encodeURIComponent(rowId)}${options.retry ? '&retry=1' : ''}`;
  const reply = await (options.withSession ? cloudFetch(path, { signal }) : fetch(cloudApiUrl(path), { signal }));
  return v.parse(replySchema, await (await requireOk(reply, 'label')).json());
}

/** The label of a shelf product that has only typical values. Rejects when the service could not be asked. */
export function fetchRealLabel(rowId: string, options: LookupOptions = {}): Promise<RealLabelResult> {
  return withTimeout(TIMEOUT_MS, (signal) => lookUp(rowId, options, signal));
}
