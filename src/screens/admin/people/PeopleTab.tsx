/*
 * Switches between the list of people and the view of one person. The parent owns `openId`, and
 * both views ask for a change through `onOpen`.
 */
import type { PeriodRange } from '@/lib/admin/periods';
import { PeopleList } from './PeopleList';
import { PersonView } from './person/PersonView';

interface PeopleTabProps {
  period: PeriodRange;
  /** The person who is shown in place of the list. */
  openId: string | null;
  onOpen: (id: string | null) => void;
}

export function PeopleTab({ period, openId, onOpen }: PeopleTabProps) {
  if (!openId) return <PeopleList period={period} onOpen={onOpen} />;
  // The key gives each person a fresh view, so no state carries over from the one before.
  return <PersonView key={openId} id={openId} period={period} onBack={() => onOpen(null)} />;
}
