import type { DbBackend } from '@/lib/diary/store/repository';
import { startSession } from '../../service/auth/sessions';
import { findPerson } from '../../service/people/people';
import { clientAt, type SignedIn } from '../../service/testing/client';
import type { TestService } from '../../service/testing/service';
import { backUp } from './backup';
import { Clock, idle } from './clock';
import { Device } from './device';
import { type Exchange, Network } from './network';

/** What becomes of an open request. */
export type Weather = (exchange: Exchange) => void | Promise<void>;

export const CLEAR: Weather = (exchange) => exchange.answer();
export const OFFLINE: Weather = (exchange) => exchange.lose();

export function losing(lineStart: string): Weather {
  return (exchange) => (exchange.line.startsWith(lineStart) ? exchange.lose() : exchange.answer());
}

/** Devices around the real service, with the time and the network in the hands of the test. */
export class World {
  readonly clock = new Clock();
  readonly network: Network;

  constructor(private readonly service: TestService) {
    this.network = new Network(service.url);
  }

  async addDevice(name: string, backend: DbBackend = 'sqlite'): Promise<Device> {
    const device = new Device(name, backend, this.clock, this.network);
    await device.app.initDatabase();
    return device;
  }

  async addSignedInDevice(name: string, person: SignedIn, backend?: DbBackend): Promise<Device> {
    const device = await this.addDevice(name, backend);
    await this.finish(device.signIn(await this.newSession(person)));
    await this.wait(0);
    return device;
  }

  /** A pull and a push, as when the person pulls to refresh. */
  sync({ app }: Device, weather = CLEAR): Promise<void> {
    return this.finish(app.pullAndMergeCloud().then(app.pushCloudNow), weather);
  }

  /** The same person, with a token for one more sign-in. */
  async newSession(person: SignedIn): Promise<SignedIn> {
    const stored = await findPerson(this.service.db, person.email);
    if (!stored) throw new Error(`${person.email} has no account`);
    const { token } = await startSession(this.service.db, stored);
    return { ...person, ...clientAt(this.service.url, token), token };
  }

  /** Gives the step that restores the backup. The service is down meanwhile, so every open request fails. */
  async backUp(person: SignedIn): Promise<() => Promise<void>> {
    const restore = await backUp(this.service.db, person.id);
    return () => this.drain(OFFLINE).then(restore);
  }

  /** Lets the weather have every request, oldest first, until none is open. */
  async drain(weather = CLEAR): Promise<void> {
    await idle();
    for (const exchange of this.network.open) {
      await weather(exchange);
      await idle();
    }
  }

  /** Drains the network for work that needs it, and gives the work's outcome. */
  async finish<Result>(work: Promise<Result>, weather = CLEAR): Promise<Result> {
    await Promise.all([Promise.allSettled([work]), this.drain(weather)]);
    return work;
  }

  /** Answers requests until this one is sent, and takes it off the network: it is the caller's to answer or lose. */
  async intercept(lineStart: string): Promise<Exchange> {
    await idle();
    for (const exchange of this.network.open) {
      this.network.open.delete(exchange);
      if (exchange.line.startsWith(lineStart)) return exchange;
      await exchange.answer();
      await idle();
    }
    throw new Error(`Nobody sent ${lineStart}`);
  }

  /** Lets the time pass, and then what its timers have started. */
  async wait(ms: number, weather = CLEAR): Promise<void> {
    await this.clock.pass(ms);
    await this.drain(weather);
  }
}
