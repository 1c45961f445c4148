import { SessionEndedError } from '@/lib/cloud/failure';
import { MINUTE_MS, SECOND_MS } from '@/lib/time/instant';
import { clamp } from '@/lib/values/numbers';
import { useAccount } from '@/state/account';
import { isSyncOn, runSync } from './generation';
import { sendChanges } from './push';

const PUSH_DELAY_MS = 1400;
const FIRST_RETRY_MS = 15 * SECOND_MS;
const LONGEST_RETRY_MS = 5 * MINUTE_MS;

let timer: ReturnType<typeof setTimeout> | undefined;
let running: Promise<void> | null = null;
let askedWhileRunning = false;
let backOffMs = 0;
/** A pull that failed at the start of a session. It goes before every scheduled push until it has succeeded. */
let owedPull: (() => Promise<void>) | null = null;
let afterPush = () => {};

/** Call it after every write to the diary. A push sends all that has changed, whichever meal is named. */
export function syncMealToCloud(_mealId: string): void {
  scheduleCloudPush();
}

/** There is one timer, so a burst of changes makes one push. */
export function scheduleCloudPush(delayMs = PUSH_DELAY_MS): void {
  if (!isSyncOn()) return;
  clearTimeout(timer);
  timer = setTimeout(pushOrBackOff, delayMs);
}

export function retryPullAndPush(pull: () => Promise<void>): void {
  owedPull = pull;
  scheduleCloudPush(FIRST_RETRY_MS);
}

/** For the screens: the replies to a push bring what the person's other devices have changed. */
export function whenPushed(show: () => void): void {
  afterPush = show;
}

/** Never retries: a failure is the caller's. While a push is running it only asks for another, and returns at once. */
export async function pushCloudNow(): Promise<void> {
  if (running) {
    askedWhileRunning = true;
    return;
  }
  const { monthVersions } = useAccount.getState();
  running = runSync(sendChanges).finally(() => {
    running = null;
    if (askedWhileRunning) scheduleCloudPush(0);
    askedWhileRunning = false;
    // Each month that a reply brought has renewed them.
    if (useAccount.getState().monthVersions !== monthVersions) afterPush();
  });
  await running;
}

export async function pushSettled(): Promise<void> {
  while (running) await running.catch(() => undefined);
}

/** A push that is running goes on. */
export function cancelPushes(): void {
  clearTimeout(timer);
  askedWhileRunning = false;
  owedPull = null;
}

async function pushOrBackOff(): Promise<void> {
  try {
    // Meals must not wait for a pull that keeps failing.
    await makeUpPull().finally(pushCloudNow);
    backOffMs = 0;
  } catch (failure) {
    if (failure instanceof SessionEndedError) return;
    backOffMs = clamp(2 * backOffMs, FIRST_RETRY_MS, LONGEST_RETRY_MS);
    console.warn(`cloud push failed; trying again in ${Math.round(backOffMs / SECOND_MS)} s`, failure);
    scheduleCloudPush(backOffMs);
  }
}

async function makeUpPull(): Promise<void> {
  const pull = owedPull;
  await pull?.();
  if (owedPull === pull) owedPull = null;
}
