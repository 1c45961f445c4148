/*
 * Swaps the build that the service hands out while the app is open, and checks when the running
 * page moves to the new one. The version is read from the name of the first script in the page.
 * The new build must wait while the app is in use or something is open, and take over on a later
 * return to the home screen.
 */
import { cpSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { expect, type Page } from '@playwright/test';
import { buildWeb } from '../../scripts/support/webBuild';
import { button } from '../support/find';
import { expectToday } from '../support/signIn';
import { test } from '../support/test';
import { setVisibility, waitUntilCached } from '../support/webApp';

const SERVED = '.cache/served-app';
const NEXT_BUILD = 'dist-next';
/** Its name holds a hash of its content, which holds the moment of the build. */
const FIRST_SCRIPT = /entry-\w+\.js/;

test.use({ serviceSettings: { WEB_DIR: SERVED } });
// Done on loading, since the service is given this folder before the test has copied a build into
// it.
mkdirSync(SERVED, { recursive: true });

function serve(build: string): void {
  // Copying only adds and overwrites, so files of the earlier build would otherwise remain.
  rmSync(SERVED, { recursive: true, force: true });
  cpSync(build, SERVED, { recursive: true });
}

function versionOf(html: string): string | undefined {
  return FIRST_SCRIPT.exec(html)?.[0];
}

/** Undefined while the page is reloading. */
function runningVersion(page: Page): Promise<string | undefined> {
  return page.content().then(versionOf, () => undefined);
}

test('a new build waits while the app is in use, and is applied on a return', async ({ page, context, newPerson }) => {
  test.slow();
  await buildWeb(NEXT_BUILD);
  const [old, next] = ['dist', NEXT_BUILD].map((build) => versionOf(readFileSync(join(build, 'index.html'), 'utf8')));
  // With equal names the checks below could not tell the builds apart.
  expect(next).not.toBe(old);

  serve('dist');
  // Has to come before the app opens, so that its timers follow the clock the test moves.
  await page.clock.install();
  await (await newPerson()).open(page);
  await waitUntilCached(page);
  await page.clock.fastForward(10_000);

  serve(NEXT_BUILD);
  await setVisibility(page, 'hidden');
  await setVisibility(page, 'visible');
  await expect
    .poll(() => page.evaluate(async () => (await navigator.serviceWorker.ready).waiting?.state))
    .toBe('installed');
  // Real time, not the page's clock: a reload that came too soon would show within it.
  await page.waitForTimeout(1000);
  expect(await runningVersion(page)).toBe(old);

  async function comeBackLater() {
    await setVisibility(page, 'hidden');
    await page.clock.fastForward(30_000);
    await setVisibility(page, 'visible');
  }

  // With a dialog or another page open, even 30 seconds away must not bring the new build.
  for (const opener of ['Pick a day', 'Search foods']) {
    await button(page, opener).click();
    await comeBackLater();
    await page.waitForTimeout(1000);
    expect(await runningVersion(page)).toBe(old);
    await page.goBack();
  }

  await expectToday(page);
  await comeBackLater();
  await expect.poll(() => runningVersion(page)).toBe(next);
  await expectToday(page);

  // Without a network the reload can only come from the cache, which must by now hold the new
  // build.
  await context.setOffline(true);
  await page.reload();
  await expectToday(page);
  expect(await runningVersion(page)).toBe(next);
});
