/*
 * Draws a titled list of labelled bars in the order the caller gives, or a note when there are no
 * rows.
 */
import { useT } from '@/i18n/useT';
import { Empty } from '../kit/Empty';
import { ShareRow } from '../kit/figures/ShareRow';
import { Section } from '../kit/Section';

interface RankingProps {
  title: string;
  rows: { key: string; label: string; n: number; right: string }[];
}

/** Each row's bar is its share of the largest. */
export function Ranking({ title, rows }: RankingProps) {
  const t = useT();
  // Starting from 1 keeps an empty list from giving -Infinity and all-zero rows from dividing by
  // zero.
  const largest = Math.max(1, ...rows.map(({ n }) => n));
  return (
    <Section title={title}>
      {rows.length === 0 ? <Empty>{t.admNoData}</Empty> : null}
      {rows.map(({ key, label, n, right }) => (
        <ShareRow key={key} label={label} share={n / largest} right={right} />
      ))}
    </Section>
  );
}
