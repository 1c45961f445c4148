import { useLayoutEffect, useRef, useState } from 'react';
import { normalizeBarcode } from '@/lib/barcode/barcode';
import type { BarcodeLink } from '@/lib/barcode/lookup/barcodeLink';
import { refreshBarcode } from '@/lib/barcode/lookup/fetchPack';
import { lookUpScan } from '@/lib/barcode/lookup/lookUpScan';
import { type BarcodeMiss, staleable } from '@/lib/barcode/lookup/lookupBarcode';
import type { Food } from '@/lib/catalog/food';
import { getRepository } from '@/lib/diary/store/openRepository';
import { useProductView } from '@/state/productView';

export interface LookupHandlers {
  /** The scanner stays busy until a returned promise settles. */
  onFound(food: Food, link?: BarcodeLink): void | Promise<void>;
  /** Takes every readable code, found or not, in place of `onFound` and of a miss. */
  onCode?(code: string, food: Food | null, link?: BarcodeLink): void;
}

/** The one path that read and typed codes take, one at a time. */
export function useCodeLookup(handlers: LookupHandlers) {
  const [lookingUp, setLookingUp] = useState(false);
  const [miss, setMiss] = useState<BarcodeMiss | null>(null);
  // A ref as well as the state: a second read before the next render would still see the state as false.
  const inFlight = useRef<symbol | null>(null);
  // Null once the scanner has closed: a late answer must not log a meal behind the user's back.
  const host = useRef<LookupHandlers | null>(handlers);
  useLayoutEffect(() => {
    host.current = handlers;
    return () => {
      host.current = null;
    };
  });

  async function resolve(started: symbol, raw: string, type: string | null) {
    const lookup = await lookUpScan(raw, type);
    if (!host.current || inFlight.current !== started) return;
    const { onFound, onCode } = host.current;
    if (lookup.status === 'unreadable') return setMiss(lookup);

    if (lookup.status !== 'found') {
      if (onCode) return onCode(lookup.code, null);
      if (lookup.status === 'unknown') useProductView.getState().noteUnknown(lookup.code);
      return setMiss(lookup);
    }

    const code = normalizeBarcode(raw, type) ?? raw;
    if (onCode) return onCode(lookup.link?.code ?? code, lookup.food, lookup.link);
    if (staleable(lookup)) void refreshBarcode(code, getRepository());
    useProductView.getState().forgetUnknown();
    await onFound(lookup.food, lookup.link);
  }

  async function lookUp(raw: string, type: string | null = null) {
    if (inFlight.current) return;
    const started = Symbol(raw);
    inFlight.current = started;
    setLookingUp(true);
    setMiss(null);
    await resolve(started, raw, type).catch((failure) => console.warn('barcode not looked up', failure));
    if (inFlight.current === started) endLookup();
  }

  function endLookup() {
    inFlight.current = null;
    setLookingUp(false);
  }

  /** Drops the last answer, also one that is still to come. */
  function forget() {
    endLookup();
    setMiss(null);
  }

  return { lookingUp, miss, lookUp, isInFlight: () => inFlight.current !== null, forget };
}
