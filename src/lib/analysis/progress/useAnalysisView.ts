import { useEffect, useState } from 'react';
import { type AnalysisKind, type AnalysisView, analysisView } from './analysisView';
import { type AnalysisProgress, analysisProgress } from './analyzing';

const TICK_MS = 250;

/** Draws its caller again at every tick: use it in a small component that is mounted only during the reading. */
export function useAnalysisView(mealId: string, kind: AnalysisKind): AnalysisView {
  const [now, setNow] = useState(Date.now);
  // A reading leaves the map a moment before its meal is read back, and the bar must not jump back meanwhile.
  const [known, setKnown] = useState<AnalysisProgress>({ phase: 'reading', startedAt: now, readingSince: now });
  const progress = analysisProgress(mealId) ?? known;
  if (progress !== known) setKnown(progress);

  useEffect(() => {
    const clock = setInterval(() => setNow(Date.now()), TICK_MS);
    return () => clearInterval(clock);
  }, []);

  return analysisView(kind, progress, now);
}
