/*
 * Edits a birth year as text and reports it once it is complete, emptied or left. While typing,
 * the draft is shown; afterwards it is the refused text or the stored year.
 */
import { useState } from 'react';
import { useT } from '@/i18n/useT';
import { birthYearRange } from '@/lib/body/targets/ranges';
import { parseBirthYear, sanitizeYearInput, YEAR_DIGITS } from '@/lib/body/typedNumbers';
import { BIRTH_YEAR_AUTOFILL } from '@/platform/input/autofill';
import { Field } from '@/ui/controls/Field';

interface BirthYearFieldProps {
  value: number | null;
  onChange: (year: number | null) => void;
}

/** A refused year is reported as none; the one before it does not come back. */
export function BirthYearField({ value, onChange }: BirthYearFieldProps) {
  const t = useT();
  const [draft, setDraft] = useState<string | null>(null);
  const [refusedText, setRefusedText] = useState<string | null>(null);
  // A year that arrives from elsewhere ends the refusal.
  const refused = value === null ? refusedText : null;
  // Only null falls through here, so an emptied draft stays empty during the edit and the stored
  // year does not reappear.
  const text = draft ?? refused ?? String(value ?? '');
  const { min, max } = birthYearRange();

  // With 1990 stored, a refused entry reports null and keeps its digits. Once the parent's value
  // is null, those digits show with the error. Empty text clears the year without a refusal.
  function judge(digits: string) {
    const year = parseBirthYear(digits);
    setRefusedText(digits !== '' && year === null ? digits : null);
    if (year !== value) onChange(year);
  }

  function change(typed: string) {
    const digits = sanitizeYearInput(typed);
    setDraft(digits);
    // A partly typed year is left alone, so no error appears before the last digit.
    if (digits === '' || digits.length === YEAR_DIGITS) judge(digits);
  }

  // Judges an unfinished year too, which change had let pass.
  function endEdit() {
    judge(text);
    setDraft(null);
  }

  return (
    <Field
      label={t.birthYear}
      hint={t.birthYearHint}
      error={refused && t.birthYearOff(min, max)}
      placeholder="1990"
      inputMode="numeric"
      maxLength={YEAR_DIGITS}
      {...BIRTH_YEAR_AUTOFILL}
      autoCorrect={false}
      autoCapitalize="none"
      value={text}
      onFocus={() => setDraft(text)}
      onChangeText={change}
      onBlur={endEdit}
    />
  );
}
