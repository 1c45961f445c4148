/*
 * Chooses the names to show for products and chains in the interface's language. English has its
 * own wording where one is known; otherwise the name from the catalog is used.
 */
import type { UiLocale } from '@/i18n/locale';
import type { ShelfRow } from '@/lib/catalog/shelf/records';

/** The other chains' names are in Latin letters already. */
const ENGLISH_CHAIN_NAMES = new Map([
  ['ab_vasilopoulos', 'AB Vassilopoulos'],
  ['galaxias', 'Galaxias'],
  ['halkiadakis', 'Halkiadakis'],
  ['kritikos', 'Kritikos'],
  ['masoutis', 'Masoutis'],
  ['sklavenitis', 'Sklavenitis'],
  ['synka', 'SYN.KA'],
]);

export function rowName(row: Pick<ShelfRow, 'n' | 'e'>, locale: UiLocale): string {
  // An empty English name counts as missing, so the row falls back to `n`.
  return locale === 'en' && row.e ? row.e : row.n;
}

export function chainName(chainId: string, catalogName: string, locale: UiLocale): string {
  return locale === 'en' ? (ENGLISH_CHAIN_NAMES.get(chainId) ?? catalogName) : catalogName;
}

export function chainNames(retailers: Record<string, string>, locale: UiLocale): Record<string, string> {
  return Object.fromEntries(Object.entries(retailers).map(([id, name]) => [id, chainName(id, name, locale)]));
}
