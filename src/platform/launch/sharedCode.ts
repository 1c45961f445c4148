declare global {
  /** Metro fetches the script of each route and each `import()` through this. */
  var __loadBundleAsync: (path: string) => Promise<void>;
}

/**
 * The web build leaves in the page only the addresses of the scripts that the screens share. This fetches them ahead
 * of the first screen that was not in the first script, and then runs `prepare`, which may import only from them.
 */
export function loadSharedCodeOnDemand(prepare: () => Promise<void>): void {
  const sharedScripts = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content.split(' ');
  if (!sharedScripts) return;

  const fetchScript = globalThis.__loadBundleAsync;
  const load = (path: string) => fetchScript(path).catch(() => fetchScript(path));
  let prepared: Promise<void> | undefined;
  globalThis.__loadBundleAsync = async (path) => {
    // One after the other: a module that is run before what it imports has arrived stays broken.
    await Promise.all(sharedScripts.map(load));
    prepared ??= prepare();
    await prepared;
    await load(path);
  };
}
