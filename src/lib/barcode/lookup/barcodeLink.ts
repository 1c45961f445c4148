import * as v from 'valibot';
import { cloudFetch } from '@/lib/cloud/client';
import { requireOk } from '@/lib/cloud/failure';
import { bodyInTime } from '@/lib/cloud/timeout';

/** Says which product a barcode opens. */
export interface BarcodeLink {
  code: string;
  /** The product's external id. */
  target: string;
  name: string;
  /** Only on the user's own link, while it waits to be checked. */
  pending?: boolean;
}

const LinkReply = v.object({
  link: v.nullable(v.object({ code: v.string(), target: v.string(), name: v.fallback(v.string(), '') })),
});

/** The link that the service has confirmed, if there is one. Rejects when the service could not be asked. */
export async function findBarcodeLink(code: string): Promise<BarcodeLink | null> {
  const reply = await requireOk(await cloudFetch(`/api/barcodes?code=${encodeURIComponent(code)}`), 'link');
  return v.parse(LinkReply, await bodyInTime(reply.json())).link;
}
