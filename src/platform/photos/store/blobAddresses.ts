/** `blob:` addresses by key. Each one pins its blob, so past the capacity the least recently used is given up. */
export class BlobAddresses {
  private readonly addresses = new Map<string, string>();

  constructor(private readonly capacity: number) {}

  get(key: string): string | null {
    const address = this.addresses.get(key);
    if (!address) return null;
    // A map keeps the order of insertion, which this makes the order of use.
    this.addresses.delete(key);
    this.addresses.set(key, address);
    return address;
  }

  /** An address that the key already has stays: something may be showing it. */
  add(key: string, blob: Blob): string {
    const address = this.get(key) ?? URL.createObjectURL(blob);
    this.addresses.set(key, address);
    const [oldest] = this.addresses.keys();
    if (oldest && this.addresses.size > this.capacity) this.forget(oldest);
    return address;
  }

  /** Frees the key for another blob. Its old address stays good until it is the oldest: an image may be loading it. */
  retire(key: string): void {
    const address = this.addresses.get(key);
    if (!address) return;
    // Filed under itself, where no caller looks for it.
    this.addresses.set(address, address);
    this.addresses.delete(key);
  }

  forget(key: string): void {
    const address = this.addresses.get(key);
    if (address) URL.revokeObjectURL(address);
    this.addresses.delete(key);
  }

  clear(): void {
    for (const key of this.addresses.keys()) this.forget(key);
  }
}
