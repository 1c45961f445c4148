/*
 * Gathers the translated texts, the locale and the formatting functions that depend on them, so
 * that callers word amounts and names alike. The shelf may still be undefined: names then come
 * from the basket's own list or a fallback text, and chains show their id.
 */
import { useT, useUiLocale } from '@/i18n/useT';
import { timesQty } from '@/lib/prices/basket/basketListText';
import { useBasket } from '@/lib/prices/basket/useBasket';
import type { TwoShops } from '@/lib/prices/compare/basketAnswers';
import { euros, packLabel, perUnitLabel } from '@/lib/prices/format';
import { rowName } from '@/lib/prices/shelf/names';
import type { Shelf } from '@/lib/prices/shelf/shelf';
import { dotted } from '@/lib/values/text/dotted';

const NO_PRICE = '—';

/** How the basket and the household write money, chains and products. */
export function useWording(shelf: Shelf | undefined) {
  const t = useT();
  const locale = useUiLocale();
  const names = useBasket((basket) => basket.names);
  const money = (amount: number) => euros(locale).format(amount);
  const chainName = (id: string) => shelf?.catalog.retailers?.[id] ?? id;

  return {
    t,
    locale,
    money,
    chainName,
    unitPrice: (price: number, unit: string) => `${money(price)}/${perUnitLabel(unit, t.shopPieces)}`,
    // The check is for a number, not for truthiness, so a price of 0 is still written as money
    // while null and undefined give the dash.
    linePrice: (qty: number, price: number | null | undefined) =>
      typeof price === 'number' ? timesQty(qty, money(price)) : NO_PRICE,
    productName(id: string) {
      // The shelf's row wins; the name kept with the basket serves for a product the shelf does
      // not hold.
      const named = shelf?.rows.get(id) ?? names.find((name) => name.id === id);
      return named ? rowName(named, locale) : t.basketUnknownProduct;
    },
    pack(id: string) {
      const row = shelf?.rows.get(id);
      return packLabel(row?.q, row?.u, t.shopPieces);
    },
    pairName: ({ retailers }: TwoShops) => retailers.map(chainName).join(' + '),
    pairDetail({ retailers, picks, saving }: TwoShops) {
      // `picks` holds a chain id for each product. With the values a, a, b and the retailers a and
      // b, the shares read 2 from a and 1 from b.
      const count = (chainId: string) => [...picks.values()].filter((picked) => picked === chainId).length;
      const shares = retailers.map((chainId) => t.answerTwoFrom(count(chainId), chainName(chainId)));
      return dotted(...shares, saving === null ? null : t.answerTwoSaving(money(saving)));
    },
  };
}
