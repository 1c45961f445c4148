import { create, type StateCreator, type StoreApi, type UseBoundStore } from 'zustand';
import { isRecord, parseJson } from '@/lib/values/json';
import { keyValue } from '@/platform/storage/keyValue';

interface Persistence<Stored> {
  key: string;
  /** Exactly the fields that outlive the process. */
  defaults: Stored;
  /** Saves them at the first start, for a default that may be another at the next. */
  savesDefaults?: boolean;
  /** What it returns wins over changes made before the load; a field that it leaves out keeps its value. */
  parse(stored: Record<string, unknown>): Partial<Stored>;
}

export type PersistedStore<State> = UseBoundStore<StoreApi<State>> & {
  /** Resolves, and never rejects, once the stored fields are in the state. For `await` and React's `use`. */
  loaded: Promise<void>;
  hasLoaded(): boolean;
  useHasLoaded(): boolean;
  /** The read failed. The store runs on its defaults and saves nothing, so that the next launch finds the stored text. */
  isUnread(): boolean;
  /** Gives up a text that could not be read, and saves from now on. For when it is to be erased anyway. */
  discardUnread(): void;
  /** The last write failed, so what was changed is in memory only. */
  useIsUnsaved(): boolean;
  saveAgain(): void;
};

/**
 * A store that holds its defaults until its key has been read, and from then on writes every change back.
 * `Rest` is what is not persisted: its actions, and any fields that live in memory only.
 */
export function createPersistedStore<Stored extends object, Rest extends object>(
  { key, defaults, savesDefaults, parse }: Persistence<Stored>,
  createRest: StateCreator<Stored & Rest, [], [], Rest>,
): PersistedStore<Stored & Rest> {
  const store = create<Stored & Rest>((...api) => ({ ...defaults, ...createRest(...api) }));
  const useLoadState = create(() => false);
  const useUnsaved = create(() => false);
  let saved = defaults;
  let unread = false;

  function save(): void {
    void write(key, saved).then((written) => useUnsaved.setState(!written));
  }

  function saveChanges(): void {
    const state: Stored = store.getState();
    const next = { ...saved };
    let changed = false;
    for (const field in defaults) {
      changed ||= state[field] !== saved[field];
      next[field] = state[field];
    }
    saved = next;
    if (changed && !unread) save();
  }

  async function load(): Promise<void> {
    try {
      const stored = await read(key);
      if (stored) {
        const restored = parse(stored);
        saved = { ...defaults, ...restored };
        store.setState((state) => ({ ...state, ...restored }));
      } else if (savesDefaults) {
        void write(key, defaults);
      }
    } catch (error) {
      unread = true;
      console.warn(`${key} could not be loaded`, error);
    }
    // Saving starts only now: an earlier write would have put defaults in place of what is stored.
    saveChanges();
    store.subscribe(saveChanges);
    useLoadState.setState(true);
  }

  function discardUnread(): void {
    if (unread) save();
    unread = false;
  }

  return Object.assign(store, {
    loaded: load(),
    hasLoaded: useLoadState.getState,
    useHasLoaded: () => useLoadState(),
    isUnread: () => unread,
    discardUnread,
    useIsUnsaved: () => useUnsaved(),
    saveAgain: save,
  });
}

async function read(key: string): Promise<Record<string, unknown> | null> {
  // A browser that has dropped its database connection opens a new one for the second attempt.
  const envelope = parseJson(await keyValue.get(key).catch(() => keyValue.get(key)));
  return isRecord(envelope) && isRecord(envelope.state) ? envelope.state : null;
}

async function write(key: string, state: object): Promise<boolean> {
  try {
    await keyValue.set(key, JSON.stringify({ state }));
    return true;
  } catch (error) {
    console.warn(`${key} could not be saved`, error);
    return false;
  }
}
