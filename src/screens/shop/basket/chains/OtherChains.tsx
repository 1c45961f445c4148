/*
 * Lists the remaining chains under a minor heading, with those that can't supply the whole basket
 * folded away at the end. Both groups keep the order in which otherChains returns them.
 */
import { useT } from '@/i18n/useT';
import type { BasketChains } from '@/lib/prices/compare/basketChains';
import { type OtherChain, otherChains } from '@/lib/prices/compare/otherChains';
import { Disclosure } from '../Disclosure';
import { Section } from '../Sections';
import { ChainRow } from './ChainRow';

interface OtherChainsProps {
  basket: BasketChains;
}

export function OtherChains({ basket }: OtherChainsProps) {
  const t = useT();
  const others = otherChains(basket);
  if (others.length === 0) return null;

  // The same test that makes a ChainRow partial, so the folded rows are exactly those with a
  // warning.
  const lacking = others.filter(({ chain }) => chain.withSimilar === null);
  const rowOf = (other: OtherChain) => <ChainRow key={other.chain.retailer} {...other} basket={basket} />;
  return (
    <Section title={t.basketOthers} minor>
      {others.filter((other) => !lacking.includes(other)).map(rowOf)}
      {lacking.length > 0 ? (
        <Disclosure label={t.basketLacking(lacking.length)}>{lacking.map(rowOf)}</Disclosure>
      ) : null}
    </Section>
  );
}
