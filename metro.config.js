const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// SQLite's browser build is a wasm module.
config.resolver.assetExts.push('wasm');

config.resolver.resolveRequest = (context, name, platform) => {
  const isWebRelease = platform === 'web' && !context.dev;
  // SQLite asks for Expo's developer tools even in a release, where it never runs them.
  if (isWebRelease && name === 'expo/devtools') return { type: 'empty' };
  // The router takes no fallback for routes that are fetched on demand.
  if (isWebRelease && name === './views/SuspenseFallback') {
    return { type: 'sourceFile', filePath: `${__dirname}/src/shell/SuspenseFallback.tsx` };
  }
  // The string tables start small. `src/start.web.ts` adds the other texts.
  const asked = isWebRelease && name === './texts/families' ? './texts/firstFamilies' : name;
  return context.resolveRequest(context, asked, platform);
};

// Greek written as escapes takes three times the room.
config.transformer.minifierConfig.output.ascii_only = false;

// On the web the app config is inlined into a module whose source never changes. Cached, that module would give every
// later build the first build's settings.
const holdsAppConfig = (module) => module.output?.some(({ data }) => data.code?.includes('\\"slug\\":\\"velmaris\\"'));

config.cacheStores = config.cacheStores.map((store) => ({
  get: (key) => store.get(key),
  set: (key, module) => (holdsAppConfig(module) ? undefined : store.set(key, module)),
  clear: () => store.clear(),
}));

module.exports = config;
