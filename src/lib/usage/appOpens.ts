import { cloudFetch } from '@/lib/cloud/client';
import { MINUTE_MS, SECOND_MS } from '@/lib/time/instant';
import { foreground } from '@/platform/app/foreground';
import { track } from './track';

/** Keeps the report off the path of the first screen. */
const FIRST_REPORT_MS = 3 * SECOND_MS;
/** A return within this time continues the same visit. */
const REPORT_GAP_MS = 30 * MINUTE_MS;

let lastReportAt = 0;

function reportAppOpen(): void {
  const now = Date.now();
  if (now - lastReportAt < REPORT_GAP_MS) return;
  lastReportAt = now;
  cloudFetch('/api/activity', { method: 'POST' }).catch(() => {});
  track('app_open');
}

export function watchAppOpens(): () => void {
  const timer = setTimeout(reportAppOpen, FIRST_REPORT_MS);
  const stopWatching = foreground.watch((active) => {
    if (active) reportAppOpen();
  });
  return () => {
    clearTimeout(timer);
    stopWatching();
  };
}
