/** From the page to a waiting service worker: take over now. */
export const SKIP_WAITING = 'SKIP_WAITING';

/** From an installing service worker to the page, with the counts of files `done` and `total`. */
export const PRECACHE_PROGRESS = 'PRECACHE_PROGRESS';
