// Runs before anything is installed, so it may use nothing but Node itself.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

function isInstalled([name, version]) {
  const manifest = `node_modules/${name}/package.json`;
  return existsSync(manifest) && readJson(manifest).version === version;
}

const { dependencies, devDependencies } = readJson('package.json');

if (!Object.entries({ ...dependencies, ...devDependencies }).every(isInstalled)) {
  console.log('Installing packages…');
  // Where no prebuilt SQLite can be had for the tests, an unoptimised one compiles in half the time.
  const env = { CFLAGS: '-O0', CXXFLAGS: '-O0', ...process.env };
  const { status } = spawnSync('npm ci --include=dev', { shell: true, stdio: 'inherit', env });
  process.exit(status ?? 1);
}
