let outdated = false;

/** Reloads a page whose memory another page has overtaken. It never resolves: nothing is to follow. */
export function startAfresh(): Promise<never> {
  outdated = true;
  location.reload();
  return new Promise(() => {});
}

/** The page runs on until the reload arrives, and must store nothing meanwhile. */
export function isPageOutdated(): boolean {
  return outdated;
}
