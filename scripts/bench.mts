import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { build } from 'esbuild';

const SUFFIX = '.bench.ts';

const available = readdirSync('bench')
  .filter((file) => file.endsWith(SUFFIX))
  .map((file) => file.slice(0, -SUFFIX.length));
const asked = process.argv.slice(2);

if (asked.some((name) => !available.includes(name))) {
  console.error(`Usage: npm run bench -- [${available.join(' | ')}]`);
  process.exit(2);
}

for (const name of asked.length > 0 ? asked : available) {
  // Bundled, so that the code runs as it does in the app, with the tests' doubles standing in for the device.
  const outfile = `.cache/bench/${name}.mjs`;
  await build({
    entryPoints: [`bench/${name}${SUFFIX}`],
    outfile,
    bundle: true,
    packages: 'external',
    platform: 'node',
    format: 'esm',
    resolveExtensions: ['.fake.ts', '.ts', '.tsx', '.js', '.json'],
  });
  console.log(`\n${name}`);
  const { status } = spawnSync(process.execPath, ['--expose-gc', outfile], { stdio: 'inherit' });
  if (status !== 0) process.exitCode = 1;
}
