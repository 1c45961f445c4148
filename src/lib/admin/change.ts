/** The whole percentage by which a figure differs from the one before; null when there was nothing before. */
export function change(now: number, before: number | null | undefined): number | null {
  return before ? Math.round(((now - before) / before) * 100) : null;
}
