import { MEAL_GONE, MoveMealError } from '@/lib/diary/actions/errors';
import { DAY_MS, SECOND_MS } from '@/lib/time/instant';
import type { Random } from '../../bench/support/random';
import type { SignedIn } from '../../service/testing/client';
import { idle } from '../world/clock';
import type { Device } from '../world/device';
import type { Exchange } from '../world/network';
import type { World } from '../world/world';
import { randomEdit } from './edits';
import { Ledger } from './ledger';

/** More than a device takes from getting a reply to having merged it. */
const MAX_TICKS = 120;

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

  constructor(
    private readonly world: World,
    private readonly person: SignedIn,
    private readonly devices: Device[],
    private readonly random: Random,
  ) {}

  async step(): Promise<void> {
    const device = this.random.pick(this.devices);
    await this.choose<() => unknown>([
      [80, () => this.moveNetwork()],
      [30, () => this.edit(device)],
      [20, () => this.editDuringReply(device)],
      [30, () => this.passTime()],
      [20, () => this.returnToApp(device)],
      [6, () => this.restart(device)],
      [4, () => this.weighIn(device)],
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
    const since = this.world.clock.now();
    const edit = randomEdit(device, meals, since, this.random);
    await leadIn?.();
    try {
      await this.waitFor(edit.run());
    } catch (error) {
      if (!isRefusal(error)) throw error;
      return;
    }
    const written = this.ledger.record(await device.diary.exportDiary(), since);
    this.story.push(`${device.name} ${edit.name} ${written.join(', ')}`);
    if (written.length === 0) throw new Error('The edit succeeded, yet the diary does not show it');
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
    void device.app.bootCloudSession(device.queryClient);
  }

  private weighIn({ name, settings, app }: Device): void {
    this.story.push(`${name} changes a setting`);
    settings.setSettings({ currentWeightKg: 50 + this.random.below(50) });
    app.scheduleCloudPush();
  }

  /** The person believes the count: at 0 they sign out, and nothing may be lost by it. */
  private async signOutAndIn(device: Device): Promise<void> {
    if ((await this.waitFor(device.app.pushBeforeSignOut())) > 0) return;
    this.story.push(`${device.name} signs out and in`);
    await this.waitFor(device.app.afterSignOut(device.queryClient));
    void device.signIn(await this.world.newSession(this.person));
  }

  private sleepPastTheGrace(): void {
    this.story.push('91 days pass');
    this.world.clock.jump(91 * DAY_MS);
  }
}

/** A sync has just deleted the meal, or its photo can't be fetched. The person is told, and nothing is written. */
function isRefusal(error: unknown): boolean {
  return error instanceof Error && [MEAL_GONE, new MoveMealError().message].includes(error.message);
}
