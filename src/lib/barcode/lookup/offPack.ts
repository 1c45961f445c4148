import type { Food } from '@/lib/catalog/food';

/** A packaged product as the service knows it. Its values are per 100 g, or per 100 ml of a liquid. */
export interface OffPack extends Pick<Food, 'kind' | 'nova' | 'group' | 'vegShare' | 'drink'> {
  nameEn: string;
  nameEl: string | null;
  brand: string | null;
  barcode: string | null;
  kcal100g: number;
  protein100g: number;
  carb100g: number;
  fat100g: number;
  sugarsG: number | null;
  satFatG: number | null;
  fiberG: number | null;
  sodiumMg: number | null;
  /** Grams or millilitres in the pack, or in one piece of a multipack. */
  packGrams: number | null;
  liquid: boolean;
  /** "ml" also marks a liquid. */
  measure?: string;
  /** Its values are from a label that a user sent, and not from the open food database. */
  proposed?: boolean;
}

export interface OffBarcodeReply {
  /** False when the open food database could not be asked, so that no product does not mean an unknown one. */
  reachable: boolean;
  product: OffPack | null;
}

export interface OffSearchReply {
  /** False when the open food database could not be asked; such a reply must not be remembered. */
  reachable: boolean;
  /** False when the products are only labels that users sent. That must not be remembered either. */
  answered?: boolean;
  products: OffPack[];
}
