// Stand-ins for the native modules that Jest's preset leaves out or leaves empty, in every Android test.

jest.mock('expo-sqlite', () => ({
  async openDatabaseAsync() {
    // Jest hoists a mock's factory above the imports, so the fake is required in here. Each
    // opening connects anew.
    const { exec, run, all } = jest
      .requireActual<typeof import('../database/database.fake')>('../database/database.fake')
      .connect();
    return {
      execAsync: exec,
      // The fake's bare result is wrapped, because callers of expo-sqlite read `changes` from an
      // object.
      runAsync: async (...statement: Parameters<typeof run>) => ({ changes: await run(...statement) }),
      getAllAsync: all,
    };
  },
}));

jest.mock('expo-secure-store', () => {
  // Made once with the mock, so an entry stays from one test to the next until it is deleted.
  const items = new Map<string, string>();
  return {
    // A key that was never set gives null, as the real store does, and not undefined.
    getItemAsync: async (key: string) => items.get(key) ?? null,
    setItemAsync: async (key: string, value: string) => void items.set(key, value),
    deleteItemAsync: async (key: string) => void items.delete(key),
  };
});

// Node's own generator, so two calls give different ids.
jest.mock('expo-crypto', () => ({ randomUUID: jest.requireActual('node:crypto').randomUUID }));

// Recording is refused unless a test overrides the answer.
jest.mock('expo-audio', () => ({
  requestRecordingPermissionsAsync: jest.fn(async () => ({ granted: false })),
  setAudioModeAsync: jest.fn(),
  AudioModule: { AudioRecorder: jest.fn() },
}));

jest.mock('expo-sharing', () => ({ shareAsync: jest.fn() }));

jest.mock('expo-camera', () => jest.requireActual('./expoCamera'));

jest.mock('expo-splash-screen', () => ({ preventAutoHideAsync: jest.fn(), setOptions: jest.fn(), hide: jest.fn() }));
