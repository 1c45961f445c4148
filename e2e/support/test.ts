import { type BrowserContext, type BrowserContextOptions, test as base, expect, type Page } from '@playwright/test';
import { createPerson, type Person, type PersonOptions } from './people';
import { type RunningService, type ServiceSettings, startService } from './service';

interface WorkerFixtures {
  /** Settings for the service. Files that `use` different ones get a service of their own. */
  serviceSettings: ServiceSettings;
  service: RunningService;
}

interface TestFixtures {
  /** What went wrong unseen in any browser of the test. One entry fails it. */
  faults: string[];
  /** Opens another browser with storage of its own, as a second device or a second person would. */
  openDevice(options?: BrowserContextOptions): Promise<Page>;
  /** Makes an account without the screens. `await person.open(page, path)` then shows the app signed in. */
  newPerson(options?: PersonOptions): Promise<Person>;
}

function watchForFaults(context: BrowserContext, origin: string, faults: string[]): void {
  context.on('weberror', (failure) => faults.push(`Uncaught: ${failure.error().stack}`));
  context.on('request', (request) => {
    const url = new URL(request.url());
    if (url.protocol.startsWith('http') && url.origin !== origin) faults.push(`Request to another host: ${url}`);
  });
  context.on('console', (message) => {
    if (message.text().includes('Content Security Policy')) faults.push(message.text());
  });
}

export const test = base.extend<TestFixtures, WorkerFixtures>({
  serviceSettings: [{}, { scope: 'worker', option: true }],

  service: [
    async ({ serviceSettings }, provide) => {
      const service = await startService(serviceSettings);
      await provide(service);
      await service.stop();
    },
    { scope: 'worker' },
  ],

  baseURL: ({ service }, provide) => provide(service.origin),

  faults: [
    async ({ context, service }, provide) => {
      const faults: string[] = [];
      watchForFaults(context, service.origin, faults);
      await provide(faults);
      expect(faults).toEqual([]);
    },
    { auto: true },
  ],

  newPerson: ({ service }, provide) => provide((options) => createPerson(service, options)),

  openDevice: async ({ browser, service, faults }, provide) => {
    const contexts: BrowserContext[] = [];
    await provide(async (options) => {
      const context = await browser.newContext(options);
      contexts.push(context);
      watchForFaults(context, service.origin, faults);
      return context.newPage();
    });
    await Promise.all(contexts.map((context) => context.close()));
  },
});
