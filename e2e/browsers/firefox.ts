/*
 * Starts Firefox in a sandbox and drives it over a plain socket. `startFirefox` writes the port
 * into the profile, connects, reads the greeting and opens a session. After that, `send` writes
 * one command and takes the next message from `messagesOf` as its reply.
 */
import { on, once } from 'node:events';
import { writeFileSync } from 'node:fs';
import { Socket } from 'node:net';
import { join } from 'node:path';
import { expect } from '@playwright/test';
import { type Driver, keyActions, type Sandbox } from './driver';

/** Each message is its length in bytes, a colon, and JSON. */
async function* messagesOf(socket: Socket) {
  let unread = Buffer.alloc(0);
  for await (const [chunk] of on(socket, 'data', { close: ['close'] })) {
    // A message may arrive in pieces, so bytes are kept until it is whole. For `2:{}`, `start` is
    // 2 and `end` is 4; `parseInt` stops at the colon.
    unread = Buffer.concat([unread, chunk]);
    const start = unread.indexOf(':') + 1;
    const end = start + Number.parseInt(unread.toString(), 10);
    if (start === 0 || unread.length < end) continue;
    yield JSON.parse(unread.toString('utf8', start, end));
    unread = unread.subarray(end);
  }
}

/** Debian has no WebDriver server for Firefox, which takes the same commands over its own protocol, Marionette. */
export async function startFirefox({ home, port, start }: Sandbox): Promise<Driver> {
  // Firefox reads this file as it starts, so it has to be written first.
  writeFileSync(join(home, 'user.js'), `user_pref("marionette.port", ${port});`);
  start('firefox-esr', ['--headless', '--marionette', '--profile', home]);

  const socket = new Socket();
  // Refused until Firefox listens, so the connection is tried again.
  await expect(() => once(socket.connect(port, '127.0.0.1'), 'connect')).toPass();
  const messages = messagesOf(socket);
  // Its greeting.
  await messages.next();

  async function send(command: string, parameters: object) {
    const json = JSON.stringify([0, 1, `WebDriver:${command}`, parameters]);
    // The length counts bytes, not characters, which differ for Greek text.
    socket.write(`${Buffer.byteLength(json)}:${json}`);
    // Replies are taken in the order they come, not matched by id, so the id can stay 1.
    const [, , failure, result] = (await messages.next()).value;
    if (failure) throw new Error(`${failure.error}: ${failure.message}`);
    return result.value;
  }

  // With `none`, commands do not wait for a page to load. The caller has to wait itself.
  await send('NewSession', { pageLoadStrategy: 'none' });
  return {
    run: (script) => send('ExecuteScript', { script, args: [] }),
    type: (text) => send('PerformActions', keyActions(text)),
  };
}
