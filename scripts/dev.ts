import { spawn } from 'node:child_process';
import { publishBarcodeReader } from './support/barcodeReader';
import { startExpo } from './support/expo';

const METRO_PORT = process.env.METRO_PORT ?? '8081';

publishBarcodeReader();

// The service takes its pages from Metro, so the app and its API share one origin here as they do in production.
const processes = [
  startExpo(['start', '--port', METRO_PORT]),
  spawn(process.execPath, ['--import', 'tsx', '--watch', '--watch-preserve-output', 'service/main.ts'], {
    env: { ...process.env, WEB_DEV_SERVER: `http://localhost:${METRO_PORT}` },
    stdio: ['ignore', 'inherit', 'inherit'],
  }),
];

function stopAll(): void {
  for (const child of processes) child.kill();
}

for (const child of processes) child.on('exit', stopAll);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stopAll);
