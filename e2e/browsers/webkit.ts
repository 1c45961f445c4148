/*
 * Launches WebKitWebDriver under a virtual display and returns a driver whose two functions post
 * to one MiniBrowser session. The order matters: the process is started, its status address is
 * polled, and then the session is created, whose id goes into the path of the later requests.
 */
import { existsSync, readdirSync } from 'node:fs';
import { expect } from '@playwright/test';
import { type Driver, keyActions, type Sandbox } from './driver';

const WITHOUT_A_DESKTOP = { NO_AT_BRIDGE: '1', WEBKIT_DISABLE_COMPOSITING_MODE: '1', LIBGL_ALWAYS_SOFTWARE: '1' };

/** Debian keeps it under the name of the machine's architecture. */
function miniBrowser(): string | undefined {
  return readdirSync('/usr/lib')
    .map((folder) => `/usr/lib/${folder}/webkit2gtk-4.1/MiniBrowser`)
    .find(existsSync);
}

/** WebKitGTK, which speaks WebDriver over HTTP. */
export async function startWebKit({ port, start }: Sandbox): Promise<Driver> {
  async function send(path: string, body: object) {
    const reply = await fetch(`http://127.0.0.1:${port}${path}`, { method: 'POST', body: JSON.stringify(body) });
    const { value } = await reply.json();
    // A failed WebDriver command also answers with JSON, whose `value` then holds the error, so
    // without this check callers would take the error for a result.
    if (!reply.ok) throw new Error(`${value.error}: ${value.message}`);
    return value;
  }

  start('xvfb-run', ['--auto-servernum', 'WebKitWebDriver', `--port=${port}`], WITHOUT_A_DESKTOP);
  // The port refuses connections until the server listens; `toPass` repeats the rejected fetch
  // until one gets through.
  await expect(() => fetch(`http://127.0.0.1:${port}/status`)).toPass();
  const browser = { binary: miniBrowser(), args: ['--automation'] };
  const { sessionId } = await send('/session', {
    capabilities: { alwaysMatch: { pageLoadStrategy: 'none', 'webkitgtk:browserOptions': browser } },
  });
  return {
    run: (script) => send(`/session/${sessionId}/execute/sync`, { script, args: [] }),
    type: (text) => send(`/session/${sessionId}/actions`, keyActions(text)),
  };
}
