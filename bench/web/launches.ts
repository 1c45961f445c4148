import type { Page } from '@playwright/test';
import type { Person } from '../../e2e/support/people';
import { percentile } from '../support/measure';
import { report, reportAtMost } from '../support/report';
import type { WebApp } from './app';
import { AISLE, MEAL, pressOnceShown, SIGN_IN, timeToShow, untilIdle } from './content';
import { createLongTimeUser, openDailyDevice, openVisitedDevice } from './longTimeUser';

/** One launch in seven takes half a second longer, and must not decide. */
const ROUNDS = 7;
/** Against the sign-in screen, which needs neither the diary nor the foods. */
const MEALS_LIMIT = 1.4;
/** Against the launch to today's meals. */
const FURTHER_LIMIT = 2;
const FREEZE_LIMIT_MS = 200;
/** By then, whatever a launch puts off has begun. */
const PUT_OFF_MS = 5000;

/** From a blank page, as what the last one still does would be measured too. */
async function launch(page: Page, path = '/'): Promise<void> {
  await page.goto('about:blank');
  await page.goto(path, { waitUntil: 'commit' });
}

async function launchTo(selector: string, page: Page, path?: string): Promise<number> {
  await launch(page, path);
  return timeToShow(page, selector);
}

async function launchAndSearch(page: Page): Promise<number> {
  await launch(page);
  await pressOnceShown(page, '[data-testid=add-food-today]');
  await pressOnceShown(page, '[data-testid=log-way-search]');
  await timeToShow(page, '[data-testid=food-search-input]:focus');
  await page.keyboard.insertText('galaktoboureko');
  return timeToShow(page, '[data-testid=food-add-galaktoboureko]');
}

async function arriveOnNewDevice(app: WebApp, person: Person): Promise<number> {
  const page = await openVisitedDevice(app);
  await person.open(page);
  const shown = await timeToShow(page, MEAL);
  await page.context().close();
  return shown;
}

async function longestFreezeAfter(page: Page, shown: number): Promise<number> {
  await page.waitForTimeout(PUT_OFF_MS);
  await untilIdle(page);
  return page.evaluate((since) => {
    const observer = new PerformanceObserver(Boolean);
    observer.observe({ type: 'longtask', buffered: true });
    const later = observer.takeRecords().filter(({ startTime }) => startTime > since);
    return Math.max(0, ...later.map(({ duration }) => duration));
  }, shown);
}

/** What somebody with a year of diary waits for at each opening. Leaves the page of the device that they use daily. */
export async function measureLaunches(app: WebApp): Promise<Page> {
  const visitor = await openVisitedDevice(app);
  const person = await createLongTimeUser(app);
  const page = await openDailyDevice(app, person);

  // The launches take turns, so that a busy machine slows all of them alike.
  async function measureRound() {
    const signIn = await launchTo(SIGN_IN, visitor);
    const meals = await launchTo(MEAL, page);
    const freeze = await longestFreezeAfter(page, meals);
    const food = await launchAndSearch(page);
    const aisles = await launchTo(AISLE, page, '/shop');
    const newDevice = await arriveOnNewDevice(app, person);
    return { signIn, meals, freeze, food, aisles, newDevice };
  }

  const rounds: Awaited<ReturnType<typeof measureRound>>[] = [];
  for (let round = 0; round < ROUNDS; round++) rounds.push(await measureRound());
  await visitor.context().close();

  function typical(row: keyof (typeof rounds)[number]): number {
    const times = rounds.map((round) => round[row]);
    return percentile(times, 50);
  }

  const [signIn, meals] = [typical('signIn'), typical('meals')];
  report('To the sign-in screen, from the cache', signIn, 'ms');
  report("Launch to today's meals", meals, 'ms');
  reportAtMost('  against the sign-in screen', meals / signIn, MEALS_LIMIT, '×');
  reportAtMost('Launch, search and see the food, against that', typical('food') / meals, FURTHER_LIMIT, '×');
  reportAtMost("Launch to the shop's aisles, against that", typical('aisles') / meals, FURTHER_LIMIT, '×');
  reportAtMost("New device to today's meals, against that", typical('newDevice') / meals, FURTHER_LIMIT, '×');
  reportAtMost('Longest freeze once the meals show', typical('freeze'), FREEZE_LIMIT_MS, 'ms');
  return page;
}
