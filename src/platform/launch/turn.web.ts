import type { GiveTurn } from './turn.port';

// Browsers make a timer wait for 4 ms when it follows others, which is half as long as the work between two turns.
const { port1, port2 } = new MessageChannel();
const waiting: (() => void)[] = [];
port1.onmessage = () => waiting.shift()?.();

export const giveTurn: GiveTurn = () =>
  new Promise((resolve) => {
    waiting.push(resolve);
    port2.postMessage(null);
  });
