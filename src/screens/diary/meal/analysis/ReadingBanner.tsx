/*
 * Picks at most one banner for a meal from its reading status, the readings left and whether a
 * reader is there. The checks run in a fixed order and the first that fits wins.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useT } from '@/i18n/useT';
import { readingsUsedUp, useReadings } from '@/lib/analysis/allowance/readings';
import { readingsBackText } from '@/lib/analysis/allowance/readingsBackText';
import { useReaderMissing } from '@/lib/analysis/allowance/useReaderMissing';
import { analysisSourceKind, canRetryAnalysis, isQueued, isUnidentified, needsCheck } from '@/lib/analysis/status';
import { retryAnalysis } from '@/lib/diary/actions/runAnalysis';
import type { Meal } from '@/lib/meal/records';
import { Banner } from '@/ui/notices/Banner';

interface ReadingBannerProps {
  meal: Meal;
}

/** Says why a meal has not been read, with another try where one could help, or that its reading is in doubt. */
export function ReadingBanner({ meal }: ReadingBannerProps) {
  const t = useT();
  const queryClient = useQueryClient();
  // Gives the time only if this very meal was refused, so other unread meals do not blame the
  // limit.
  const refusedUntil = useReadings(({ refused, usedUpUntil }) => (refused.includes(meal.id) ? usedUpUntil : null));
  const noModel = useReaderMissing('model', isUnidentified(meal));
  // Left undefined when a retry is not possible, which also leaves the queued banner without a
  // button.
  const retry = canRetryAnalysis(meal)
    ? { label: t.tryAgain, onPress: () => void retryAnalysis(meal.id, queryClient) }
    : undefined;

  if (isQueued(meal)) return <Banner action={retry}>{t.queuedNote}</Banner>;
  if (needsCheck(meal)) return <Banner tone="warning">{t.readingInDoubt}</Banner>;
  if (!isUnidentified(meal)) return null;
  // The time is checked again at each render. Once it has passed, the meal falls through to the
  // ordinary offer of another try.
  if (refusedUntil && readingsUsedUp(refusedUntil)) {
    return <Banner>{`${t.readingsMealNote} ${readingsBackText(t, refusedUntil)}`}</Banner>;
  }
  if (!retry) return null;
  // Without a reader another try would not help, so the note comes without the button, worded for
  // a photo or for a description.
  if (noModel) return <Banner>{analysisSourceKind(meal) === 'photo' ? t.noReaderPhoto : t.noReaderWords}</Banner>;
  return (
    <Banner tone="warning" action={retry}>
      {t.identifyFailShort}
    </Banner>
  );
}
