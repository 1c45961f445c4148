export const DESCRIPTION_MIN = 3;
export const DESCRIPTION_MAX = 2000;

export function normalizeMealDescription(text: string): string {
  return text.trim().slice(0, DESCRIPTION_MAX);
}

/** What was spoken goes after what was written. */
export function withTranscript(text: string, transcript: string): string {
  const written = text.trimEnd();
  return (written ? `${written} ${transcript}` : transcript).slice(0, DESCRIPTION_MAX);
}
