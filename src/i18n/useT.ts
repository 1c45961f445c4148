import { useSettings } from '@/state/settings';
import type { UiLocale } from './locale';
import { setNumberLocale } from './numbers';
import { type StringTable, stringsFor, useTextsVersion } from './strings';

export function useUiLocale(): UiLocale {
  return useSettings((settings) => settings.uiLocale);
}

/** The texts of the interface language. Call it before writing a number: it also sets the decimal mark. */
export function useT(): StringTable {
  const locale = useUiLocale();
  useTextsVersion();
  setNumberLocale(locale);
  return stringsFor(locale);
}
