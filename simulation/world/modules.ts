import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, resolve } from 'node:path';
import { compileFunction } from 'node:vm';
import { transformSync } from 'esbuild';

// The app keeps its state in modules: stores, the repository, the push timer. So each launch on each device evaluates
// them anew, with a clock and a network of its own. Only the fakes of the device's ports outlive a launch.

const GLOBALS = ['Date', 'setTimeout', 'clearTimeout', 'fetch', 'console'] as const;
const FAKE = '.fake.ts';

export type Globals = Record<(typeof GLOBALS)[number], unknown>;
export type Modules = Map<string, { exports: unknown }>;

const requirePackage = createRequire(resolve('package.json'));
const files = new Map<string, string>();
const compiled = new Map<string, ReturnType<typeof compileFunction>>();

export function fileOf(specifier: string, from = '.'): string {
  const path = specifier.startsWith('@/') ? resolve('src', specifier.slice('@/'.length)) : resolve(from, specifier);
  const file = files.get(path) ?? (existsSync(path + FAKE) ? path + FAKE : `${path}.ts`);
  files.set(path, file);
  return file;
}

function compile(file: string) {
  const { code } = transformSync(readFileSync(file, 'utf8'), {
    loader: 'ts',
    format: 'cjs',
    supported: { 'dynamic-import': false },
  });
  const evaluate = compileFunction(code, ['module', 'require', ...GLOBALS], { filename: file });
  compiled.set(file, evaluate);
  return evaluate;
}

/** Evaluates a module and all that it imports. `fakes` holds the device's ports, and gains those that it lacks. */
export function evaluateAfresh(entry: string, fakes: Modules, globals: Globals): unknown {
  const own: Modules = new Map();

  function load(file: string): unknown {
    const modules = file.endsWith(FAKE) || fakes.has(file) ? fakes : own;
    const known = modules.get(file);
    if (known) return known.exports;

    const module = { exports: {} };
    const require = (name: string) =>
      /^(\.|@\/)/.test(name) ? load(fileOf(name, dirname(file))) : requirePackage(name);
    modules.set(file, module);
    (compiled.get(file) ?? compile(file))(module, require, ...GLOBALS.map((name) => globals[name]));
    return module.exports;
  }
  return load(entry);
}
