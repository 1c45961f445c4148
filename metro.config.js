const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// SQLite's browser build is a wasm module.
config.resolver.assetExts.push('wasm');

// SQLite asks for Expo's developer tools even in a release, where it never runs them.
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'expo/devtools' && !context.dev ? { type: 'empty' } : context.resolveRequest(context, name, platform);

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
