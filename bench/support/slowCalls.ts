// Import this before anything else: what is measured keeps some of these functions from the moment it is loaded.

/** On the phone these leave the script, and take as long as hundreds of its own steps. */
let calls = 0;

function counted<Args extends unknown[], Result>(call: (...args: Args) => Result, isSlow: (...args: Args) => boolean) {
  return function (this: unknown, ...args: Args): Result {
    if (isSlow.apply(this as never, args)) calls++;
    return call.apply(this as never, args);
  };
}

function always(): boolean {
  return true;
}

function isNotAscii(this: string): boolean {
  return /[^\0-\x7f]/.test(this);
}

for (const name of ['toLowerCase', 'toUpperCase'] as const) {
  String.prototype[name] = counted(String.prototype[name], isNotAscii);
}
String.prototype.normalize = counted(String.prototype.normalize, always);
String.prototype.localeCompare = counted(String.prototype.localeCompare, always);

const collatorCompare = Object.getOwnPropertyDescriptor(Intl.Collator.prototype, 'compare')?.get;
Object.defineProperty(Intl.Collator.prototype, 'compare', {
  get(this: Intl.Collator) {
    return counted(collatorCompare?.call(this), always);
  },
});

/** What the work gives, and how many such calls it makes. */
export async function withSlowCalls<Value>(
  work: () => Value | Promise<Value>,
): Promise<{ value: Value; calls: number }> {
  const before = calls;
  const value = await work();
  return { value, calls: calls - before };
}
