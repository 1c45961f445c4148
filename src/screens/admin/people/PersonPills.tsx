/*
 * Marks a person as trusted, as inactive, as both or as neither, with one pill for each flag that
 * is set.
 */
import { useT } from '@/i18n/useT';
import type { PersonFacts } from '@/lib/admin/people/wire';
import { Pill } from '../kit/Pill';

interface PersonPillsProps {
  person: PersonFacts;
}

export function PersonPills({ person }: PersonPillsProps) {
  const t = useT();
  return (
    <>
      {person.trusted ? <Pill label={t.admTrusted} tone="good" /> : null}
      {person.inactive ? <Pill label={t.adminInactive} tone="bad" /> : null}
    </>
  );
}
