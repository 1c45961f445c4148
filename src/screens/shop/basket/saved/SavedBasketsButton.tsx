/*
 * Offers the way to the saved baskets once at least one exists, and renders nothing before that.
 */
import { useT } from '@/i18n/useT';
import { useBasket } from '@/lib/prices/basket/useBasket';
import { Button } from '@/ui/controls/Button';

interface SavedBasketsButtonProps {
  onPress: () => void;
}

export function SavedBasketsButton({ onPress }: SavedBasketsButtonProps) {
  const t = useT();
  const anySaved = useBasket(({ saved }) => saved.length > 0);
  return anySaved ? <Button label={t.basketsMine} variant="secondary" onPress={onPress} /> : null;
}
