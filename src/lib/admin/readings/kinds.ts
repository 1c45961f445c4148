import type { StringTable } from '@/i18n/strings';
import { ownValue } from '@/lib/values/records';

/** The name of a kind of AI use, when the texts have one. */
export function listedKindName(t: StringTable, kind: string): string | undefined {
  return ownValue(t.admKinds, kind);
}

export function kindName(t: StringTable, kind: string): string {
  return listedKindName(t, kind) ?? t.admKinds.other;
}

export function isVoiceKind(kind: string): boolean {
  return kind.startsWith('voice');
}
