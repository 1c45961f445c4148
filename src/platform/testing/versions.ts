import type { Version } from '../updates/versions';

/** A service worker that keeps what is posted to it. */
export class FakeVersion extends EventTarget implements Version {
  readonly messages: unknown[] = [];

  constructor(public state: ServiceWorkerState = 'installed') {
    super();
  }

  postMessage(message: unknown): void {
    this.messages.push(message);
  }

  become(state: ServiceWorkerState): void {
    this.state = state;
    this.dispatchEvent(new Event('statechange'));
  }
}
