/** Something that goes into a drink or a toast, in its usual amount. */
export interface FoodPart<Id extends string = string> {
  id: Id;
  /** The `externalId` of its food in the built-in catalog. */
  foodSlug: string;
  nameEn: string;
  nameEl: string;
  grams: number;
}

export type DrinkExtra = FoodPart<'milk' | 'sugar' | 'honey'>;

export const DRINK_EXTRAS: readonly DrinkExtra[] = [
  { id: 'milk', foodSlug: 'milk', nameEn: 'Milk', nameEl: 'Γάλα', grams: 30 },
  { id: 'sugar', foodSlug: 'sugar', nameEn: 'Sugar', nameEl: 'Ζάχαρη', grams: 5 },
  { id: 'honey', foodSlug: 'honey', nameEn: 'Honey', nameEl: 'Μέλι', grams: 12 },
];

export const FRAPPE_GRAMS: Readonly<Record<string, number>> = { milk: 50, sugar: 10 };

export const TOAST_PARTS = {
  bread: { id: 'toast-bread', foodSlug: 'toast-bread', nameEn: 'Toast bread', nameEl: 'Ψωμί τοστ', grams: 56 },
  ham: { id: 'ham', foodSlug: 'cooked-ham', nameEn: 'Ham', nameEl: 'Ζαμπόν', grams: 30 },
  turkey: { id: 'turkey', foodSlug: 'sliced-turkey', nameEn: 'Turkey', nameEl: 'Γαλοπούλα', grams: 30 },
  cheese: { id: 'cheese', foodSlug: 'sliced-cheese', nameEn: 'Cheese', nameEl: 'Τυρί', grams: 40 },
} satisfies Record<string, FoodPart>;
