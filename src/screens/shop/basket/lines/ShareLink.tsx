/*
 * Shares the basket as a text list and, if that ended in a copy, confirms it for a moment in the
 * button's own label. The label is a polite live region, so screen readers can announce the
 * change.
 */
import { useEffect, useState } from 'react';
import { basketListText } from '@/lib/prices/basket/basketListText';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { dotted } from '@/lib/values/text/dotted';
import { shareText } from '@/platform/share/share';
import { Touchable } from '@/ui/controls/Touchable';
import { Icon } from '@/ui/icon/Icon';
import { Text } from '@/ui/text/Text';
import { colors, sans } from '@/ui/theme/tokens';
import { useWording } from '../../kit/useWording';
import { shared } from '../basketStyles';

/**
 * How long the confirmation stays, in milliseconds.
 */
const COPIED_MS = 2500;

interface ShareLinkProps {
  basket: BasketChains;
}

export function ShareLink({ basket: { lines, shelf } }: ShareLinkProps) {
  const { t, productName } = useWording(shelf);
  const [copied, setCopied] = useState(false);

  useEffect(() => {
    if (!copied) return;
    const timer = setTimeout(() => setCopied(false), COPIED_MS);
    // Stops the timer on unmount or once copied is false again, so it can't fire late.
    return () => clearTimeout(timer);
  }, [copied]);

  async function shareList() {
    const items = lines.map(({ id, qty }) => ({ name: productName(id), qty }));
    // A shelf with sample data has that stated in the title, so the list can't pass for real
    // products once it is shared.
    const title = dotted(t.basketListTitle, shelf.catalog.sample && t.sampleProducts);
    // A dismissed sheet rejects too, and needs no word.
    const outcome = await shareText(basketListText(title, items)).catch(() => null);
    // Any other outcome, including the null of a rejected share, leaves the usual label in place
    // or brings it back.
    setCopied(outcome === 'copied');
  }

  return (
    <Touchable aria-label={t.basketShare} onPress={shareList} hitSlop={5} style={shared.inline}>
      <Icon name="share-outline" size={15} color={colors.muted} />
      <Text aria-live="polite" style={[sans(14, 'semibold'), shared.muted]}>
        {copied ? t.basketCopied : t.basketShare}
      </Text>
    </Touchable>
  );
}
