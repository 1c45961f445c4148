declare global {
  /** Metro fetches the script of each route and each `import()` through this. */
  var __loadBundleAsync: (path: string) => Promise<void>;
}

/**
 * Metro puts the code that several screens share into one script, which it expects the page to load at the start.
 * The web build leaves only that script's address in the page, and this fetches it ahead of the first such screen.
 */
export function loadSharedCodeOnDemand(): void {
  const sharedCode = document.querySelector<HTMLMetaElement>('meta[name="shared-code"]')?.content;
  if (!sharedCode) return;

  const load = globalThis.__loadBundleAsync;
  globalThis.__loadBundleAsync = async (path) => {
    // One after the other: a module that is run before what it imports has arrived stays broken.
    await load(sharedCode);
    await load(path);
  };
}
