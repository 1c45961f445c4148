/*
 * Offers to photograph the nutrition table of a product that has just been logged. Both answers
 * are tracked and replace the route, so going back does not return to the offer. They differ in
 * what happens to the stored pack photo.
 */
import { router } from 'expo-router';
import { useT } from '@/i18n/useT';
import { usePackShot } from '@/lib/barcode/proposals/usePackShot';
import type { Food } from '@/lib/catalog/food';
import { track } from '@/lib/usage/track';
import { useProductView } from '@/state/productView';
import { Button } from '@/ui/controls/Button';
import { Body } from '@/ui/text/Body';
import { Title } from '@/ui/text/Title';
import { Choices } from '../Choices';
import { ProductRow } from './ProductRow';

interface TableOfferProps {
  code: string | null;
  food: Food;
  mealId: string;
}

/** The product has just been logged with typical values, and its pack is still in the user's hand. */
export function TableOffer({ code, food, mealId }: TableOfferProps) {
  const t = useT();

  // The food goes into the product view store before the route changes, so it is already there
  // when the label page opens. The pack shot is deliberately not cleared here, unlike in skip.
  function take() {
    track('pack_offer', { code, take: true });
    useProductView.getState().show(food);
    // Spreading a null code adds no key, so the parameter is absent rather than empty.
    router.replace({ pathname: '/label', params: { target: food.externalId, ...(code && { code }), meal: mealId } });
  }

  // Nothing will use the pack shot after a refusal, so it is dropped before going to the meal.
  function skip() {
    track('pack_offer', { code, take: false });
    usePackShot.getState().clear();
    router.replace(`/meal/${mealId}`);
  }

  return (
    <>
      <ProductRow food={food} note={t.packOfferLogged} />
      <Title role="heading">{t.packOfferTitle}</Title>
      <Body>{t.packOfferBody}</Body>
      <Choices>
        <Button label={t.packToTable} icon="camera" onPress={take} />
        <Button label={t.packOfferSkip} variant="ghost" onPress={skip} />
      </Choices>
    </>
  );
}
