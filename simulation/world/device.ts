import { QueryClient } from '@tanstack/react-query';
import type { User } from '@/lib/cloud/user';
import type { DbBackend, MealRepository } from '@/lib/diary/store/repository';
import type { Meal } from '@/lib/meal/records';
import { connect } from '@/platform/database/database.fake';
import { fakeJpeg } from '@/platform/photos/images.fake';
import type { app } from './app';
import type { Clock } from './clock';
import { evaluateAfresh, fileOf, type Modules } from './modules';
import type { Network } from './network';

const PHOTO_SIZE = { width: 800, height: 600 };

/** Preparing the real one would take most of a run's time. */
const EMPTY_CATALOG = { loadCatalogFoods: async () => [], catalogFoodsIfLoaded: () => [] };

export const PHOTO = fakeJpeg(PHOTO_SIZE);

/** As long as a UUID, and different at either end. */
function idOf(name: string): string {
  return name.padEnd(24, '-') + name.padStart(12, '-');
}

/** A phone that runs the app's real code. Its storage outlives a restart; everything else does not. */
export class Device {
  readonly warnings: string[] = [];
  readonly queryClient = new QueryClient();
  app: typeof app;
  /** How far the device's clock is ahead of the true time. */
  clockErrorMs = 0;
  private life = new AbortController();
  private readonly fakes: Modules;

  constructor(
    readonly name: string,
    backend: DbBackend,
    private readonly clock: Clock,
    private readonly network: Network,
  ) {
    const file = connect();
    let ids = 0;
    const openDatabase = async () => (backend === 'sqlite' ? file : Promise.reject(new Error('No SQLite here')));
    this.fakes = new Map([
      [fileOf('@/platform/database/database'), { exports: { openDatabase } }],
      [fileOf('@/platform/device/random'), { exports: { randomUuid: () => idOf(`${name}-${++ids}`) } }],
      [fileOf('@/lib/catalog/load/catalog'), { exports: EMPTY_CATALOG }],
    ]);
    this.app = this.launch();
  }

  get diary(): MealRepository {
    return this.app.getRepository();
  }

  get account() {
    return this.app.stores.useAccount.getState();
  }

  get settings() {
    return this.app.stores.useSettings.getState();
  }

  now(): number {
    return this.clock.now() + this.clockErrorMs;
  }

  /** Kills the process wherever it is waiting, and opens the diary in a new one. */
  async restart(): Promise<void> {
    this.life.abort();
    this.life = new AbortController();
    this.app = this.launch();
    await this.app.initDatabase();
  }

  /** What the sign-in screen does once the code has been accepted. */
  async signIn({ id, name, email, token }: User & { token: string }): Promise<void> {
    await this.app.writeSessionToken(token);
    await this.app.afterSignIn({ id, name, email }, this.queryClient);
  }

  /** Stores a meal under the present time, and asks for no push. */
  async store({ items, ...fields }: Meal): Promise<void> {
    await this.diary.createMeal({ ...fields, updatedAt: new Date(this.now()).toISOString() }, items);
  }

  async attachPhoto(mealId: string): Promise<void> {
    const { thumbUri } = await this.app.storeCapturedPhoto(mealId, { uri: PHOTO, ...PHOTO_SIZE });
    await this.diary.setMealPhoto(mealId, { photoLocalUri: thumbUri });
  }

  /** Of every stored meal, the deleted ones too. */
  async mealIds(): Promise<string[]> {
    return (await this.diary.exportDiary()).meals.map(({ id }) => id).sort();
  }

  private launch(): typeof app {
    const { signal } = this.life;
    const launched = evaluateAfresh(fileOf('./simulation/world/app'), this.fakes, {
      ...this.clock.globalsFor(signal, () => this.now()),
      fetch: this.network.fetchFor(this.name, signal),
      console: { warn: (message: string) => this.warnings.push(message) },
    });
    return (launched as { app: typeof app }).app;
  }
}
