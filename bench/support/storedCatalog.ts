import { spawnSync } from 'node:child_process';
import { readFileSync, writeFileSync } from 'node:fs';
import { buildCatalog } from '@/lib/catalog/load/buildCatalog';
import { builtCatalogKey, writeBuiltCatalog } from '@/lib/catalog/load/builtCatalog';
import { catalogStamp, type ShelfCatalog } from '@/lib/catalog/shelf/records';
import { build } from '@/platform/app/build';
import { storedValues } from '@/platform/storage/keyValue.fake';

const FILE = '.cache/bench/stored-catalog.json';
const STORE = 'store';

/**
 * Leaves the device as an earlier launch did, with this shelf downloaded and prepared. That is done by a process of its
 * own, which runs the same benchmark up to here, so that this one knows nothing but what is stored.
 */
export async function storeCatalog(shelf: () => ShelfCatalog): Promise<void> {
  build.catalogFingerprint = 'benchmark';
  // There is no newer catalog, and nothing may reach for the network.
  globalThis.fetch = async () => new Response(null, { status: 304 });

  const [node, script = '', step] = process.argv;
  if (step !== STORE) {
    spawnSync(node ?? 'node', [script, STORE], { stdio: 'inherit' });
    for (const [key, value] of JSON.parse(readFileSync(FILE, 'utf8'))) storedValues.set(key, value);
    return;
  }
  const downloaded = shelf();
  const stamp = catalogStamp(downloaded);
  storedValues.set('velmaris.catalog.stamp', stamp);
  await writeBuiltCatalog(builtCatalogKey(stamp) ?? '', await buildCatalog(downloaded));
  writeFileSync(FILE, JSON.stringify([...storedValues]));
  process.exit();
}
