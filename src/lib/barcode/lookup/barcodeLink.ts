import * as v from 'valibot';
import { cloudFetch } from '@/lib/cloud/client';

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
  link: v.object({ code: v.string(), target: v.string(), name: v.fallback(v.string(), '') }),
});

/** The link that the service has confirmed. Never fails: a lookup goes on without one. */
export async function findBarcodeLink(code: string): Promise<BarcodeLink | null> {
  try {
    const reply = await cloudFetch(`/api/barcodes?code=${encodeURIComponent(code)}`);
    return reply.ok ? v.parse(LinkReply, await reply.json()).link : null;
  } catch {
    return null;
  }
}
