import { LogRefusedError, MEAL_GONE, MoveMealError } from '@/lib/diary/actions/errors';
import { sharedIdOf } from '@/lib/diary/movedMeals';
import { DAY_MS, HOUR_MS, SECOND_MS } from '@/lib/time/instant';
import type { Random } from '../../bench/support/random';
import type { SignedIn } from '../../service/testing/client';
import { idle } from '../world/clock';
import { cloudOf } from '../world/cloud';
import type { Device } from '../world/device';
import type { Exchange } from '../world/network';
import type { World } from '../world/world';
import { randomEdit, randomSettings } from './edits';
import { Ledger, settingRecords } from './ledger';
import { watchWrites } from './watchWrites';

/** More than a device takes from getting a reply to having merged it. */
const MAX_TICKS = 120;

const CLOCK_ERRORS_MS = [0, 0, 0, 3 * HOUR_MS, -3 * HOUR_MS, 365 * DAY_MS, -365 * DAY_MS];

type Odds<Choice> = [weight: number, choice: Choice][];

const FATES: Odds<[name: string, befall: (exchange: Exchange) => unknown]> = [
  [7, ['is answered', (exchange) => exchange.answer()]],
  [1, ['arrives, and its reply is slow', (exchange) => exchange.arrive()]],
  [1, ['is lost', (exchange) => exchange.lose()]],
  [1, ['arrives, and its reply is lost', (exchange) => exchange.arrive().then(exchange.lose)]],
];

/** One person's devices, going through whatever the seed has in store for them. */
export class Run {
  readonly ledger = new Ledger();
  /** What has happened, for the reader of a failure. */
  readonly story: string[] = [];
  private restoreBackup: (() => Promise<void>) | null = null;

  constructor(
    private readonly world: World,
    private readonly person: SignedIn,
    private readonly devices: Device[],
    private readonly random: Random,
  ) {
    for (const device of devices) watchWrites(device, this.ledger);
  }

  async step(): Promise<void> {
    const device = this.random.pick(this.devices);
    await this.choose<() => unknown>([
      [100, () => this.moveNetwork()],
      [30, () => this.edit(device)],
      [20, () => this.editDuringReply(device)],
      [30, () => this.passTime()],
      [20, () => this.returnToApp(device)],
      [6, () => this.restart(device)],
      [16, () => this.changeSettings(device)],
      [12, () => this.drainQueue(device)],
      [4, () => this.setClock(device)],
      [3, () => this.switchModel()],
      [3, () => this.backUpOrRestore()],
      [2, () => this.signOutAndIn(device)],
      [1, () => this.sleepPastTheGrace()],
    ])();
    await idle();
  }

  private choose<Choice>(odds: Odds<Choice>): Choice {
    return this.random.pick(odds.flatMap(([weight, choice]) => Array<Choice>(weight).fill(choice)));
  }

  private async moveNetwork(): Promise<void> {
    const open = [...this.world.network.open];
    if (open.length === 0) return;
    const exchange = this.random.pick(open);
    const [fate, befall] = this.choose(FATES);
    this.story.push(`${exchange.sender}'s ${exchange.line} ${fate}`);
    await befall(exchange);
  }

  /** The person waits for the work, while the network and the clock go their ways. */
  private async waitFor<Result>(work: Promise<Result>): Promise<Result> {
    let settled = false;
    void Promise.allSettled([work]).then(() => {
      settled = true;
    });
    for (await idle(); !settled; await idle()) {
      await (this.world.network.open.size > 0 && this.random.below(4) > 0 ? this.moveNetwork() : this.passTime());
    }
    return work;
  }

  private async edit(device: Device, leadIn?: () => Promise<void>): Promise<void> {
    const { meals } = await device.diary.exportDiary();
    const edit = randomEdit(device, meals, this.ledger, this.random);
    await leadIn?.();
    this.story.push(`${device.name} ${edit.name}`);
    await this.waitFor(edit.run()).catch((error) => {
      if (!isRefusal(error)) throw error;
    });
  }

