import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const LOOKBEHIND = /\(\?<[=!].{0,60}/;

/** Before iOS 16.4, one lookbehind fails the whole script that holds it. The export also shows those of libraries. */
export function refuseLookbehind(folder: string): void {
  const scripts = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((name) => name.endsWith('.js'));
  for (const name of scripts) {
    const found = LOOKBEHIND.exec(readFileSync(join(folder, name), 'utf8'));
    if (found) throw new Error(`${name} has a lookbehind, which Safari before 16.4 cannot read: ${found[0]}`);
  }
}
