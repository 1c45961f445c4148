/** Changes that are closer than this count as simultaneous, and either may win. */
const TIE_MS = 9;

/** Something that the person did to a record. */
interface Change {
  /** By the device's clock, but never before the change that it followed. */
  time: number;
  /** The changes that the person had before their eyes, however long ago. */
  replaces: Set<Change>;
}

/** Every value that one record has had, on whichever device, and which of them it may end with. */
export class History {
  /** A value that the app made by itself counts as the change that it was made from. */
  private readonly changesOf = new Map<string, Change[]>();

  changedByPerson(before: string, after: string, clock: number): void {
    const parents = this.changesOf.get(before) ?? [];
    const time = Math.max(clock, ...parents.map((parent) => parent.time + TIE_MS + 1));
    this.add(after, [{ time, replaces: new Set(parents.flatMap((parent) => [parent, ...parent.replaces])) }]);
  }

  changedByApp(before: string, after: string): void {
    this.add(after, this.changesOf.get(before) ?? []);
  }

  /** Of the changes that none has replaced, the latest must stand. */
  mayEndAs(value: string): boolean {
    const all = [...this.changesOf.values()].flat();
    const stands = (change: Change) =>
      all.every((other) => !other.replaces.has(change) && other.time <= change.time + TIE_MS);
    return this.changesOf.get(value)?.some(stands) ?? false;
  }

  has(value: string): boolean {
    return this.changesOf.has(value);
  }

  private add(value: string, changes: Change[]): void {
    this.changesOf.set(value, [...(this.changesOf.get(value) ?? []), ...changes]);
  }
}