  /** Starts the edit at a random point of the device's work on a reply. */
  private editDuringReply(device: Device): Promise<void> {
    const exchange = [...this.world.network.open].find(({ sender }) => sender === device.name);
    return this.edit(device, async () => {
      if (!exchange) return;
      this.story.push(`${device.name}'s ${exchange.line} is answered during the next edit`);
      await exchange.answer();
      for (let ticks = this.random.below(MAX_TICKS); ticks > 0; ticks--) await Promise.resolve();
    });
  }

  private passTime(): Promise<void> {
    const seconds = this.random.pick([0.5, 1, 2, 2, 5, 20]);
    this.story.push(`${seconds} s pass`);
    return this.world.clock.pass(seconds * SECOND_MS);
  }

  private returnToApp({ name, app }: Device): void {
    this.story.push(`${name} pulls`);
    app.pullAndMergeCloud().then(
      () => app.scheduleCloudPush(0),
      () => undefined,
    );
  }

  private async restart(device: Device): Promise<void> {
    this.story.push(`${device.name} restarts`);
    await device.restart();
    watchWrites(device, this.ledger);
    void device.app.bootCloudSession(device.queryClient);
  }

  private changeSettings(device: Device): void {
    const patch = randomSettings(device, this.story.length + 1, this.random);
    this.story.push(`${device.name} sets ${JSON.stringify(patch)}`);
    const before = settingRecords(device.settings);
    device.settings.setSettings(patch);
    this.ledger.record(before, settingRecords(device.settings), device.now());
    device.app.scheduleCloudPush();
  }

  private drainQueue({ name, app, queryClient }: Device): void {
    this.story.push(`${name} runs its analysis queue`);
    void app.drainAnalysisQueue(queryClient);
  }

  private setClock(device: Device): void {
    device.clockErrorMs = this.random.pick(CLOCK_ERRORS_MS);
    this.story.push(`${device.name}'s clock is ${device.clockErrorMs / HOUR_MS} h ahead`);
  }

  private switchModel(): void {
    const { network } = this.world;
    network.modelIsUp = !network.modelIsUp;
    this.story.push(`the model is ${network.modelIsUp ? 'up' : 'down'}`);
  }

  private async backUpOrRestore(): Promise<void> {
    const restore = this.restoreBackup;
    this.story.push(`the service is ${restore ? 'restored' : 'backed up'}`);
    this.restoreBackup = restore ? null : await this.world.backUp(this.person);
    if (!restore) return;

    // A deletion that every device has forgotten, 90 days on by its clock, is lost with the service's copy.
    const { meals } = (await cloudOf(this.person)).diary;
    await restore();
    const held = await Promise.all(this.devices.map(({ diary }) => diary.exportDiary()));
    const copies = held.flatMap((diary) => diary.meals);
    for (const { id, deletedAt, updatedAt } of meals) {
      if (deletedAt && !copies.some((copy) => copy.id === id && copy.updatedAt >= updatedAt))
        this.ledger.forget(sharedIdOf(id));
    }
  }

  /** The person believes the count: with nothing unsent they sign out, and nothing may be lost by it. */
  private async signOutAndIn(device: Device): Promise<void> {
    // A device that can't reach the service can't know what a restore has cost it.
    const [pull] = await this.waitFor(Promise.allSettled([device.app.pullAndMergeCloud()]));
    if (pull.status === 'rejected' || (await this.waitFor(device.app.pushEverything()))) return;
    // An earlier backup may lack what only this device could have sent again.
    this.restoreBackup = null;
    this.story.push(`${device.name} signs out and in`);
    await this.waitFor(device.app.afterSignOut(device.queryClient));
    void device.signIn(await this.world.newSession(this.person));
  }

  private sleepPastTheGrace(): void {
    this.story.push('91 days pass');
    this.world.clock.jump(91 * DAY_MS);
  }
}

/** A double press, a meal that a sync has just deleted, or a photo that can't be fetched. The person is told, and nothing is written. */
function isRefusal(error: unknown): boolean {
  const refusals = [MEAL_GONE, new MoveMealError().message, new LogRefusedError('tooSoon').message];
  return error instanceof Error && refusals.includes(error.message);
}
