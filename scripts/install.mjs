// Runs before anything is installed, so it may use nothing but Node itself, and an old one too.
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const readJson = (file) => JSON.parse(readFileSync(file, 'utf8'));

function isInstalled([name, version]) {
  const manifest = `node_modules/${name}/package.json`;
  return existsSync(manifest) && readJson(manifest).version === version;
}

function run(command, env = process.env) {
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit', env });
  if (status !== 0) process.exit(1);
}

const { engines, dependencies, devDependencies } = readJson('package.json');

const oldestNode = engines.node.replace('>=', '');
if (process.versions.node.localeCompare(oldestNode, 'en', { numeric: true }) < 0) {
  console.error(`Velmaris needs Node ${oldestNode} or newer, and this is ${process.versions.node}.`);
  console.error('Get one from https://nodejs.org, or run "nvm install" in this folder.');
  process.exit(1);
}

if (!Object.entries({ ...dependencies, ...devDependencies }).every(isInstalled)) {
  console.log('Installing packages…');
  // Only the tests' SQLite needs its install script.
  run('npm ci --include=dev --ignore-scripts');
}

if (process.argv.includes('--sqlite') && !existsSync('node_modules/better-sqlite3/build/Release/better_sqlite3.node')) {
  console.log('Preparing SQLite for the tests…');
  // Where no prebuilt one can be had, an unoptimised one compiles in half the time.
  run('npm rebuild better-sqlite3', { CFLAGS: '-O0', CXXFLAGS: '-O0', ...process.env });
}
