import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent, useState } from 'react';
import type { Food } from '@/lib/catalog/food';
import { barcodeOf } from '@/lib/catalog/packs/foodPrices';
import type { LabelTable } from '@/lib/catalog/packs/labelTable';
import { isPkFood, pkIdOf } from '@/lib/catalog/shelf/pkId';
import { isTypicalTable } from '@/lib/catalog/shelf/typicalTable';
import { getRepository } from '@/lib/diary/store/openRepository';
import { adoptLabel } from '@/lib/prices/label/adoptLabel';
import { fetchRealLabel } from '@/lib/prices/label/fetchRealLabel';
import { withRealLabel } from '@/lib/prices/label/realLabel';
import { nutritionRows } from '@/lib/prices/product/nutritionRows';
import { sameJson } from '@/lib/values/json';
import { useAccount } from '@/state/account';
import { useProductView } from '@/state/productView';
import { lookupBarcodeAgain } from '../lookup/fetchPack';

export type LabelState =
  | { status: 'idle' | 'none' | 'queued' | 'same' | 'failed' }
  /** During a quiet look-up the food can still be logged. */
  | { status: 'looking'; quiet: boolean }
  | { status: 'found'; web: boolean; sourceUrl: string | null };

export interface LabelLookup {
  /** With the best values that are known by now. */
  food: Food;
  label: LabelState;
  /** A shelf product's barcode, once the service has told it. */
  code: string | null;
  lookAgain(): void;
}

const LOOKING_QUIETLY: LabelState = { status: 'looking', quiet: true };

/** Looks for a product's own label: by itself for a shelf product with typical values, and again when asked. */
export function useLabelLookup(opened: Food): LabelLookup {
  const queryClient = useQueryClient();
  const [label, setLabel] = useState<LabelState>({ status: 'idle' });
  const [code, setCode] = useState<string | null>(null);
  // Holds only for the record that it improves on: a newer one, as from a newer catalog, is shown as it comes.
  const [improved, setImproved] = useState<{ from: Food; to: Food } | null>(null);
  const food = improved?.from === opened ? improved.to : opened;

  function showFound(better: Food, web: boolean, sourceUrl: string | null = null) {
    setImproved({ from: opened, to: better });
    setLabel({ status: 'found', web, sourceUrl });
  }

  async function lookUpLabel(retry: boolean) {
    const rowId = pkIdOf(food);
    if (!rowId) return;
    setLabel(LOOKING_QUIETLY);

    const withSession = useAccount.getState().user !== null;
    const result = await fetchRealLabel(rowId, { retry, withSession }).catch(() => null);
    if (result) setCode(result.code);
    if (result?.status === 'found') {
      showFound(adoptLabel(queryClient, rowId, food, result.t), result.source === 'web', result.sourceUrl);
    } else {
      setLabel({ status: result?.status ?? 'failed' });
    }
  }

  async function lookUpPackAgain() {
    const barcode = barcodeOf(food);
    if (!barcode) return;
    setLabel({ status: 'looking', quiet: false });

    const pack = await lookupBarcodeAgain(barcode, getRepository());
    if (typeof pack !== 'string' && !sameJson(nutritionRows(pack), nutritionRows(food))) showFound(pack, true);
    else setLabel({ status: pack === 'unreachable' ? 'failed' : 'same' });
  }

  const due = label.status === 'idle' && isPkFood(food) && isTypicalTable(food);
  const lookUpFirst = useEffectEvent(() => void lookUpLabel(false));
  useEffect(() => {
    if (due) lookUpFirst();
  }, [due]);

  useLabelSavedFor(food, (table) => showFound(withRealLabel(food, table), false));

  return {
    food,
    // The typical values must not flash up before the look-up hides them.
    label: due ? LOOKING_QUIETLY : label,
    code,
    lookAgain: () => void (isPkFood(food) ? lookUpLabel(true) : lookUpPackAgain()),
  };
}

/** Takes the table that the label screen has just saved for this food. */
function useLabelSavedFor({ externalId }: Food, onSaved: (table: LabelTable) => void): void {
  const table = useProductView(({ labelled }) => (labelled?.externalId === externalId ? labelled.t : null));
  const report = useEffectEvent(onSaved);

  useEffect(() => {
    if (!table) return;
    report(table);
    useProductView.getState().clearLabelled();
  }, [table]);
}
