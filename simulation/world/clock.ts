interface Timer {
  due: number;
  run(): void;
}

const START = Date.parse('2025-01-28T09:00:00Z');

/** Resolves when every device has done all that it can do without a reply or a timer. */
export function idle(): Promise<void> {
  return new Promise((resolve) => setImmediate(resolve));
}

/** The true time. It moves when it is told to, and by a millisecond at each look, so no two stamps tie. */
export class Clock {
  private time = START;
  private readonly timers = new Set<Timer>();

  now(): number {
    return ++this.time;
  }

  /** Fires no timer: the devices were asleep, or all their clocks were set. */
  jump(ms: number): void {
    this.time += ms;
  }

  async pass(ms: number): Promise<void> {
    const end = this.time + ms;
    for (let timer = this.earliest(); timer && timer.due <= end; timer = this.earliest()) {
      this.timers.delete(timer);
      this.time = Math.max(this.time, timer.due);
      timer.run();
      await idle();
    }
    this.time = Math.max(this.time, end);
  }

  /** The globals of one process, whose device says that the time is `now`. Its timers fire only while it lives. */
  globalsFor(life: AbortSignal, now: () => number) {
    return {
      Date: new Proxy(Date, {
        construct: (target, parts) => Reflect.construct(target, parts.length > 0 ? parts : [now()]),
        get: (target, name) => (name === 'now' ? now : Reflect.get(target, name)),
      }),
      setTimeout: (callback: () => void, delayMs = 0): Timer => {
        const timer = { due: this.time + delayMs, run: () => life.aborted || callback() };
        this.timers.add(timer);
        return timer;
      },
      clearTimeout: (timer: Timer) => void this.timers.delete(timer),
    };
  }

  private earliest(): Timer | undefined {
    return [...this.timers].sort((a, b) => a.due - b.due)[0];
  }
}
