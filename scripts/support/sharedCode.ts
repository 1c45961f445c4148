import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

const SHARED_SCRIPT = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/;

/** Takes the screens' shared code off the path to the sign-in screen. `platform/app/sharedCode` loads it later. */
export function deferSharedCode(folder: string): void {
  const file = join(folder, 'index.html');
  const page = readFileSync(file, 'utf8');
  const [script, address] = SHARED_SCRIPT.exec(page) ?? [];
  if (!script) throw new Error(`${file} names no shared script: has Metro changed how it splits the app?`);
  writeFileSync(
    file,
    page.replace(script, '').replace('</head>', `<meta name="shared-code" content="${address}" /></head>`),
  );
}
