import type { BackButton } from './backButton.port';

// A browser's Back can't be refused, so a claim lays a spare entry on the history for it to take: a copy of the
// screen's own, which the router never learns of. Taking that away again would be asynchronous, and would race with
// whatever the closing dialog opens. So it stays, to be used again, overwritten by the next screen, or stepped over.

/** The router tells its entries apart by `id`. */
type Entry = { id?: string; spare?: boolean } | null;

const push = history.pushState.bind(history);
const replace = history.replaceState.bind(history);
const go = history.go.bind(history);
const entry = (): Entry => history.state;

const claims: { onBack(): void }[] = [];
/** The latest address of each entry: one that changes while the spare is on top changes only there. */
const addresses = new Map<string | undefined, string>();
let shownId: string | undefined;
/** A move that the app asked for is under way, and a new entry would cancel it. */
let moving = false;

function noteEntry(): void {
  shownId = entry()?.id;
  addresses.set(shownId, location.href);
}

function laySpare(): void {
  if (claims.length > 0 && !moving && !entry()?.spare) push({ ...entry(), spare: true }, '');
}

function move(steps: number): void {
  moving = true;
  go(steps);
}

function answerBack(): void {
  const claim = claims[claims.length - 1];
  if (!claim) {
    go(-1);
    return;
  }
  claim.onBack();
  // For a claim that is left. Chrome answers a new entry that no press asked for by skipping the page on the next Back.
  setTimeout(() => claims.length > 0 && !moving && !entry()?.spare && move(1));
}

function onMoved(event: PopStateEvent): void {
  const byUser = !moving;
  const staysOnScreen = entry()?.id === shownId;
  moving = false;
  replace(entry(), '', addresses.get(entry()?.id));
  noteEntry();

  if (staysOnScreen) {
    event.stopImmediatePropagation();
    if (!entry()?.spare) answerBack();
    return;
  }
  if (byUser) for (const { onBack } of [...claims].reverse()) onBack();
  setTimeout(laySpare);
}

export const backButton: BackButton = {
  setUp() {
    history.pushState = (state, _title, address) => {
      (entry()?.spare ? replace : push)(state, '', address);
      noteEntry();
      laySpare();
    };
    history.replaceState = (state, _title, address) => {
      replace({ ...state, spare: entry()?.spare }, '', address);
      noteEntry();
    };
    history.go = (steps = 0) => move(steps < 0 && entry()?.spare ? steps - 1 : steps);
    window.addEventListener('popstate', onMoved, { capture: true });
  },

  claim(onBack) {
    const claim = { onBack };
    claims.push(claim);
    laySpare();
    return () => void claims.splice(claims.indexOf(claim), 1);
  },
};
