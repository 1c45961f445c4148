// Remakes the README's screenshots from the real app and service: `npm run screenshots`.
import { type BrowserContextOptions, chromium, type Page } from '@playwright/test';
import { localDateDaysAgo } from '@/lib/time/localDate';
import { FAMILY_OF_FOUR } from '@/state/stored/household';
import type { SettingsState } from '@/state/stored/settingsState';
import { believableDiary } from '../../e2e/support/diary';
import { createPerson } from '../../e2e/support/people';
import { weighIn } from '../../e2e/support/regular';
import { startService } from '../../e2e/support/service';
import { findChromium } from '../support/chromium';
import { buildWeb } from '../support/webBuild';

/**
 * At this scale a picture is 585 by 1200 pixels.
 */
const PHONE = { viewport: { width: 390, height: 800 }, deviceScaleFactor: 1.5, hasTouch: true, isMobile: true };
const DESK = { viewport: { width: 1280, height: 780 } };

/** For the pictures to be decoded and the rings and charts to come to rest. */
const SETTLE_MS = 1500;

/**
 * Newest first, one a week: the index counts the weeks back. The first must equal
 * `currentWeightKg`, and the last, at 7 × 5 = 35 days, must agree with `goalStartWeightKg` and
 * `goalStartDate`, or the chart and the goal would tell different stories.
 */
const WEEKLY_WEIGHTS = [77.4, 77.9, 78.1, 78.9, 79.2, 80];

const SETTINGS: Partial<SettingsState> = {
  sex: 'female',
  heightCm: 170,
  birthYear: 1990,
  activityLevel: 'moderate',
  currentWeightKg: 77.4,
  goalWeightKg: 72,
  goalStartWeightKg: 80,
  goalStartDate: localDateDaysAgo(35),
  snapshots: WEEKLY_WEIGHTS.map((weightKg, week) => weighIn(7 * week, weightKg)),
  household: FAMILY_OF_FOUR,
};

/**
 * The name becomes the file name of the picture. Without `reach` the picture is of Today itself.
 */
interface Shot {
  name: string;
  device: BrowserContextOptions;
  uiLocale: SettingsState['uiLocale'];
  /** From Today to the screen. */
  reach?(page: Page): Promise<void>;
}

/**
 * Clicks its way from Today, so Today must already be open and show this meal.
 */
async function openLunch(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Φακές' }).click();
  await page.getByTestId('meal-totals').waitFor();
}

/**
 * Waits for an English text, so it works only in a shot whose `uiLocale` is `en`.
 */
async function openProgress(page: Page): Promise<void> {
  await page.goto('/progress');
  await page.getByText('since the start').waitFor();
}

async function openHousehold(page: Page): Promise<void> {
  await page.goto('/shop/household');
  await page.getByText('My market').first().waitFor();
}

/**
 * Needs English too, for the product names and the Add button.
 */
async function fillBasket(page: Page): Promise<void> {
  await page.goto('/shop');
  for (const words of ['olive oil', 'spaghetti', 'feta', 'yogurt']) {
    await page.getByRole('textbox').fill(words);
    // Tiles of the previous search may still be on the screen. Filtering by the new words makes
    // the click wait for a tile that matches them.
    const tile = page.getByTestId(/^product-/).filter({ hasText: words });
    await tile.first().getByRole('button', { name: /^Add/ }).click();
  }
}

const SHOTS: Shot[] = [
  { name: 'today', device: PHONE, uiLocale: 'en' },
  { name: 'meal', device: { ...PHONE, colorScheme: 'dark' }, uiLocale: 'el', reach: openLunch },
  { name: 'progress', device: PHONE, uiLocale: 'en', reach: openProgress },
  { name: 'household', device: { ...PHONE, colorScheme: 'dark' }, uiLocale: 'el', reach: openHousehold },
  { name: 'shop', device: DESK, uiLocale: 'en', reach: fillBasket },
];

await buildWeb();
const service = await startService();
const browser = await chromium.launch({ executablePath: findChromium() });
try {
  for (const { name, device, uiLocale, reach } of SHOTS) {
    // A page opened straight from the browser gets a context of its own, so no shot inherits the
    // storage or sign-in of the one before. The base address lets the steps above use bare paths
    // such as `/shop`.
    const page = await browser.newPage({ ...device, baseURL: service.origin });
    const person = await createPerson(service, { settings: { ...SETTINGS, uiLocale }, meals: believableDiary(14) });
    await person.open(page);
    // Today must have its meals before `reach` clicks on one or the picture is taken.
    await page
      .getByTestId(/^meal-card-/)
      .first()
      .waitFor();
    await reach?.(page);
    await page.waitForTimeout(SETTLE_MS);
    await page.screenshot({ path: `docs/screenshots/${name}.png` });
    await page.close();
  }
} finally {
  await browser.close();
  await service.stop();
}
