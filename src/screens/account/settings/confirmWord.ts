import { caps } from '@/lib/values/text/caps';

/** Through `caps`, because Greek drops its accents in capitals: "διαγραφή" is "ΔΙΑΓΡΑΦΗ". */
export function confirmWordMatches(typed: string, word: string): boolean {
  return caps(typed.trim()) === caps(word.trim());
}
