import { join } from 'node:path';
import { build } from 'esbuild';
import { getManifest } from 'workbox-build';

/** Metro puts a hash of the content into these names, so the copy that the browser has just fetched will do. */
const HASHED_FOLDERS = /^(_expo|assets)\//;

/** Adds to an exported web app the service worker that keeps all its files for use offline. */
export async function writeServiceWorker(folder: string): Promise<void> {
  const { manifestEntries, warnings } = await getManifest({
    globDirectory: folder,
    globPatterns: ['**/*'],
    // This also replaces Workbox's own list, which would leave out the wasm and the icon font under assets/node_modules.
    globIgnores: ['sw.js', 'metadata.json', '**/*.txt'],
    dontCacheBustURLsMatching: HASHED_FOLDERS,
    maximumFileSizeToCacheInBytes: Number.MAX_SAFE_INTEGER,
  });
  if (warnings.length > 0) throw new Error(warnings.join('\n'));

  await build({
    entryPoints: ['src/platform/updates/serviceWorker.ts'],
    outfile: join(folder, 'sw.js'),
    bundle: true,
    minify: true,
    target: 'es2020',
    define: { APP_FILES: JSON.stringify(manifestEntries), 'process.env.NODE_ENV': '"production"' },
  });
}
