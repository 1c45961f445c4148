import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtemp, rm } from 'node:fs/promises';
import { type AddressInfo, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** The little of WebDriver that the test needs. Scripts do the rest. */
export interface Driver {
  /** Runs the body of a function in the page, and answers what it returns. */
  run(script: string): Promise<unknown>;
  /** Presses the keys of the text, in whatever has the focus. */
  type(text: string): Promise<unknown>;
}

/** A program with a home folder of its own, and a free port to be driven on. */
export interface Sandbox {
  home: string;
  port: number;
  start(command: string, args: string[], env?: Record<string, string>): void;
  /** Ends the program with all that it started. */
  close(): Promise<void>;
}

export function keyActions(text: string): object {
  const actions = [...text].flatMap((value) => ['keyDown', 'keyUp'].map((type) => ({ type, value })));
  return { actions: [{ type: 'key', id: 'keyboard', actions }] };
}

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as AddressInfo;
  await once(server.close(), 'close');
  return port;
}

export async function openSandbox(): Promise<Sandbox> {
  const home = await mkdtemp(join(tmpdir(), 'velmaris-browser-'));
  let program: ChildProcess | undefined;
  return {
    home,
    port: await freePort(),
    start(command, args, env) {
      const settings = { ...process.env, HOME: home, TMPDIR: home, no_proxy: '*', ...env };
      program = spawn(command, args, { env: settings, stdio: 'ignore', detached: true });
    },
    async close() {
      if (program?.pid && program.exitCode === null) {
        process.kill(-program.pid);
        await once(program, 'exit');
      }
      // One of its helpers may still be writing there.
      await rm(home, { recursive: true, force: true }).catch(() => undefined);
    },
  };
}
