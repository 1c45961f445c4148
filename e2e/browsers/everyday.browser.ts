/*
 * Runs one everyday path, from signing up to going back while offline, in WebKit and Firefox. Both
 * are driven through the small `Driver`, so the steps are scripts run in the page plus real key
 * presses. `until` is what the steps rest on: it repeats a script until the answer fits, which
 * also takes care of waiting for pages. The web build is made once, while each test gets its own
 * service and browser home.
 */
import { expect, test } from '@playwright/test';
import { buildWeb } from '../../scripts/support/webBuild';
import { lastMailTo } from '../../service/testing/outbox';
import { newEmail } from '../support/people';
import { type RunningService, startService } from '../support/service';
import { type Driver, openSandbox, type Sandbox } from './driver';
import { startFirefox } from './firefox';
import { startWebKit } from './webkit';

/**
 * Source text, placed before each script that `until` runs. An element without an `offsetParent`,
 * as under `display: none`, is left out, so a hidden screen's buttons and fields are not found.
 */
const SHOWN = `(selector) => [...document.querySelectorAll(selector)].filter((element) => element.offsetParent)`;

/** Runs the script until it answers so. It may fail meanwhile, as while a page is loading. */
async function until(browser: Driver, script: string, answer: unknown = true): Promise<void> {
  await expect(async () =>
    expect(await browser.run(`const shown = ${SHOWN}; ${script}`), script).toEqual(answer),
  ).toPass({ timeout: 45_000, intervals: [200] });
}

function press(browser: Driver, name: string): Promise<void> {
  // The name stands in single quotes inside the script, so it must not contain one. While no
  // button fits, `find` gives undefined, the click throws, and `until` tries again.
  const named = `(button) => (button.ariaLabel ?? button.textContent) === '${name}' && !button.disabled`;
  return until(browser, `shown('button').find(${named}).click(); return true`);
}

async function fill(browser: Driver, label: string, text: string): Promise<void> {
  const field = `shown('input[aria-label="${label}"]')[0]`;
  // The keys go to whatever has the focus, so typing waits until this very field has it.
  await until(browser, `${field}.focus(); return document.activeElement === ${field}`);
  await browser.type(text);
}

/** Runs a script that leaves the page, and waits for the next one. */
async function leave(browser: Driver, script: string): Promise<void> {
  // The mark sits on the old document, so its absence shows that a new one is there. The delay
  // lets this command answer before the page goes.
  await browser.run(`document.documentElement.dataset.left = true; setTimeout(() => ${script}, 100)`);
  await until(browser, `return 'left' in document.documentElement.dataset`, false);
}

function expectMeals(browser: Driver, count: number): Promise<void> {
  return until(browser, `return shown('[data-testid^="meal-card-"]').length`, count);
}

async function signUp(browser: Driver, service: RunningService): Promise<void> {
  const email = newEmail();
  await leave(browser, `location.assign('${service.origin}')`);
  await fill(browser, 'Email', email);
  await press(browser, 'Email me a code');
  // The mail comes some time after the press, so the lookup is repeated until it no longer throws.
  await expect(() => lastMailTo(service.dataDir, email)).toPass();
  await fill(browser, 'The 6-digit code from the email', lastMailTo(service.dataDir, email).code ?? '');
  await fill(browser, 'Your name', 'Eleni');
  await press(browser, 'Create my account');
}

/** Ends on the new meal's screen. */
async function addFood(browser: Driver, query: string, name: string): Promise<void> {
  await fill(browser, 'Search', query);
  await press(browser, `Add ${name}`);
  await until(browser, `return location.pathname.startsWith('/meal/')`);
}

let service: RunningService;
let sandbox: Sandbox;

test.beforeAll(() => buildWeb());

test.beforeEach(async () => {
  [service, sandbox] = await Promise.all([startService(), openSandbox()]);
});

test.afterEach(() => Promise.all([service.stop(), sandbox.close()]));

for (const [name, startBrowser] of Object.entries({ WebKit: startWebKit, Firefox: startFirefox })) {
  test(`${name}: sign up, log, reload, go offline, go back`, async () => {
    const browser = await startBrowser(sandbox);
    await signUp(browser, service);
    await press(browser, 'Search foods');
    await addFood(browser, 'fasolada', 'Φασολάδα');
    await press(browser, 'Back');
    await expectMeals(browser, 1);

    await leave(browser, 'location.reload()');
    await expectMeals(browser, 1);

    // Only a page that an active service worker controls can load again after the service has
    // stopped.
    await until(browser, 'return navigator.serviceWorker.controller?.state', 'activated');
    // Stopping the service stands for being offline. `afterEach` stops it once more, so `stop` has
    // to bear a second call.
    await service.stop();
    await leave(browser, `location.assign('/add-food')`);
    // Counted on the add-food page, before the search adds entries. With 5 here and 6 later, the
    // step below is 5 − 6 − 1 = −2: one back to this page, and one more to the diary before it.
    const entries = await browser.run('return history.length');
    await addFood(browser, 'baklava', 'Μπακλαβάς');

    // The page that Back restores has never seen the second meal.
    await leave(browser, `history.go(${entries} - history.length - 1)`);
    await expectMeals(browser, 2);
  });
}
