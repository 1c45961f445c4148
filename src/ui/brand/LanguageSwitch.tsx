/*
 * Draws a button that changes the interface to the other of two languages. The current locale
 * picks the entry to offer, and a press saves that entry's locale, after which the button offers
 * the way back.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useUiLocale } from '@/i18n/useT';
import { saveSettings } from '@/state/saveSettings';
import { QuickSwitch } from './QuickSwitch';

/** By the current language: the other one, under its own name. */
const OTHER_LANGUAGE = {
  en: { locale: 'el', name: 'Ελληνικά', shortName: 'ΕΛ' },
  el: { locale: 'en', name: 'English', shortName: 'EN' },
} as const;

interface LanguageSwitchProps {
  /** Spells the language's name out. */
  full?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * The label is the full name even when only the short one is drawn, so a screen reader says
 * "Ελληνικά" and not "ΕΛ". The test id names the language that a press leads to, not the current
 * one.
 */
export function LanguageSwitch({ full, style }: LanguageSwitchProps) {
  const { locale, name, shortName } = OTHER_LANGUAGE[useUiLocale()];
  return (
    <QuickSwitch
      icon="globe-outline"
      text={full ? name : shortName}
      label={name}
      onPress={() => saveSettings({ uiLocale: locale })}
      style={style}
      testID={`language-${locale}`}
    />
  );
}
