export const DESCRIPTION_MIN = 3;
export const DESCRIPTION_MAX = 2000;

export function normalizeMealDescription(text: string): string {
  return text.trim().slice(0, DESCRIPTION_MAX);
}
